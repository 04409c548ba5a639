import {
  PelnaButton,
  type PelnaButtonProps,
} from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Text } from '~/platform/kit';
import { ext } from '../../const';
import { ListFailure } from '../../shared/ListFailure';
import type { Bounty } from '../../state/types';
import { isApiRedemption, isUsable } from '../rewardRecord';
import { ShowVoucherButton } from '../vouchers/ShowVoucherButton';
import { ActivateRewardButtonDetailScreen } from './ActivateRewardButtonDetailScreen';
import { saveForReward, stopSavingForReward } from './favouriteReward';

export interface RewardActionProps {
  reward: Bounty;
  /** Whether the filtered lists hold the reward, without which it can't be activated there. */
  isListed: boolean;
  /** Loads again what is needed to offer the action, when that has failed. */
  loadMissing?: () => void;
  hasVoucher: boolean;
  /** Whether the reward is the member's goal; nothing where the client has no goals. */
  isFavourite?: boolean;
  /** The redemption or activation is on its way. */
  isBusy: boolean;
  onShowVoucher: () => void;
  onRedeem: () => void;
  onActivate: () => void;
}

const ACTIVATE_BUTTON = { iconName: 'activate_bounty' };

/** Whether there is anything that the member can do with the reward. */
export const hasAction = (props: RewardActionProps) => {
  const { reward, isListed, loadMissing, hasVoucher, isFavourite } = props;
  return isApiRedemption(reward)
    ? isListed || loadMissing !== undefined
    : hasVoucher || isUsable(reward) || isFavourite !== undefined;
};

function ActionButton({ text, ...props }: PelnaButtonProps & { text: string }) {
  return (
    <PelnaButton {...props} testID="reward.action">
      <Text>{I18n.t(ext(text))}</Text>
    </PelnaButton>
  );
}

function FavouriteButton({ reward, isFavourite }: RewardActionProps) {
  const dispatch = useAppDispatch();
  const { isRunning, run } = useSingleRun();
  const toggle = () =>
    run(() => dispatch(isFavourite ? stopSavingForReward(reward) : saveForReward(reward)));
  return (
    <ActionButton
      text={`bountyDetailsScreen.${isFavourite ? 'deselectReward' : 'saveForReward'}ButtonText`}
      iconName="favourite_reward"
      loading={isRunning}
      onPress={toggle}
    />
  );
}

/** The one thing that fits the reward and the member now. */
export function RewardAction(props: RewardActionProps) {
  const { reward, loadMissing, hasVoucher, isBusy, isFavourite } = props;
  if (isApiRedemption(reward)) {
    return loadMissing ? (
      <ListFailure onRetry={loadMissing} />
    ) : (
      <ActivateRewardButtonDetailScreen rewardId={reward.id} buttonProps={ACTIVATE_BUTTON} />
    );
  }
  if (hasVoucher) {
    return <ShowVoucherButton onPress={props.onShowVoucher} testID="reward.action" />;
  }
  if (reward.is_redeemable) {
    return (
      <ActionButton
        text="redeemBountyDetailsButtonText"
        defaultIcon="add-to-cart"
        iconName="redeem_bounty"
        loading={isBusy}
        onPress={props.onRedeem}
      />
    );
  }
  if (reward.is_activateable) {
    return (
      <ActionButton
        text="bountyDetailsScreen.activateVoucherButtonText"
        iconName="activate_bounty"
        loading={isBusy}
        onPress={props.onActivate}
      />
    );
  }
  if (isFavourite === undefined) return null;
  return loadMissing ? <ListFailure onRetry={loadMissing} /> : <FavouriteButton {...props} />;
}

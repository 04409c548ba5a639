import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/components/loginRequired';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { ScalableImage } from '~/extensions/marivo.pelnova/app/components/ScalableImage';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  KeyboardAwareScrollView,
  Screen,
  type Style,
  Text,
  Title,
  View,
} from '~/platform/kit';
import { ext } from '../../const';
import { LoyaltyPoints } from '../../shared/LoyaltyPoints';
import { useGlobalNavBarRightItem } from '../../shared/useGlobalNavBarRightItem';
import type { Bounty } from '../../state/types';
import { getAvailableQuantityForBounty, isStampReward } from '../rewardRecord';
import { getTimeRangeTextForBounty } from '../rewardTexts';
import { DeliveryAddress } from './DeliveryAddress';
import { QuantityPicker } from './QuantityPicker';
import { RewardForm } from './RewardForm';
import { useShippingRedemption } from './useShippingRedemption';
import { VariationMenus } from './VariationMenus';

function Price({ bounty, quantity, style }: { bounty: Bounty; quantity: number; style: Style }) {
  const count = bounty.needed_points ?? 0;
  const key = isStampReward(bounty) ? 'neededStamps' : 'neededPoints';
  const amount = formatNumberWithLocale(count);
  return (
    <View style={[style.baseBox, style.price]}>
      <Text>{I18n.t(ext(`redeemShippingRewardScreen.${key}`), { count, amount })}</Text>
      <LoyaltyPoints points={count * quantity} />
    </View>
  );
}

function RedeemShippingRewardScreenView({
  navigation,
  route,
  style,
}: ScreenProps & { style: Style }) {
  const bounty: Bounty = getRouteParams({ route }).bounty;
  const redemption = useShippingRedemption(bounty, navigation);
  const hasQuantities = useSelector(
    (state) => getPelnaSettings(state, 'loyalty')?.enable_reward_quantities === true,
  );
  useGlobalNavBarRightItem(true, navigation);
  if (redemption.form.isOpen) return <RewardForm {...{ bounty, redemption, style }} />;

  const { quantity } = redemption;
  const available = getAvailableQuantityForBounty(bounty);
  return (
    <Screen>
      <KeyboardAwareScrollView contentContainerStyle={style.container}>
        <View style={style.headerContainer}>
          {bounty.image ? (
            <View style={style.imageContainer}>
              <ScalableImage source={{ uri: bounty.image }} height={style.image?.height} />
            </View>
          ) : null}
          {bounty.name ? <Title style={style.title}>{bounty.name}</Title> : null}
          <VariationMenus
            groups={redemption.groups}
            selection={redemption.variations}
            onChange={redemption.setVariations}
            style={style.variationButton}
          />
          {hasQuantities && !isStampReward(bounty) ? (
            <QuantityPicker
              quantity={quantity}
              onQuantityChange={redemption.setQuantity}
              availableQuantity={available}
              availablePoints={redemption.points}
              neededPoints={bounty.needed_points ?? 0}
              timeRangeText={getTimeRangeTextForBounty(bounty, available - quantity)}
            />
          ) : null}
        </View>
        {bounty.shipping ? <DeliveryAddress redemption={redemption} style={style} /> : null}
        <Price bounty={bounty} quantity={quantity} style={style} />
        <PelnaButton
          iconName="redeem_bounty"
          loading={redemption.isRunning}
          disabled={!redemption.canRedeem}
          onPress={redemption.redeem}
          viewStyle={style.button}
          testID="reward.redeem"
        >
          <Text>{I18n.t(ext('redeemShippingBountyButtonText'))}</Text>
        </PelnaButton>
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/** Redeems a reward that is shipped to the member, or granted at once. */
export const RedeemShippingRewardScreen = loginRequired(
  connectStyle(ext('RedeemShippingRewardScreen'))(RedeemShippingRewardScreenView),
);

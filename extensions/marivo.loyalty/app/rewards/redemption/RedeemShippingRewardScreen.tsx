/*
 * Redeems a reward from a screen with its picture, options, address and price. The redemption hook
 * holds the quantity, the address and the state of an extra form, and the parts of the screen read
 * from it and write to it. When the reward asks for more details, that form takes the place of the
 * whole content within the same screen. Closing it brings back the content with the choices as
 * they were.
 */
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  KeyboardAwareScrollView,
  ScalableImage,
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
import { isStampReward } from '../rewardRecord';
import { useReward } from '../useReward';
import { DeliveryAddress } from './DeliveryAddress';
import { RewardForm } from './RewardForm';
import { RewardOptionFields } from './RewardOptionFields';
import { useShippingRedemption } from './useShippingRedemption';

/**
 * Shows the price of one unit as text and the price of all chosen units as points: 50 needed
 * points and a quantity of 3 give a text with 50 and a total of 150.
 */
function Price({ bounty, quantity, style }: { bounty: Bounty; quantity: number; style: Style }) {
  // A reward without a price is shown with 0, which also keeps the total a number.
  const count = bounty.needed_points ?? 0;
  const key = isStampReward(bounty) ? 'neededStamps' : 'neededPoints';
  // Both are passed to the text: the bare number as count, and the same number written for the
  // member's locale as amount.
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
  const { bounty: given } = getRouteParams<{ bounty: Bounty }>({ route });
  // Until the hook returns a reward, the one from the route is drawn, so the screen needn't start
  // empty.
  const { reward: bounty = given } = useReward(given.id, given);
  // Called here and not in the form or the address box, since those come and go while the choices
  // have to stay.
  const redemption = useShippingRedemption(bounty, navigation);
  // Has to stand above the early return: React needs the same hooks in the same order on each
  // render, whether the form is open or not.
  useGlobalNavBarRightItem(true, navigation);
  // Gets the same redemption object, so its confirm and cancel act on the state of this screen.
  if (redemption.form.isOpen) return <RewardForm {...{ navigation, bounty, redemption, style }} />;

  const { options } = redemption;
  // The address appears just for rewards that are shipped, and the quantity is never offered for
  // stamp rewards. The button stays disabled until the redemption's canRedeem allows it, and shows
  // the progress while it runs.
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
          <RewardOptionFields
            reward={bounty}
            options={options}
            hasQuantity={options.hasQuantities && !isStampReward(bounty)}
            points={redemption.points}
            style={style.variationButton}
          />
        </View>
        {bounty.shipping ? <DeliveryAddress redemption={redemption} style={style} /> : null}
        <Price bounty={bounty} quantity={options.quantity} style={style} />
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
  needsRecord(
    'bounty',
    connectStyle(ext('RedeemShippingRewardScreen'))(RedeemShippingRewardScreenView),
  ),
);

/*
 * Redeems a reward in a shop and shows one of three views: the button for a voucher when there is
 * one, the missing requirements when the points fall short, or else the form. The reward passed by
 * the route is drawn until useReward supplies its own. That record goes into useInShopRedemption,
 * whose result holds the chosen options, the shop and the progress, and is handed down to the
 * parts of the form. Those parts keep no state themselves and report each choice back through it.
 */
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { getShopPicker } from '~/extensions/marivo.pelnova/app/services/getShopPicker';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, Heading, Screen, ScrollView, type Style, Text, View } from '~/platform/kit';
import { ext } from '../../const';
import { SectionCaption } from '../../shared/SectionCaption';
import { getCustomerRelationship, getPreferredShops } from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { RewardRequirements } from '../details/RewardRequirements';
import { getRequirementsForReward, hasEnoughPoints } from '../details/requirements';
import { getCustomerRelationshipPoints } from '../rewardRecord';
import { getBountyRedeemDescription } from '../rewardTexts';
import { useReward } from '../useReward';
import { ShowVoucherButton } from '../vouchers/ShowVoucherButton';
import { RewardOptionFields } from './RewardOptionFields';
import { RewardSummary } from './RewardSummary';
import { useInShopRedemption } from './useInShopRedemption';

/**
 * Taken from the hook itself, so the parts below follow when its result changes.
 */
type Redemption = ReturnType<typeof useInShopRedemption>;

/**
 * Lets the member choose the shop for the redemption. The choice goes straight to setShop, and the
 * selected shop comes back from there.
 */
function ShopChoice({ redemption, style }: { redemption: Redemption; style: Style }) {
  const { shop, setShop } = redemption;
  const preferredShops = useSelector(getPreferredShops);
  // A category from the loyalty settings narrows the shops. Without one the picker gets no query
  // at all, instead of one with an empty category.
  const category = useSelector(
    (state) => getPelnaSettings(state, 'loyalty')?.reward_redeem_location_category,
  );
  // There may be no picker, in which case just the caption is drawn.
  const ShopPicker = getShopPicker();
  return (
    <>
      <SectionCaption>{I18n.t(ext('redeemInShopBountyDescription'))}</SectionCaption>
      {ShopPicker ? (
        <View style={style.shopPicker}>
          <ShopPicker
            queryParams={category ? { category } : undefined}
            preferredShops={preferredShops}
            selectedShop={shop}
            onShopSelect={setShop}
          />
        </View>
      ) : null}
    </>
  );
}

interface FormProps {
  reward: Bounty;
  redemption: Redemption;
  style: Style;
}

/**
 * Puts the summary, the options, the shop and the description above the button. The button
 * disappears once the reward is redeemed, so the same form can't send it again.
 */
function RedemptionForm({ reward, redemption, style }: FormProps) {
  // A reward without quantities passes undefined to the summary, which then leaves out the line on
  // the remaining points.
  const { quantity, hasQuantities } = redemption.options;
  return (
    <>
      <RewardSummary bounty={reward} quantity={hasQuantities ? quantity : undefined} />
      <RewardOptionFields
        reward={reward}
        options={redemption.options}
        hasQuantity={hasQuantities}
        points={getCustomerRelationshipPoints(reward)}
        style={style.variationButton}
      />
      {redemption.needsShop ? <ShopChoice redemption={redemption} style={style} /> : null}
      <PelnaHtml html={getBountyRedeemDescription(reward)} />
      {redemption.isRedeemed ? null : (
        <PelnaButton
          defaultIcon="add-to-cart"
          iconName="redeem_bounty"
          loading={redemption.isRunning}
          onPress={redemption.redeem}
          viewStyle={style.redeemButton}
          testID="reward.redeem"
        >
          <Text>{I18n.t(ext('redeemInShopBountyButtonText'))}</Text>
        </PelnaButton>
      )}
    </>
  );
}

/** What the reward's own page says, once the points have been spent elsewhere. */
function MissingPoints({ reward }: { reward: Bounty }) {
  // The requirements are worked out from the relationship in the store as well as from the reward,
  // so they follow when either changes.
  const relationship = useSelector(getCustomerRelationship);
  return (
    <>
      <RewardSummary bounty={reward} />
      <RewardRequirements requirements={getRequirementsForReward(reward, relationship)} />
    </>
  );
}

function RedeemInShopBountyScreenView({
  navigation,
  route,
  style,
}: ScreenProps & { style: Style }) {
  // The id is read at once, which is why the export below wraps this view in needsRecord for
  // "bounty".
  const { bounty: given } = getRouteParams<{ bounty: Bounty }>({ route });
  // The given reward serves twice: as an argument of the hook, and as the default while the hook
  // returns none.
  const { reward = given } = useReward(given.id, given);
  const redemption = useInShopRedemption(reward, navigation);
  // A reward marked as redeemable passes whatever the points say. One that isn't, and for which
  // hasEnoughPoints is false, counts as out of reach.
  const isMissingPoints = !reward.is_redeemable && !hasEnoughPoints(reward);
  // While a redemption runs the form stays, even if the reward's record changes and the points no
  // longer suffice. Otherwise the loading button would vanish in the middle of the request.
  const form =
    isMissingPoints && !redemption.isRunning ? (
      <MissingPoints reward={reward} />
    ) : (
      <RedemptionForm {...{ reward, redemption, style }} />
    );
  // A voucher goes before both other views, so a member who has one can open it even when the
  // points are too few for another.
  return (
    <Screen>
      <ScrollView>
        <Heading styleName="md-gutter">
          {I18n.t(ext('redeemInShopBountyScreen.redeemTitle'))}
        </Heading>
        {redemption.hasVoucher ? (
          <>
            <RewardSummary bounty={reward} />
            <ShowVoucherButton
              onPress={redemption.showVoucher}
              viewStyle={style.redeemButton}
              testID="reward.showVoucher"
            />
          </>
        ) : (
          form
        )}
      </ScrollView>
    </Screen>
  );
}

/** Redeems a reward that is handed over in a shop. */
export const RedeemInShopBountyScreen = loginRequired(
  needsRecord(
    'bounty',
    connectStyle(ext('RedeemInShopBountyScreen'))(RedeemInShopBountyScreenView),
  ),
);

/*
 * Lays out a reward's screen from the results of useRewardDetails, the client's settings and the
 * customer relationship in the store. The action and the promo code links are put together once
 * and then placed either under the title or, in the sticky layout, in a footer outside the
 * scrolled part. The information sections below the divider take their data straight from the
 * reward.
 */
import { useSelector } from 'react-redux';
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import { Divider, Screen, ScrollView, type Style, Title, View } from '~/platform/kit';
import { getCustomerRelationship } from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { rewardTypes } from '../rewardRecord';
import { BountyImageSwiper } from './BountyImageSwiper';
import type { DetailsSettings } from './detailsSettings';
import { PromoCodeLinks } from './PromoCodeLinks';
import { hasAction, RewardAction } from './RewardAction';
import { RewardDescription, RewardLimit, RewardShop } from './RewardInfo';
import { RewardRequirements } from './RewardRequirements';
import { getRequirementsForReward } from './requirements';
import { useRewardDetails } from './useRewardDetails';

interface Props {
  reward: Bounty;
  settings: DetailsSettings;
  navigation: Navigation;
  style: Style;
}

const titleSpace = { marginTop: 20, marginBottom: 16, marginHorizontal: 16 };

/** A reward with its pictures, what it asks for, and the one thing to do with it now. */
export function RewardDetails({ reward, settings, navigation, style }: Props) {
  const details = useRewardDetails(reward, settings, navigation);
  const relationship = useSelector(getCustomerRelationship);

  // One object feeds both hasAction, which helps to decide on the footer, and RewardAction, which
  // draws the button. Built separately, the two could decide on different values.
  const action = {
    reward,
    isListed: details.isListed,
    loadMissing: details.loadMissing,
    hasVoucher: details.hasVoucher,
    isFavourite: details.isFavourite,
    isBusy: details.isBusy,
    onShowVoucher: details.showVoucher,
    onRedeem: details.redeem,
    onActivate: details.activate,
  };
  // Needs both the client's setting and a reward of the promo code type; either alone shows no
  // links.
  const hasCodes = settings.showPromoCodes && reward.reward_type === rewardTypes.PROMO_CODE;
  // The same setting steers both places where this element is used, so it appears in one of them
  // and never in both.
  const actions = (
    <>
      <RewardAction {...action} />
      {hasCodes ? (
        <PromoCodeLinks
          activated={details.activated}
          onShowCodes={details.showActivatedCodes}
          style={style}
        />
      ) : null}
    </>
  );
  // Without this check an empty footer box could stay on the screen. A promo code reward with no
  // action left still gets the footer, for the sake of its links. The other layout doesn't ask,
  // and keeps its spaced block even when RewardAction draws nothing.
  const hasFooter = settings.useStickyFooterLayout && (hasAction(action) || hasCodes);
  // Only the font is taken from the theme's title style, which may be missing; the margins come
  // from titleSpace.
  const { fontFamily, fontWeight } = style.title ?? {};

  return (
    <Screen>
      <ScrollView testID="reward.details">
        <BountyImageSwiper
          bounty={reward}
          size={settings.useStickyFooterLayout ? 'large-banner' : 'large-square'}
        />
        <Title styleName="h-center" style={[titleSpace, getFontStyles(fontFamily, fontWeight)]}>
          {reward.name}
        </Title>
        {settings.useStickyFooterLayout ? null : (
          <View styleName="md-gutter-bottom">{actions}</View>
        )}
        <Divider styleName="line" />
        <RewardShop shop={reward.shop} style={style} />
        <RewardLimit bounty={reward} />
        <RewardRequirements requirements={getRequirementsForReward(reward, relationship)} />
        <RewardDescription html={reward.description} />
      </ScrollView>
      {hasFooter ? <View style={style.stickyFooter}>{actions}</View> : null}
    </Screen>
  );
}

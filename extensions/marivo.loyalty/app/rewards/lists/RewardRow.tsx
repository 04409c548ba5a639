/*
 * Draws a reward as a row with its name, its points and, for a member who can have it, a link that
 * invites to redeem. A usable reward shows its redeemable amount to guests too. Otherwise members
 * see what they have collected, and guests the shop's name if the settings ask for it.
 */
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, hasLargeText, SoftHyphens, Subtitle, Text, View } from '~/platform/kit';
import { ext } from '../../const';
import { LoyaltyPoints } from '../../shared/LoyaltyPoints';
import { isUsable } from '../rewardRecord';
import {
  getCollectedAmountText,
  getRewardReedemableAmountMessage,
  keepFigure,
} from '../rewardTexts';
import { ActionLink, getProgress, RowProgressBar } from './RowParts';
import type { RewardRowProps } from './types';

const title = { flex: 2 };

/**
 * Puts the collected figure in bold before the needed one, such as 50/200. With no collected text
 * renderChildren is false.
 */
function CollectedPoints({ bounty, style }: RewardRowProps) {
  const collected = getCollectedAmountText(bounty);
  return (
    <LoyaltyPoints renderChildren={collected !== ''} points={bounty.needed_points}>
      <Text style={style.pointsContainerStyle}>
        <Text styleName="bold" style={style.pointsStyle}>
          {collected}
        </Text>
        <Text style={style.pointsStyle}>{`/${formatNumberWithLocale(bounty.needed_points)}`}</Text>
      </Text>
    </LoyaltyPoints>
  );
}

/** A reward with what it costs and how far the member has come. */
export function RewardRow(props: RewardRowProps) {
  const { bounty, isLoggedIn, redeemButtonPosition, showBountyShopInList, style } = props;
  const usable = isUsable(bounty);
  const progress = getProgress(bounty, isLoggedIn);
  // Guests have a progress of 0, so their rows are stacked.
  const isBeside = progress >= 1 && !hasLargeText();
  // This is false and not an element for guests and for unusable rewards; React draws nothing for
  // it, and the place at the end is left out.
  const link = isLoggedIn && usable && (
    <ActionLink style={style}>{I18n.t(ext('listBountiesView.redeemBountyButtonText'))}</ActionLink>
  );
  // Large text overrules the 'bottom' setting. The link then leaves the line with the points and
  // comes under the texts, because isBeside is false as well.
  const isLinkBelow = redeemButtonPosition === 'bottom' && !hasLargeText();
  return (
    <View styleName="vertical space-between">
      <View styleName={isBeside ? 'horizontal v-center' : 'vertical'}>
        <View style={hasLargeText() ? undefined : title}>
          <Subtitle numberOfLines={3} style={style.titleStyle}>
            <SoftHyphens>{bounty.name ?? ''}</SoftHyphens>
          </Subtitle>
          {!isLoggedIn && !usable && showBountyShopInList && bounty.shop?.name ? (
            <Caption>{bounty.shop.name}</Caption>
          ) : null}
          <View styleName="horizontal v-center space-between">
            {usable ? (
              <>
                <LoyaltyPoints text={keepFigure(getRewardReedemableAmountMessage(bounty))} />
                {isLinkBelow && link}
              </>
            ) : (
              isLoggedIn && <CollectedPoints {...props} />
            )}
          </View>
        </View>
        {!isLinkBelow && link ? (
          <View styleName="horizontal h-end sm-gutter-left">{link}</View>
        ) : null}
      </View>
      {bounty.show_progress_bar && isLoggedIn ? (
        <RowProgressBar progress={progress} style={style} />
      ) : null}
    </View>
  );
}

/*
 * Draws the explaining sections of a reward's screen: the shop, the redeem limit and the
 * description. Each section checks its own data and falls back to nothing, or to a plain divider,
 * so the screen can place them without conditions. The limit takes the most care, since its
 * numbers and range are checked before a wording is chosen.
 */
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Caption, Divider, Icon, Row, type Style, Subtitle, Text, View } from '~/platform/kit';
import { ext } from '../../const';
import { SectionCaption } from '../../shared/SectionCaption';
import type { Bounty } from '../../state/types';

const text = textsOf(ext('bountyDetailsScreen'));

/** Where a reward of one shop can be redeemed. */
export function RewardShop({ shop, style }: { shop: Bounty['shop']; style: Style }) {
  // An object without fields counts as no shop, too; otherwise the caption would stand over an
  // empty row.
  if (!shop || Object.keys(shop).length === 0) return null;
  const address = getFormattedAddress(shop.address);
  return (
    <>
      <SectionCaption>{text('redeemableAtShopCaption')}</SectionCaption>
      <Row>
        <Icon name="address" style={{ color: style.locationPinIconColor }} />
        <View styleName="vertical">
          <Subtitle>{shop.name}</Subtitle>
          {address ? <Caption>{address}</Caption> : null}
        </View>
      </Row>
    </>
  );
}

/**
 * Each range is also the last part of a text key under bountyRedeemLimit.timeRange, so a new one
 * needs its text as well.
 */
const RANGES = ['day', 'week', 'month', 'year', 'always'];

/**
 * Picks the wording by what is left. A limit of 3 with 1 redemption in a 'week' leaves 2 and gives
 * 'restrictedAvailable'; with 3 redemptions 0 are left and it is 'notAvailable', which goes before
 * 'alwaysAvailable' as well.
 */
function getLimitText(range: string, redeemLimit: number, redeemCount: number) {
  const redeemsRemaining = redeemLimit - redeemCount;
  const usual = range === 'always' ? 'alwaysAvailable' : 'restrictedAvailable';
  const kind = redeemsRemaining === 0 ? 'notAvailable' : usual;
  return text(`bountyRedeemLimit.limitText.${kind}`, {
    redeemLimit,
    redeemCount,
    redeemsRemaining,
    redeemLimitTimeRangeText: text(`bountyRedeemLimit.timeRange.${range}`),
  });
}

/** How often the member can still redeem the reward in a day, a week … */
export function RewardLimit({ bounty }: { bounty: Bounty }) {
  const { redeem_limit: limit, redeem_limit_time_range: range = '' } = bounty.throttle ?? {};
  const count = bounty.time_range_redeem_count;
  // Number.isInteger refuses undefined, null and strings such as '3', which is what makes the two
  // non-null assertions below hold. A count of 0 passes, so an unused reward shows its limit.
  if (!Number.isInteger(limit) || !Number.isInteger(count) || !RANGES.includes(range)) return null;
  return (
    <>
      <SectionCaption>{text('bountyRedeemLimit.limitCaption')}</SectionCaption>
      <Row styleName="small">
        <Text styleName="bold">{getLimitText(range, limit!, count!)}</Text>
      </Row>
      <Divider styleName="line" />
    </>
  );
}

export const RewardDescription = ({ html }: { html?: string }) =>
  html ? (
    <>
      <SectionCaption>{text('descriptionCaption')}</SectionCaption>
      <PelnaHtml html={html} />
    </>
  ) : (
    <Divider />
  );

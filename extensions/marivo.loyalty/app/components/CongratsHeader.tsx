/*
 * Turns the backend's answer to a points event into a title and a few lines of text. The type of
 * the point pool is looked at first, then whether the event gave anything at all. Shop points
 * replace the subtitle with lines of their own, and messages from the actions follow at the end.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { connectStyle, type Style, Text, Title } from '~/platform/kit';
import { ext } from '../const';
import { getActionMessage, type PointsEventResponse } from '../services/modals';
import { pointPoolTypes } from '../services/rewards/rewardRecord';

interface Props {
  responseJson?: PointsEventResponse;
  shop?: PointsEventResponse['shop'] | null;
  style: Style;
}

const { GIFT_CARD, STAMP_CARD, GENERIC } = pointPoolTypes;

const isEmpty = (value?: object) => Object.keys(value ?? {}).length === 0;

/** Title and subtitle; what the event gave beside points decides first. */
function getTexts(response: PointsEventResponse): string[] {
  const { loyalty_points: points = 0, shop_points: shopPoints = 0, point_pool: pool } = response;
  // A missing pool, or one of another type, leaves the switch and is judged by the points below.
  switch (pool?.type) {
    case GIFT_CARD:
      return ['couponRedeemedTitle', 'couponRedeemedMessage'].map((key) =>
        I18n.t(`marivo.vouchers.voucherScanScreen.${key}`),
      );
    case STAMP_CARD:
      return [
        I18n.t(ext('stampPassScanScreen.couponRedeemedTitle')),
        I18n.t(ext('stampCuponSuccessMessage')),
      ];
    case GENERIC: {
      const values = { count: response.point_pool_points ?? 0, name: pool.name ?? '' };
      return [
        I18n.t(ext('genericPointPoolAlert.title')),
        I18n.t(ext('genericPointPoolAlert.message'), values),
      ];
    }
  }
  // Points alone don't decide: an event with 0 points but one achievement still gets the ordinary
  // congratulation, with a count of 0.
  const gaveNothing =
    points === 0 && shopPoints === 0 && isEmpty(response.actions) && isEmpty(response.achievements);
  return gaveNothing
    ? [I18n.t(ext('zeroPointsCongratsTitle')), I18n.t(ext('zeroPointsCongratsText'))]
    : [I18n.t(ext('congratsModal.title')), I18n.t(ext('congratsSubtitle'), { count: points })];
}

function getShopTexts(
  { loyalty_points: points = 0, shop_points: count }: PointsEventResponse,
  shopName = '',
) {
  const shopText = I18n.t(ext('congratsShopSubtitle'), { count, shopName });
  // With 5 shop points and 30 points there are two lines, the shop's first; with 0 points the
  // shop's line stands alone.
  return points === 0
    ? [shopText]
    : [shopText, I18n.t(ext('congratsPointsWithShopPointsSubtitle'), { count: points })];
}

function CongratsHeaderView({ responseJson = {}, shop, style }: Props) {
  const [title, subtitle] = getTexts(responseJson);
  const hasShopPoints = (responseJson.shop_points ?? 0) > 0;
  // Only the subtitle gives way to the shop's lines; the title from `getTexts` stays.
  const lines = hasShopPoints ? getShopTexts(responseJson, shop?.title) : [subtitle];
  const message = getActionMessage(responseJson.actions);
  // Empty texts are filtered out, so a missing action message leaves no blank line. The text
  // itself serves as the key.
  return (
    <>
      <Title style={style.congratsTitle}>{title}</Title>
      {[...lines, message].filter(Boolean).map((line) => (
        <Text key={line} style={style.congratsText}>
          {line}
        </Text>
      ))}
    </>
  );
}

/** What a points event has brought the member. */
export const CongratsHeader = connectStyle(ext('CongratsModal'))(CongratsHeaderView);

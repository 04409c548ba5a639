/*
 * Turns the response to a points event into a title and the lines below it. getTexts picks the
 * title and a standard line; positive shop points swap that line for the shop's own but leave the
 * title. Messages from the actions come last.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext } from '../const';
import { pointPoolTypes } from '../rewards/rewardRecord';
import { getActionMessage, type PointsEventResponse } from './modals';

const { GIFT_CARD, STAMP_CARD, GENERIC } = pointPoolTypes;

/**
 * Works for arrays as well as records: [1] has the key '0' and so isn't empty.
 */
const isEmpty = (value?: object) => Object.keys(value ?? {}).length === 0;

/** Title and subtitle; what the event gave beside points decides first. */
function getTexts(response: PointsEventResponse): string[] {
  const { loyalty_points: points = 0, shop_points: shopPoints = 0, point_pool: pool } = response;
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
  // Compares with 0 instead of asking for a positive number, so a deduction such as -3 counts as a
  // result. Pool types not handled above end up here too.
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
  // With 5 shop points and no loyalty points this is the sole line; with 5 and -3 a second one
  // reports the -3.
  const shopText = I18n.t(ext('congratsShopSubtitle'), { count, shopName });
  return points === 0
    ? [shopText]
    : [shopText, I18n.t(ext('congratsPointsWithShopPointsSubtitle'), { count: points })];
}

/** What a points event has brought: a title and the lines below it. */
export function getCongratsTexts(response: PointsEventResponse, shopName?: string) {
  const [title, subtitle] = getTexts(response);
  const hasShopPoints = (response.shop_points ?? 0) > 0;
  const lines = hasShopPoints ? getShopTexts(response, shopName) : [subtitle];
  // Without messages getActionMessage gives '', which the filter drops so that no blank line
  // remains.
  return { title, lines: [...lines, getActionMessage(response.actions)].filter(Boolean) };
}

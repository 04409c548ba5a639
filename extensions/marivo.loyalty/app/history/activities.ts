import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { ext } from '../const';
import type { Activity } from '../state/types';

/** The `activity_class` of an entry that moves no points. */
export const NO_AMOUNT = 2;

/**
 * The amount of an entry of the points history with its sign, in points, stamps, points of a shop,
 * or with a ratio (points for one euro) as money. Empty for an entry that moves nothing.
 */
export function getActivityAmount(
  { activity_class, point_pool_type, points = 0 }: Activity,
  { shopName = '', conversionRatio = 0 },
): string {
  if (activity_class === NO_AMOUNT) return '';
  const prefix = activity_class === 0 ? '+' : '-';
  if (conversionRatio > 0) {
    return `${prefix} ${(points / conversionRatio).toFixed(2).replace('.', ',')} €`;
  }
  if (shopName) return I18n.t(ext('activityFeed.shopPoints'), { prefix, count: points, shopName });
  const key = point_pool_type === 'SC' ? 'stamps' : 'points';
  return I18n.t(ext(`activityFeed.${key}`), { prefix, count: points });
}

export const hasReceipt = ({ metadata }: Activity) => Boolean(metadata?.receipt_id);

export function openReceiptDetails(activity: Activity) {
  if (!hasExtension('marivo.invoice')) {
    console.warn('Purchase details could only be shown when Invoice extension is installed!');
    return;
  }
  const screen = 'marivo.invoice.ReceiptDetailsScreen';
  NavigationStacks.openStack(NAV_APP_SCREENS_STACK, { activity }, screen);
}

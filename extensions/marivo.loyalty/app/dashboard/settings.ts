import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { getReceiptSwitches } from '../collecting/getReceiptScreen';
import { getDefaultOrder, getServerOrder } from './componentOrder';
import type { DashboardData } from './dashboardData';

const DEFAULT_LAYOUT = {
  /** Where the link to the history stands. */
  activityFeedLocation: 'loyalty',
  /** "button", or cards; "sectionCard" puts a caption above them. */
  collectPointsLayout: 'button',
  /** "big", "small" or none. */
  profileComponentLayout: 'big',
  newBountyLayout: 'no',
  newHelpSectionLayout: 'no',
  newEditProfileLayout: 'no',
  newAccountLayout: 'no',
};

export type DashboardLayout = typeof DEFAULT_LAYOUT;

/** The look that the dashboard's menu item asks for. */
export function getDashboardLayout(shortcut?: Shortcut): DashboardLayout {
  const settings = shortcut?.settings ?? {};
  const entries = Object.entries(DEFAULT_LAYOUT).map(([key, value]) => [
    key,
    settings[key] ?? value,
  ]);
  return Object.fromEntries(entries);
}

const isFilled = (group: object) => Object.keys(group).length > 0;

/** What the settings of client and app switch on, and the order of what shows. */
export function getDashboardSwitches(data: DashboardData) {
  const { appSettings, loyaltyExtensionSettings: loyalty } = data;
  const receipts = getReceiptSwitches({
    appSettings,
    loyalty,
    receipt: data.invoiceExtensionSettings,
  });
  const { couponEnabled, invoiceEnabled, rksvEnabled } = receipts;
  const instagram = data.instagramExtensionSettings;

  const showReceiptButton = !data.hasInvoiceStartScreen && (invoiceEnabled || rksvEnabled);
  const hasOneScanButton = loyalty.one_button_qr_code_scan ?? false;
  const serverOrder = getServerOrder(loyalty.loyalty_component_order);
  /** With an order of its own the backend also decides what other screens show already. */
  const hasServerOrder = serverOrder !== undefined;

  return {
    couponEnabled,
    showReceiptButton,
    /** One button may scan both, unless receipts are photographed. */
    showCouponButton:
      couponEnabled &&
      (!showReceiptButton || !hasOneScanButton || (invoiceEnabled && !rksvEnabled)),
    manualCodeEntry: Boolean(loyalty.coupon?.manual_code_entry ?? appSettings.manual_code_entry),
    showActivityFeed: Boolean(loyalty.show_activity_feed ?? appSettings.show_activity_feed),
    locationPointPoolEnabled: Boolean(loyalty.location_point_pool_enabled),
    showShopCustomerRelationshipList: Boolean(loyalty.show_shop_customer_relationship_list),
    qrCodeLinkScanEnabled: Boolean(loyalty.link_token_enabled),
    qrCodeLinkWhiteList: loyalty.link_token_whitelist,
    friendInvitesEnabled: Boolean(data.friendInvitesExtensionSettings),
    instagramPostingEnabled: isFilled(instagram) && (instagram.enabled_for_app ?? true),
    digitalWalletEnabled: isFilled(data.digitalWalletExtensionSettings),
    hasServerOrder,
    showBountyList: hasServerOrder || !data.hasBountyListScreen,
    showContestList: hasServerOrder || !data.hasContestListScreen,
    order: serverOrder ?? getDefaultOrder(),
  };
}

export type DashboardSwitches = ReturnType<typeof getDashboardSwitches>;

/** Whether the dashboard has a list of the member's own rewards or sweepstakes, without a filter. */
export const showsRewardList = ({ order, showBountyList, showContestList }: DashboardSwitches) =>
  order.some(
    ({ name, props }) =>
      (name === 'bountyList' && showBountyList && !props.filters?.length) ||
      (name === 'contestList' && showContestList),
  );

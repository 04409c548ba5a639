import { NAV_APP_SCREENS_STACK } from '~/extensions/marivo.auth/app/const';
import { getAppSettings, getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getExtension } from '~/extensions/marivo.pelnova/app/services/getExtension';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { afterInteractions } from '~/platform/device/interactions';
import { type PointsEventResponse, showCongratsModal } from '../collecting/modals';
import { openScannedLink } from '../collecting/openScannedLink';
import { ext } from '../const';
import { getReceiptScreen } from '../dashboard/getReceiptScreen';
import { performReload } from '../shared/performReload';

type Dispatch = (action: any) => any;
type ButtonThunk = (dispatch: Dispatch, getState: () => object) => void;

interface ButtonAction {
  /** An icon of the kit's set, and the name of a picture that the client may have for it. */
  defaultIcon: string;
  iconName?: string;
  /** Key of the label. */
  text?: string;
  press?: ButtonThunk;
}

const openScreen = (name: string, params?: object) =>
  NavigationStacks.openStack(NAV_APP_SCREENS_STACK, params, name);

const openQRCodeLinkScan: ButtonThunk = (_dispatch, getState) => {
  const linkRegex = getPelnaSettings(getState(), 'loyalty')?.link_token_whitelist ?? null;
  const onCodeScanned = (link: string) => openScannedLink(link, linkRegex);
  openScreen(ext('QRCodeLinkScanScreen'), { linkRegex, onCodeScanned });
};

const openReceiptScan =
  (action: '' | 'coupon'): ButtonThunk =>
  (_dispatch, getState) => {
    const appSettings = getAppSettings(getState());
    const loyalty = getPelnaSettings(getState(), 'loyalty');
    const receipt = getPelnaSettings(getState(), 'receipt');
    const switches = {
      selectInvoiceEnabled: receipt?.choose_invoice_from_library ?? false,
      invoiceEnabled: Boolean(getExtension('marivo.invoice') && receipt?.take_invoice_photo),
      rksvEnabled: loyalty?.rksv?.enabled ?? appSettings?.rksv_enabled ?? false,
      couponEnabled: loyalty?.coupon?.enabled ?? appSettings?.coupon_enabled ?? false,
      invoiceFallbackEnabled: loyalty?.rksv?.invoice_fallback_enabled ?? false,
    };
    const { name, params } = getReceiptScreen(switches, action);
    openScreen(name, params);
  };

const checkinIBeacon: ButtonThunk = (dispatch) => {
  if (!getExtension('marivo.ibeacon')) {
    console.warn('Beacon extension not found');
    return;
  }
  openScreen('marivo.ibeacon.CheckinScreen', {
    onCheckinDone(response: PointsEventResponse) {
      const { checkin_id, shop = null } = response;
      dispatch(showCongratsModal(() => {}, response, { checkin_id }, shop));
      // The loads report their own failures in the state.
      afterInteractions(() => dispatch(performReload()).catch(() => undefined));
    },
    onCheckinCancelled: () => {},
  });
};

const NO_SHORTCUT = { shortcut: {} };

/** What the configurable button offers, by the key that a configuration names. */
const ACTIONS: Record<string, ButtonAction> = {
  promotion_code: {
    defaultIcon: 'products',
    iconName: 'promo_code_disclosure',
    text: 'promotionCodeText',
    press: () => openScreen(ext('PromoCodeListScreen')),
  },
  scan_qr: {
    defaultIcon: 'take-a-photo',
    iconName: 'invoice_rksv_scan',
    text: 'qrCodeLinkScanButtonText',
    press: openQRCodeLinkScan,
  },
  invoice_rksv_scan: {
    defaultIcon: 'take-a-photo',
    iconName: 'invoice_rksv_scan',
    text: 'invoiceRksvScanButtonText',
    press: openReceiptScan(''),
  },
  scan_coupon: {
    defaultIcon: 'take-a-photo',
    iconName: 'coupon-scan',
    text: 'couponScanButtonText',
    press: openReceiptScan('coupon'),
  },
  check_in: {
    defaultIcon: 'my-location',
    iconName: 'checkin',
    text: 'checkinButtonText',
    press: checkinIBeacon,
  },
  friend_invite_screen: {
    defaultIcon: 'add-friend',
    iconName: 'friend_invite',
    text: 'friendInviteButtonText',
    press: () => openScreen(ext('FriendInviteScreen'), NO_SHORTCUT),
  },
  send_points: {
    defaultIcon: 'up-arrow',
    iconName: 'send_points',
    text: 'sendPointsButtonText',
    press: () => openScreen(ext('SendPointsScreen'), NO_SHORTCUT),
  },
};

const UNKNOWN: ButtonAction = { defaultIcon: 'close' };

export const getButtonAction = (buttonKey: string): ButtonAction =>
  Object.hasOwn(ACTIONS, buttonKey) ? ACTIONS[buttonKey] : UNKNOWN;

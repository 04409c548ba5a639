import type { Shortcut } from '~/extensions/trellik.application/app/types';
import {
  type CollectAction,
  canCheckIn,
  checkIn,
  openScreen,
  scanCoupon,
  scanLink,
  scanReceipt,
} from '../collecting/collectActions';
import { ext } from '../const';

interface ButtonAction {
  /** An icon of the kit's set, and the name of a picture that the client may have for it. */
  defaultIcon: string;
  iconName?: string;
  /** Key of the label. */
  text?: string;
  press?: CollectAction;
  /** Whether the app can do it at all; absent: always. */
  isAvailable?: () => boolean;
}

const NO_SHORTCUT = { shortcut: {} as Shortcut };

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
    press: scanLink(openScreen),
  },
  invoice_rksv_scan: {
    defaultIcon: 'take-a-photo',
    iconName: 'invoice_rksv_scan',
    text: 'invoiceRksvScanButtonText',
    press: scanReceipt,
  },
  scan_coupon: {
    defaultIcon: 'take-a-photo',
    iconName: 'coupon-scan',
    text: 'couponScanButtonText',
    press: scanCoupon,
  },
  check_in: {
    defaultIcon: 'my-location',
    iconName: 'checkin',
    text: 'checkinButtonText',
    press: checkIn,
    isAvailable: canCheckIn,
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

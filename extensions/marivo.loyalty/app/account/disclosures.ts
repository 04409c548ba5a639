/*
 * Describes the rows that lead on from the account page and decides which of them a member sees.
 * getShownDisclosures works out one condition for each key from the store and the options, then
 * filters the keys of DISCLOSURES by it. The table thus sets the order, and the conditions only
 * take rows away.
 */
import { getTermsLinks } from '~/extensions/marivo.auth/app/services/termsLinks';
import {
  getAppSettings,
  getPelnaSettings,
  getUser,
  isUserMergeable,
} from '~/extensions/marivo.auth/app/state/selectors';
import { hasScreen } from '~/extensions/marivo.pelnova/app/services/navigation/screens';
import { ext } from '../const';
import { getCustomerRelationship, getInviteCodeRedeemed } from '../state/selectors';
import { canSetFirstPassword } from './password/canSetFirstPassword';

/** The rows of the account page that lead on, in their order. */
export const DISCLOSURES = {
  redeemInviteCode: {
    text: 'accountScreen.redeemInviteCodeText',
    iconName: 'friend_invite_disclosure',
    defaultIcon: 'add-friend',
  },
  connectCustomerId: {
    text: 'customerIdMergeDisclosureText',
    iconName: 'user_merge_disclosure',
    defaultIcon: 'loyalty-card',
  },
  voucherCodes: {
    text: 'accountScreen.voucherCodeText',
    iconName: 'promo_code_disclosure',
    defaultIcon: 'products',
  },
  history: {
    text: 'accountScreen.activityFeedText',
    iconName: 'activity_feed_disclosure',
    defaultIcon: 'sidebar',
  },
  digitalReceipts: { text: 'accountScreen.digitalReceipts', defaultIcon: 'receipt' },
  language: { text: 'accountScreen.chooseLocale', defaultIcon: 'web' },
  privacyPolicy: {
    text: 'accountScreen.privacyPolicyText',
    iconName: 'privacy_policy_disclosure',
    defaultIcon: 'edit',
  },
  terms: {
    text: 'accountScreen.termsOfUseText',
    iconName: 'terms_disclosure',
    defaultIcon: 'about',
  },
  changePassword: {
    text: 'accountScreen.changePasswordText',
    iconName: 'change_password_disclosure',
    defaultIcon: 'lock',
  },
  setPassword: { text: 'accountScreen.setPasswordText', defaultIcon: 'email' },
};

/**
 * Taken from the table, so a new row there also demands a condition in getShownDisclosures before
 * the code compiles.
 */
export type DisclosureKey = keyof typeof DISCLOSURES;

export interface DisclosureOptions {
  friendInvitesEnabled?: boolean;
  /** Where the link to the history stands. */
  activityFeedLocation?: string;
}

/** The rows that the client's settings and the member's account allow. */
export function getShownDisclosures(
  state: unknown,
  { friendInvitesEnabled = false, activityFeedLocation = 'account' }: DisclosureOptions,
): DisclosureKey[] {
  const user = getUser(state);
  // Settings that are absent count as empty, so the rows that depend on them stay hidden instead
  // of the lookup throwing.
  const app = getAppSettings(state) ?? {};
  const loyalty = getPelnaSettings(state, 'loyalty') ?? {};
  const links = getTermsLinks(state);
  // Only the truth of each entry counts: a link shows its row by being there. For the history, the
  // loyalty setting wins over the app's even when it is false; with false there and true in the
  // app the row is hidden, with undefined there it is shown. It also needs the activity feed to
  // have no screen among those of the app. Changing the password asks for has_password to be
  // exactly true, so a user without that information does not get the row.
  const shown: Record<DisclosureKey, unknown> = {
    redeemInviteCode:
      friendInvitesEnabled &&
      getCustomerRelationship(state)?.can_redeem_invite_code &&
      !getInviteCodeRedeemed(state),
    connectCustomerId: isUserMergeable(state),
    voucherCodes: app.show_promo_codes,
    history:
      (loyalty.show_activity_feed ?? app.show_activity_feed) &&
      !hasScreen(state, ext('ActivityFeedScreen')) &&
      activityFeedLocation === 'account',
    digitalReceipts: getPelnaSettings(state, 'receipt')?.show_digital_receipt_list,
    language: loyalty.show_language_selector,
    privacyPolicy: links.privacyPolicy,
    terms: links.terms,
    changePassword: user?.has_password === true && app.enable_password_reset,
    setPassword: canSetFirstPassword(state),
  };
  // Object.keys keeps the order in which the table lists its rows.
  return (Object.keys(DISCLOSURES) as DisclosureKey[]).filter((key) => shown[key]);
}

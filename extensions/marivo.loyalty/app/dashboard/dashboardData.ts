import {
  getAccessToken,
  getAppSettings,
  getClientId,
  getPelnaSettings,
  getUser,
  isUserManager,
} from '~/extensions/marivo.auth/app/state/selectors';
import { hasScreen } from '~/extensions/marivo.pelnova/app/services/screens';
import { getBannerByKey } from '~/extensions/marivo.pelnova/app/state/selectors';
import { ext } from '../const';
import { getCustomerRelationship, getUserStatus } from '../state/selectors';

export const BANNER_KEY = 'banner1';

const NO_SETTINGS: Record<string, any> = {};

/** What the dashboard takes from the store. */
export const getDashboardData = (state: object) => ({
  accessToken: getAccessToken(state),
  appSettings: getAppSettings(state) ?? NO_SETTINGS,
  bannerData: getBannerByKey(state, BANNER_KEY),
  clientId: getClientId(state),
  customerRelationship: getCustomerRelationship(state),
  isManager: isUserManager(state),
  user: getUser(state),
  userStatus: getUserStatus(state),

  loyaltyExtensionSettings: getPelnaSettings(state, 'loyalty') ?? NO_SETTINGS,
  applicationExtensionSettings: getPelnaSettings(state, 'application') ?? NO_SETTINGS,
  digitalWalletExtensionSettings: getPelnaSettings(state, 'digital-wallet') ?? NO_SETTINGS,
  friendInvitesExtensionSettings: getPelnaSettings(state, 'friend-invites'),
  instagramExtensionSettings: getPelnaSettings(state, 'instagram') ?? NO_SETTINGS,
  invoiceExtensionSettings: getPelnaSettings(state, 'receipt') ?? NO_SETTINGS,
  loyaltyCardExtensionSettings: getPelnaSettings(state, 'loyalty-card') ?? NO_SETTINGS,

  hasActivityFeedScreen: hasScreen(state, ext('ActivityFeedScreen')),
  hasBountyListScreen: hasScreen(state, ext('BountyListScreen')),
  hasContestListScreen: hasScreen(state, ext('ContestListScreen')),
  hasInstagramPostingScreen: hasScreen(state, ext('InstagramPostingScreen')),
  hasInvoiceStartScreen: hasScreen(state, 'marivo.invoice.InvoiceStartScreen'),
});

export type DashboardData = ReturnType<typeof getDashboardData>;

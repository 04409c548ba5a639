import {
  getAccessToken,
  getAppSettings,
  getClientId,
  getPelnaSettings,
  getUser,
  isUserManager,
} from '~/extensions/marivo.auth/app/state/selectors';
import type {
  AppSettings,
  SettingsGroup,
  SettingsGroups,
} from '~/extensions/marivo.auth/app/state/settings';
import { hasScreen } from '~/extensions/marivo.pelnova/app/services/navigation/screens';
import { getBannerByKey } from '~/extensions/marivo.pelnova/app/state/selectors';
import { ext } from '../const';
import { getUserStatus } from '../state/selectors';

export const BANNER_KEY = 'banner1';

const NO_SETTINGS = {};

const getGroup = <Name extends keyof SettingsGroups>(state: unknown, name: Name) =>
  getPelnaSettings(state, name) ?? (NO_SETTINGS as SettingsGroup<Name>);

/** What the dashboard takes from the store. */
export const getDashboardData = (state: unknown) => ({
  accessToken: getAccessToken(state),
  appSettings: getAppSettings(state) ?? (NO_SETTINGS as AppSettings),
  bannerData: getBannerByKey(state, BANNER_KEY),
  clientId: getClientId(state),
  isManager: isUserManager(state),
  user: getUser(state),
  userStatus: getUserStatus(state),

  loyaltyExtensionSettings: getGroup(state, 'loyalty'),
  applicationExtensionSettings: getGroup(state, 'application'),
  digitalWalletExtensionSettings: getGroup(state, 'digital-wallet'),
  friendInvitesExtensionSettings: getPelnaSettings(state, 'friend-invites'),
  instagramExtensionSettings: getGroup(state, 'instagram'),
  invoiceExtensionSettings: getGroup(state, 'receipt'),
  loyaltyCardExtensionSettings: getGroup(state, 'loyalty-card'),

  hasActivityFeedScreen: hasScreen(state, ext('ActivityFeedScreen')),
  hasBountyListScreen: hasScreen(state, ext('BountyListScreen')),
  hasContestListScreen: hasScreen(state, ext('ContestListScreen')),
  hasInstagramPostingScreen: hasScreen(state, ext('InstagramPostingScreen')),
  hasInvoiceStartScreen: hasScreen(state, 'marivo.invoice.InvoiceStartScreen'),
});

export type DashboardData = ReturnType<typeof getDashboardData>;

import { DASHBOARD_BASE_URL } from '~/config/servers';
import {
  getAccessToken,
  getClientId,
  getPelnaSettings,
} from '~/extensions/marivo.auth/app/state/selectors';
import { navigateToWebviewScreen } from '~/extensions/marivo.pelnova/app/services/links/webViewUrls';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';

/**
 * The address that logs a manager in to the web dashboard. It holds the login: never log it. The
 * dashboard takes the values unencoded.
 */
const getUrl = (state: unknown, redirect?: string) =>
  [
    `${DASHBOARD_BASE_URL}/#/login-token?token=${getAccessToken(state) ?? ''}`,
    `clientid=${getClientId(state) ?? ''}`,
    'utm_source=inappview&utm_medium=button',
    ...(redirect ? [`redirect=${redirect}`] : []),
  ].join('&');

export const openWebDashboard =
  (redirect?: string, params: object = {}) =>
  (_dispatch: AppDispatch, getState: () => object) => {
    const state = getState();
    navigateToWebviewScreen({
      url: getUrl(state, redirect),
      showNavigationToolbar: false,
      mainWebsiteUrl: `${DASHBOARD_BASE_URL}/#/`,
      enableBackButtonNavigation: true,
      requireCameraPermission:
        getPelnaSettings(state, 'application')?.require_camera_permission_for_dashboard ?? false,
      ...params,
    });
  };

import { DASHBOARD_BASE_URL, NAV_APP_SCREENS_STACK } from '~/extensions/marivo.auth/app/const';
import { hasExtension } from '~/extensions/marivo.pelnova/app/services/getExtension';
import { navigateToWebviewScreen } from '~/extensions/marivo.pelnova/app/services/links/webViewUrls';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { type PointsEventResponse, showCongratsModal } from '../collecting/modals';
import { openScannedLink } from '../collecting/openScannedLink';
import { ext } from '../const';
import { performReload } from '../shared/performReload';
import type { DashboardData } from './dashboardData';
import { getReceiptScreen } from './getReceiptScreen';
import { getWebDashboardUrl } from './getWebDashboardUrl';
import type { DashboardLayout, DashboardSwitches } from './settings';

const openScreen = (name: string, params = {}) =>
  NavigationStacks.openStack(NAV_APP_SCREENS_STACK, params, name);

/** What the dashboard's entries do. */
export function useDashboardActions(
  data: DashboardData,
  layout: DashboardLayout,
  switches?: DashboardSwitches,
) {
  const dispatch = useAppDispatch();

  const refreshLoyaltyContent = () => {
    // The loads report their own failures in the state.
    afterInteractions(() => dispatch(performReload()).catch(() => undefined));
  };

  const openCongratsModal = (
    response: PointsEventResponse,
    locationIdentifier: LocationIdentifier,
  ) =>
    new Promise<void>((resolve) => {
      dispatch(showCongratsModal(resolve, response, locationIdentifier, response.shop));
    });

  return {
    refreshLoyaltyContent,
    openCongratsModal,

    openInvoiceRksvScanScreen(action: '' | 'coupon') {
      const { name, params } = getReceiptScreen(switches!, action);
      openScreen(name, params);
    },

    openQRCodeLinkScan(webViewProps?: object) {
      const linkRegex = data.loyaltyExtensionSettings.link_token_whitelist;
      navigateTo(ext('QRCodeLinkScanScreen'), {
        linkRegex,
        onCodeScanned: (link: string) => openScannedLink(link, linkRegex, webViewProps),
      });
    },

    checkinIBeacon() {
      if (!hasExtension('marivo.ibeacon')) {
        console.warn('Beacon extension not found');
        return;
      }
      openScreen('marivo.ibeacon.CheckinScreen', {
        onCheckinDone(response: PointsEventResponse) {
          openCongratsModal(response, { checkin_id: response.checkin_id });
          refreshLoyaltyContent();
        },
        onCheckinCancelled: () => undefined,
      });
    },

    openDashboardView(redirect?: string, params = {}) {
      navigateToWebviewScreen({
        url: getWebDashboardUrl(data, redirect),
        showNavigationToolbar: false,
        mainWebsiteUrl: `${DASHBOARD_BASE_URL}/#/`,
        enableBackButtonNavigation: true,
        requireCameraPermission:
          data.applicationExtensionSettings.require_camera_permission_for_dashboard ?? false,
        ...params,
      });
    },

    openAccountScreen() {
      const { activityFeedLocation, newAccountLayout, newEditProfileLayout } = layout;
      navigateTo(ext('AccountScreen'), {
        activityFeedLocation,
        friendInvitesEnabled: switches?.friendInvitesEnabled,
        newAccountLayout,
        newEditProfileLayout,
      });
    },

    openPointsPurchase: () => openScreen('marivo.stripe.PurchasePointsScreen'),
  };
}

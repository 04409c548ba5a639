import { useState } from 'react';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { BANNER_SCHEMA } from '~/extensions/marivo.pelnova/app/state/actions';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { expire } from '~/platform/resource-store';
import {
  checkIn,
  openScreen,
  reloadPoints,
  scanCoupon,
  scanLink,
  scanReceipt,
} from '../collecting/collectActions';
import { type PointsEventResponse, showCongratsModal } from '../collecting/modals';
import { ext } from '../const';
import { openWebDashboard } from './openWebDashboard';
import type { DashboardLayout } from './settings';

const openAccount =
  ({ activityFeedLocation, newAccountLayout, newEditProfileLayout }: DashboardLayout) =>
  (_dispatch: AppDispatch, getState: () => object) =>
    navigateTo(ext('AccountScreen'), {
      activityFeedLocation,
      friendInvitesEnabled: Boolean(getPelnaSettings(getState(), 'friend-invites')),
      newAccountLayout,
      newEditProfileLayout,
    });

const createActions = (dispatch: AppDispatch, layout: DashboardLayout) => ({
  scanReceipt: () => dispatch(scanReceipt),
  scanCoupon: () => dispatch(scanCoupon),
  scanLink: (webViewProps?: object) => dispatch(scanLink(navigateTo, webViewProps)),
  checkIn: () => dispatch(checkIn),
  openAccountScreen: () => dispatch(openAccount(layout)),
  openWebDashboard: () => dispatch(openWebDashboard()),
  openDigitalWallet: () =>
    dispatch(
      openWebDashboard('/v2/digital-wallet', {
        showNavigationToolbar: true,
        enableBackButtonNavigation: false,
      }),
    ),
  openPointsPurchase: () => openScreen('marivo.stripe.PurchasePointsScreen'),
  refreshLoyaltyContent: () => {
    dispatch(expire(BANNER_SCHEMA));
    return dispatch(reloadPoints());
  },
  openCongratsModal: (response: PointsEventResponse, locationIdentifier: LocationIdentifier) =>
    new Promise<void>((resolve) => {
      dispatch(showCongratsModal(resolve, response, locationIdentifier, response.shop));
    }),
});

/** What the dashboard's entries do. The functions stay the same, so that no entry is drawn again. */
export function useDashboardActions(layout: DashboardLayout) {
  const dispatch = useAppDispatch();
  const [actions] = useState(() => createActions(dispatch, layout));
  return actions;
}

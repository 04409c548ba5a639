/*
 * Starts the ways of collecting points: scanning a receipt or coupon, scanning a link, and
 * checking in. The actions are thunks that read the settings at the moment of the press and then
 * open a screen with the parameters it needs. Results come back through callbacks in those
 * parameters. A check-in, for example, ends in onCheckinDone, which queues the congratulation and
 * starts the reload.
 */
import { getAppSettings, getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import type { RouteParams } from '~/extensions/trellik.navigation/app/types';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { afterInteractions } from '~/platform/device/interactions';
import { ext } from '../const';
import { performReload } from '../shared/performReload';
import { getReceiptScreen, getReceiptSwitches } from './getReceiptScreen';
import { type PointsEventResponse, showCongratsModal } from './modals';
import { openScannedLink } from './openScannedLink';

export type CollectAction = (dispatch: AppDispatch, getState: () => object) => void;

const BEACONS = 'marivo.ibeacon';

export const openScreen = (name: string, params?: RouteParams) =>
  NavigationStacks.openStack(NAV_APP_SCREENS_STACK, params, name);

/**
 * The kind decides which shortcuts apply. With choose_invoice_from_library on, '' leads to
 * InvoiceStartScreen, whereas 'coupon' passes over that and opens RksvScanScreen.
 */
const openScan =
  (kind: '' | 'coupon'): CollectAction =>
  (_dispatch, getState) => {
    const state = getState();
    const switches = getReceiptSwitches({
      appSettings: getAppSettings(state),
      loyalty: getPelnaSettings(state, 'loyalty'),
      receipt: getPelnaSettings(state, 'receipt'),
    });
    const { name, params } = getReceiptScreen(switches, kind);
    openScreen(name, params);
  };

export const scanReceipt = openScan('');
export const scanCoupon = openScan('coupon');

/** Scans a link of the client's and opens it. The scanner opens with `open`. */
export const scanLink =
  (open: typeof openScreen, webViewProps?: object): CollectAction =>
  (_dispatch, getState) => {
    // Without a whitelist this is null, and the scan screen then accepts no link.
    const linkRegex = getPelnaSettings(getState(), 'loyalty')?.link_token_whitelist ?? null;
    open(ext('QRCodeLinkScanScreen'), {
      linkRegex,
      // The same patterns go along a second time, for the step that opens the link.
      onCodeScanned: (link: string) => openScannedLink(link, linkRegex, webViewProps),
    });
  };

/** Loads again what a points event may have changed; ends with the loads. */
export const reloadPoints = () => (dispatch: AppDispatch) =>
  new Promise<void>((resolve) => {
    // The loads report their own failures in the state.
    afterInteractions(() =>
      dispatch(performReload()).then(
        () => resolve(),
        () => resolve(),
      ),
    );
  });

/** Check-ins come with an optional extension. */
export const canCheckIn = () => hasExtension(BEACONS);

export const checkIn: CollectAction = (dispatch) => {
  openScreen(`${BEACONS}.CheckinScreen`, {
    onCheckinDone(response: PointsEventResponse) {
      // The check-in id is the whole location identifier here; CongratsModal uses it to ask what
      // may follow. A missing shop becomes null.
      const { checkin_id, shop = null } = response;
      dispatch(showCongratsModal(() => undefined, response, { checkin_id }, shop));
      // Not awaited: the congratulation is queued already and doesn't depend on the fresh figures.
      dispatch(reloadPoints());
    },
    onCheckinCancelled: () => undefined,
  });
};

import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { performReload } from '../shared/performReload';
import type { Bounty } from '../state/types';

/** Loads what a reward or sweepstake has changed that the member has just paid for. */
export const reloadAfterSpending =
  ({ shop }: Bounty) =>
  (dispatch: AppDispatch, getState: () => object) => {
    const hasShopPoints = getPelnaSettings(getState(), 'loyalty')?.location_point_pool_enabled;
    afterInteractions(() => {
      // The loads report their own failures in the state.
      dispatch(performReload(hasShopPoints ?? false, shop?.id)).catch(() => undefined);
    });
  };

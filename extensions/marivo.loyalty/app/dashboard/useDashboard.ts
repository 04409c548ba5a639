import { useMemo, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import {
  fetchAppSettings,
  fetchExtensionSettings,
} from '~/extensions/marivo.auth/app/services/loads';
import { getSettingsResources } from '~/extensions/marivo.auth/app/state/selectors';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { useWhileInFront } from '~/extensions/marivo.pelnova/app/services/useWhileInFront';
import { fetchBannerData } from '~/extensions/marivo.pelnova/app/state/actions';
import { getBannerByKey } from '~/extensions/marivo.pelnova/app/state/selectors';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { isBusy, isError, isValid } from '~/platform/resource-store';
import { fetchBounties, fetchCustomerRelationship } from '../state/actions';
import { getBounties, getCustomerRelationship } from '../state/selectors';
import { BANNER_KEY, type DashboardData, getDashboardData } from './dashboardData';
import {
  type DashboardSwitches,
  getDashboardLayout,
  getDashboardSwitches,
  showsRewardList,
} from './settings';
import { useCouponCode } from './useCouponCode';
import { useDashboardActions } from './useDashboardActions';

/** What must be there before the dashboard shows, and how each is loaded. */
function getRequired(state: unknown) {
  const { appSettings, extensionSettings } = getSettingsResources(state);
  return [
    { resource: appSettings, load: fetchAppSettings },
    { resource: extensionSettings, load: fetchExtensionSettings },
    { resource: getCustomerRelationship(state), load: fetchCustomerRelationship },
  ];
}

const getFailed = (state: unknown) =>
  getRequired(state).filter(({ resource }) => isError(resource) && !isValid(resource));

type Readiness = 'loading' | 'failed' | 'ready';

function getReadiness(state: unknown): Readiness {
  const resources = getRequired(state).map(({ resource }) => resource);
  if (resources.some(isBusy)) return 'loading';
  if (resources.every(isValid)) return 'ready';
  return getFailed(state).length > 0 ? 'failed' : 'loading';
}

const areSettingsReady = (state: unknown) =>
  Object.values(getSettingsResources(state)).every(isValid);

const retryFailed = (dispatch: AppDispatch, getState: () => object) => {
  for (const { load } of getFailed(getState())) dispatch(load());
};

/** Milliseconds for which the dashboard waits for its banner. */
const LONGEST_BANNER = 3000;

/**
 * Loads the banner where the backend's order shows one; the dashboard waits for its first load. One
 * that comes too late would push down what the member reads, and shows when they come back.
 */
function useBanner({ bannerData, loyaltyExtensionSettings }: DashboardData) {
  // A bare name shows a banner that is there, but is no reason to load one.
  const order = loyaltyExtensionSettings.loyalty_component_order;
  const isWanted =
    Array.isArray(order) &&
    order.some((entry) => typeof entry === 'object' && entry.name === 'appBanner');
  useLoadWhenDue(
    (state) => getBannerByKey(state, BANNER_KEY),
    () => fetchBannerData(BANNER_KEY),
    isWanted,
  );
  const hasEnded = !isWanted || isValid(bannerData) || isError(bannerData);
  const [isLate, setLate] = useState(false);
  useWhileInFront(
    (isVisit) => {
      if (hasEnded) {
        if (isVisit) setLate(false);
        return;
      }
      const timer = setTimeout(() => setLate(true), LONGEST_BANNER);
      return () => clearTimeout(timer);
    },
    [hasEnded],
  );
  return { isReady: hasEnded || isLate, bannerData: isLate ? undefined : bannerData };
}

/** Everything that the dashboard's entries draw from. */
export function useDashboard(route: Route) {
  const dispatch = useAppDispatch();
  const params = getRouteParams({ route });
  const stored = useSelector(getDashboardData, shallowEqual);
  const given: DashboardData = useMemo(() => ({ ...stored, ...params }), [stored, params]);
  const [layout] = useState(() => getDashboardLayout(params.shortcut));
  const { isReady: isBannerReady, bannerData } = useBanner(given);
  const data = useMemo(() => ({ ...given, bannerData }), [given, bannerData]);
  useLoadWhenDue(getCustomerRelationship, () => fetchCustomerRelationship());

  // Read once for each mounted dashboard: it doesn't change under the member's hands, and stays in
  // view whatever is loaded again.
  const [switches, setSwitches] = useState<DashboardSwitches>();
  const current = useMemo(() => switches ?? getDashboardSwitches(data), [switches, data]);
  const readiness = useSelector((state) => (switches ? 'ready' : getReadiness(state)));
  if (!switches && readiness === 'ready' && isBannerReady) setSwitches(current);

  // The rewards come together with the banner, not after it.
  useLoadWhenDue(
    getBounties,
    fetchBounties,
    useSelector(areSettingsReady) && showsRewardList(current),
  );

  return {
    data,
    layout,
    switches,
    actions: useDashboardActions(layout),
    coupon: useCouponCode(data.clientId),
    hasFailed: readiness === 'failed',
    retry: () => afterInteractions(() => dispatch(retryFailed)),
  };
}

export type Dashboard = ReturnType<typeof useDashboard>;

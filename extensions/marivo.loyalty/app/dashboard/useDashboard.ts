import { useMemo, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import {
  fetchAppSettings,
  fetchExtensionSettings,
} from '~/extensions/marivo.auth/app/services/loads';
import { getSettingsResources } from '~/extensions/marivo.auth/app/state/selectors';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { fetchBannerData } from '~/extensions/marivo.pelnova/app/state/actions';
import { getBannerByKey } from '~/extensions/marivo.pelnova/app/state/selectors';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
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
function useRequiredResources() {
  const dispatch = useAppDispatch();
  const settings = useSelector(getSettingsResources, shallowEqual);
  const relationship = useSelector(getCustomerRelationship);
  const resources = [
    { resource: settings.appSettings, load: fetchAppSettings },
    { resource: settings.extensionSettings, load: fetchExtensionSettings },
    { resource: relationship, load: fetchCustomerRelationship },
  ];
  const failed = resources.filter(({ resource }) => isError(resource) && !isValid(resource));
  const isLoading = resources.some(({ resource }) => isBusy(resource));
  useLoadWhenDue(getCustomerRelationship, () => fetchCustomerRelationship());

  return {
    areSettingsReady: isValid(settings.appSettings) && isValid(settings.extensionSettings),
    isReady: !isLoading && resources.every(({ resource }) => isValid(resource)),
    hasFailed: !isLoading && failed.length > 0,
    retry: () =>
      afterInteractions(() => {
        for (const { load } of failed) dispatch(load());
      }),
  };
}

/** Loads the banner where the backend's order shows one; the dashboard waits for its first load. */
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
  return !isWanted || isValid(bannerData) || isError(bannerData);
}

/** Everything that the dashboard's entries draw from. */
export function useDashboard(route: Route) {
  const params = getRouteParams({ route });
  const stored = useSelector(getDashboardData, shallowEqual);
  const data: DashboardData = useMemo(() => ({ ...stored, ...params }), [stored, params]);
  const [layout] = useState(() => getDashboardLayout(params.shortcut));
  const required = useRequiredResources();
  const isBannerReady = useBanner(data);

  // Read once for each mounted dashboard: it doesn't change under the member's hands, and stays in
  // view whatever is loaded again.
  const [switches, setSwitches] = useState<DashboardSwitches>();
  const current = useMemo(() => switches ?? getDashboardSwitches(data), [switches, data]);
  if (!switches && required.isReady && isBannerReady) setSwitches(current);

  // The rewards come together with the banner, not after it.
  useLoadWhenDue(getBounties, fetchBounties, required.areSettingsReady && showsRewardList(current));

  return {
    data,
    layout,
    switches,
    actions: useDashboardActions(layout),
    coupon: useCouponCode(data.clientId),
    hasFailed: required.hasFailed,
    retry: required.retry,
  };
}

export type Dashboard = ReturnType<typeof useDashboard>;

import { useEffect, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import {
  fetchAppSettings,
  fetchExtensionSettings,
} from '~/extensions/marivo.auth/app/services/loads';
import { getSettingsResources } from '~/extensions/marivo.auth/app/state/selectors';
import { fetchBannerData } from '~/extensions/marivo.pelnova/app/state/actions';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { isBusy, isError, isInitialized, isValid } from '~/platform/resource-store';
import { fetchCustomerRelationship } from '../state/actions';
import { getCustomerRelationship } from '../state/selectors';
import { BANNER_KEY, type DashboardData, getDashboardData } from './dashboardData';
import { type DashboardSwitches, getDashboardLayout, getDashboardSwitches } from './settings';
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each mounted dashboard
  useEffect(() => {
    if (isInitialized(relationship) && !isError(relationship)) return;
    afterInteractions(() => dispatch(fetchCustomerRelationship()));
  }, []);

  return {
    isReady: resources.every(({ resource }) => isValid(resource)),
    isReloading: resources.some(({ resource }) => isBusy(resource)),
    hasFailed: failed.length > 0 && !resources.some(({ resource }) => isBusy(resource)),
    retry: () =>
      afterInteractions(() => {
        for (const { load } of failed) dispatch(load());
      }),
  };
}

/** Loads the banner where the backend's order shows one; the dashboard waits for it. */
function useBanner({ bannerData, loyaltyExtensionSettings }: DashboardData) {
  const dispatch = useAppDispatch();
  // A bare name shows a banner that is there, but is no reason to load one.
  const order = loyaltyExtensionSettings.loyalty_component_order;
  const isWanted =
    Array.isArray(order) &&
    order.some((entry) => typeof entry === 'object' && entry.name === 'appBanner');

  // biome-ignore lint/correctness/useExhaustiveDependencies: one load, also when it fails
  useEffect(() => {
    if (!isWanted || isInitialized(bannerData)) return;
    afterInteractions(() => dispatch(fetchBannerData(BANNER_KEY)));
  }, [isWanted]);

  return {
    isReady: !isWanted || isValid(bannerData) || isError(bannerData),
    isReloading: isWanted && isBusy(bannerData),
  };
}

/** Everything that the dashboard's entries draw from. */
export function useDashboard(route: Route) {
  const params = getRouteParams({ route });
  const stored = useSelector(getDashboardData, shallowEqual);
  const data: DashboardData = { ...stored, ...params };
  const [layout] = useState(() => getDashboardLayout(params.shortcut));
  const required = useRequiredResources();
  const banner = useBanner(data);

  // Read once for each mounted dashboard: it doesn't change under the member's hands.
  const [switches, setSwitches] = useState<DashboardSwitches>();
  if (!switches && required.isReady && !required.isReloading)
    setSwitches(getDashboardSwitches(data));

  return {
    data,
    layout,
    switches,
    actions: useDashboardActions(data, layout, switches),
    coupon: useCouponCode(data.clientId),
    isReady: required.isReady && banner.isReady && switches !== undefined,
    isReloading: required.isReloading || banner.isReloading,
    hasFailed: required.hasFailed,
    retry: required.retry,
  };
}

export type Dashboard = ReturnType<typeof useDashboard>;

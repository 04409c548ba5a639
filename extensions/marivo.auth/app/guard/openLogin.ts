import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import { DRAWER, ROOT_STACK, TAB_BAR } from '~/extensions/trellik.navigation/app/const';
import {
  isStackOpen,
  NavigationStacks,
} from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import {
  findRoute,
  focusRoute,
  getCurrentRoute,
  goBack,
  navigateTo,
  navigationRef,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { getStore } from '~/extensions/trellik.state/app/store';
import { ext } from '../const';
import { handleUserAuthenticatedFlow } from './handleUserAuthenticatedFlow';

/**
 * How guests get on who don't log in. Tabs are in reach by themselves, a drawer through its button
 * in the header; elsewhere the way back leads past the screen that needs the login, which would
 * ask again.
 */
function getWayOut(): { needsHeader?: boolean; onBack?: () => void } {
  const { allScreensProtected } = getExtensionSettings(getStore()!.getState(), ext());
  const layout = findRoute(ROOT_STACK)?.state?.routes[0]?.name;
  if (allScreensProtected === true || layout === TAB_BAR) return {};
  if (layout === DRAWER) return { needsHeader: true };
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return {};
  const asking = getCurrentRoute();
  const onBack = () => {
    if (asking) focusRoute(asking.key);
    goBack();
  };
  return { needsHeader: true, onBack };
}

/** Opens the login over the screen that needs it, which comes back afterwards. */
export function openLogin(loginScreen: string, previousRoute?: Route) {
  const params = {
    onLoginSuccess: () => handleUserAuthenticatedFlow(),
    onCancel: () => {
      NavigationStacks.closeStack(ext());
      if (previousRoute) navigateTo(previousRoute.name, { ...previousRoute.params });
    },
    canGoBack: false,
    ...getWayOut(),
  };
  NavigationStacks.openStack(ext(), params, loginScreen);
}

/** Also while the account still has to be completed or confirmed. */
export const isLoginOpen = () => isStackOpen(ext());

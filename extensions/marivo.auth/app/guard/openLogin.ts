import {
  isStackOpen,
  NavigationStacks,
} from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { ext } from '../const';
import { handleUserAuthenticatedFlow } from './handleUserAuthenticatedFlow';

/** Opens the login over the screen that needs it, which comes back afterwards. */
export function openLogin(loginScreen: string, previousRoute?: Route) {
  const params = {
    onLoginSuccess: () => handleUserAuthenticatedFlow(),
    onCancel: () => {
      NavigationStacks.closeStack(ext());
      if (previousRoute) navigateTo(previousRoute.name, { ...previousRoute.params });
    },
    canGoBack: false,
  };
  NavigationStacks.openStack(ext(), params, loginScreen);
}

/** Also while the account still has to be completed or confirmed. */
export const isLoginOpen = () => isStackOpen(ext());

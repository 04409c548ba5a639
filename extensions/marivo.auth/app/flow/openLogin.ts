import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { getStore } from '~/extensions/trellik.state/app/store';
import { ext } from '../const';
import { getLoginScreenForApp } from '../services/loginScreens';
import { handleUserAuthenticatedFlow } from './handleUserAuthenticatedFlow';

/** Leads a guest to the login. It ends where it began, unless `onCancel` leads on. */
export function openLogin({ canGoBack = true, onCancel = () => {} } = {}) {
  const params = {
    canGoBack,
    onLoginSuccess: () => handleUserAuthenticatedFlow(),
    onCancel: () => {
      NavigationStacks.closeStack(ext());
      onCancel();
    },
  };
  NavigationStacks.openStack(ext(), params, getLoginScreenForApp(getStore()!.getState()));
}

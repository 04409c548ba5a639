import type { Action } from 'redux';
import type { DeepLinkPayload } from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import { openInModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { getNavInitialized } from '~/extensions/trellik.navigation/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import type { ExtensionRoot } from '~/platform/app-builder';
import { sameContent } from '~/platform/resource-store';
import { ext } from '../const';
import { pointsAccount, type UserStatusItem } from '../services/pointsAccount';
import { isAuthenticated } from '../state/selectors';
import { hideShortcuts } from './hideShortcuts';
import { loadWhatIsMissing } from './repeatFailedLoads';

/** What the optional extension offers for links that reach the app. */
interface DynamicLinks extends ExtensionRoot {
  getReceivedDynamicLink?(state: unknown): string;
  parseDynamicLinkPayload(link: string): DeepLinkPayload | null;
  resetDynamicLink(): Action;
}

interface Store {
  dispatch: AppDispatch;
  getState(): object;
}

/** A login link waits in the state until there is a navigator that can open it. */
function handleMagicLinkLogin({ dispatch, getState }: Store) {
  if (isAuthenticated(getState()) || !getNavInitialized(getState())) return;
  const firebase = getExtension('marivo.firebase') as DynamicLinks | undefined;
  if (!firebase?.getReceivedDynamicLink) return;
  const payload = firebase.parseDynamicLinkPayload(firebase.getReceivedDynamicLink(getState()));
  if (!payload?.token) return;
  dispatch(firebase.resetDynamicLink());
  openInModal(ext('MagicLinkModal'), payload);
}

/**
 * Runs after every change of the store: opens login links and the menu of a new status, and loads
 * settings and member in a new language.
 */
export function createStoreWatcher(store: Store) {
  let lastStatus: UserStatusItem[] | undefined;
  let lastLocale = getSelectedLocale(store.getState());
  return () => {
    const locale = getSelectedLocale(store.getState());
    if (locale !== lastLocale) {
      lastLocale = locale;
      // Not at once: what is held becomes due after this change.
      setTimeout(() => store.dispatch(loadWhatIsMissing));
    }
    handleMagicLinkLogin(store);
    const status = pointsAccount.getUserStatus(store.getState());
    if (status.length === 0 || status === lastStatus || sameContent(status, lastStatus)) return;
    lastStatus = status;
    store.dispatch(hideShortcuts());
  };
}

import type { AppStateStatus } from 'react-native';
import type { Store } from 'redux';
import { AppState } from '~/platform/device/system';
import { checkExpiration } from '~/platform/resource-store';
import { ACTIVE_APP_STATE } from '../const';

/** Marks outdated data, now and whenever the app comes to the front. Returns what ends it. */
export function watchAppState(store: Store): () => void {
  let lastState: AppStateStatus = ACTIVE_APP_STATE;
  const subscription = AppState.addEventListener('change', (state) => {
    if (lastState !== ACTIVE_APP_STATE && state === ACTIVE_APP_STATE) {
      store.dispatch(checkExpiration());
    }
    lastState = state;
  });
  store.dispatch(checkExpiration());
  return () => subscription.remove();
}

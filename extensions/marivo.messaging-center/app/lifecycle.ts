/*
 * Ties the messaging extension to the start and end of the app. Mounting sets up listeners and
 * resources in two steps, the launch then asks for the push permission, and unmounting takes the
 * listeners down again. The steps share the list of subscriptions and the name of a tracing
 * transaction, which opens in appWillMount and closes in appDidFinishLaunching.
 */
import { API_ENDPOINT } from '~/config/servers';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { registerGlobalModalComponents } from '~/extensions/marivo.pelnova/app/services/globalModals';
import {
  finishSpan,
  finishTransaction,
  startSpan,
  startTransaction,
} from '~/extensions/marivo.pelnova/app/services/tracing';
import { getNavInitialized } from '~/extensions/trellik.navigation/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { untilState } from '~/extensions/trellik.state/app/untilState';
import type { App } from '~/platform/app-builder';
import { AppState } from '~/platform/device/system';
import type { Sent } from '~/platform/http';
import { registerResource } from '~/platform/resource-store';
import { PushNotificationDialog } from './components/PushNotificationDialog';
import { ext } from './const';
import { requestPushPermission } from './services/requestPushPermission';
import {
  MESSAGES_ALL_READ_SCHEMA,
  MESSAGES_SCHEMA,
  showPushNotification,
  userNotified,
} from './state/actions';
import { getLastNotification } from './state/selectors';
import type { InboxMessage } from './state/types';

/**
 * The tracing calls find each other by this name, so all of them have to use the constant.
 */
const TRANSACTION = `mounting ${ext()}`;

/**
 * Holds functions that undo a listener; whoever adds a listener here has to push its counterpart.
 */
const subscriptions: (() => void)[] = [];
const headers = { 'Content-Type': 'application/json' };

export function appWillMount(app: App) {
  startTransaction(TRANSACTION, app);
  const listener = AppState.addEventListener('change', (state) => {
    // Coming to the foreground drops a notification that is still waiting. The store is looked up
    // at that moment and may not exist yet.
    if (state === 'active') app.getStore()?.dispatch(userNotified());
  });
  subscriptions.push(() => listener.remove());
  registerGlobalModalComponents({ PushNotificationDialog });
}

export function appDidMount(app: App) {
  startSpan(TRANSACTION, 'appDidMount', {}, 'calling appDidMount()');
  // Unlike the listener above, this step can't do without a store.
  const { dispatch, getState, subscribe } = app.getStore()!;
  subscriptions.push(
    subscribe(() => {
      // Runs after every change of the store, so it has to return quickly when nothing waits.
      const notification = getLastNotification(getState());
      if (!notification) return;
      // Emptied first, so that each push shows once.
      dispatch(userNotified());
      // Both dispatches call this listener again from within. As the notification is gone by then,
      // the inner calls return at once and don't loop.
      dispatch(showPushNotification(notification));
    }),
  );
  registerResource({
    schema: MESSAGES_SCHEMA,
    resourceType: 'JSON',
    request: { endpoint: `${API_ENDPOINT}/messaging/`, headers },
    // Entries without a message are left out, since the inbox rows read its fields without a
    // check.
    accept: (entry: Sent<InboxMessage>) => (entry.message ? entry : undefined),
  });
  registerResource({
    schema: MESSAGES_ALL_READ_SCHEMA,
    resourceType: 'JSON',
    request: { endpoint: `${API_ENDPOINT}/messaging/mark-all-read/`, method: 'PUT', headers },
  });
  finishSpan(TRANSACTION, 'appDidMount');
}

export async function appDidFinishLaunching(app: App) {
  const { dispatch, getState } = app.getStore()!;
  finishTransaction(TRANSACTION);
  // Before that the question would lie over a start that is still loading.
  await untilState(getNavInitialized);
  // Checked after the wait, so that a login restored during the start counts. Guests aren't asked.
  if (isAuthenticated(getState())) (dispatch as AppDispatch)(requestPushPermission());
}

export function appWillUnmount() {
  // splice empties the list while handing it over, so a second unmount undoes nothing twice and a
  // new mount starts with an empty list.
  for (const unsubscribe of subscriptions.splice(0)) unsubscribe();
}

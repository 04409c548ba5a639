/*
 * Shows an alert for a push that arrives while the app is open and online, and passes the action
 * on in any case. A push without a deep link counts as a mere message, so the inbox is loaded
 * again for it. The alert has a button to open the push only if there is a target. A tap on it
 * reports the event, then opens the target at once for a guest who may look around, or else leaves
 * the record to openAfterLogin.
 */
import type { Middleware } from 'redux';
import { handleModalScreens } from '~/extensions/marivo.auth/app/guard/handleModalScreens';
import { isLoginOpen } from '~/extensions/marivo.auth/app/guard/openLogin';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { getDeepLinkAction } from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';
import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { priorities, setPriority } from '~/platform/app-builder';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import {
  fetchMessages,
  openAfterLogin,
  SHOW_PUSH_NOTIFICATION,
  type showPushNotification,
} from '../state/actions';
import type { PushRecord } from '../state/types';
import { logMessageEvent } from './logMessageEvent';
import { getTarget, openTarget } from './openTarget';

/**
 * Looks for the keys and not their values, so a push with an empty title still gets its alert,
 * with the default wording.
 */
const hasText = (record: PushRecord) => 'title' in record || 'body' in record;

/**
 * Whether a guest may look around: what asks for a login does so by itself. Opens the screen that
 * keeps them out, such as the one for maintenance.
 */
const admitGuest = (state: unknown) =>
  !isAuthenticated(state) &&
  getIsInternetAvailable(state) === true &&
  !isLoginOpen() &&
  handleModalScreens();

function showAlert(record: PushRecord, open?: () => void) {
  const confirm = {
    text: I18n.t(ext('alertConfirmButtonText')),
    // The report is not awaited, so a slow backend doesn't hold up the opening.
    onPress: () => {
      logMessageEvent(record, 'show_message_clicked');
      open?.();
    },
  };
  Alert.alert(
    record.title || I18n.t(ext('defaultAlertTitle')),
    record.body || I18n.t(ext('defaultAlertMessage')),
    [...(open ? [confirm] : []), { text: I18n.t(ext('alertDismissButtonText')) }],
  );
}

/** Shows a push that arrives while the app is in front, with the way to what it is about. */
export const showNotification: Middleware = setPriority(
  ({ dispatch, getState }) =>
    (next) =>
    (action) => {
      const { type, payload } = action as Partial<ReturnType<typeof showPushNotification>>;
      const state = getState();
      const record = type === SHOW_PUSH_NOTIFICATION && payload?.notification;
      if (!record || !getIsInternetAvailable(state)) return next(action);
      // Not the same as having no target, since the inbox can still stand in for the missing link.
      const isMessageOnly = Object.keys(getDeepLinkAction(record)).length === 0;
      if (isMessageOnly) (dispatch as AppDispatch)(fetchMessages());
      const hasTarget = getTarget(record, state) !== undefined;
      const open = () => {
        // The state is read anew because the login may have changed while the alert was open.
        // admitGuest is false for a logged-in member too, so their push also goes through
        // openAfterLogin.
        if (admitGuest(getState())) openTarget(record, getState());
        else dispatch(openAfterLogin(record));
      };
      // Any text brings an alert. Without text, a push with a deep link stays silent, and a mere
      // message gets the default wording if there is an inbox to open.
      if (hasText(record) || (isMessageOnly && hasTarget)) {
        showAlert(record, hasTarget ? open : undefined);
      }
      return next(action);
    },
  priorities.FIRST,
);

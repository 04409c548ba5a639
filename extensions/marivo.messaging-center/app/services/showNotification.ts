import type { Middleware } from 'redux';
import { isLoginOpen } from '~/extensions/marivo.auth/app/guard/openLogin';
import { getDeepLinkAction } from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';
import { resolveDeepLinkNavigation } from '~/extensions/marivo.pelnova/app/services/links/resolveDeepLinkNavigation';
import { hasScreen } from '~/extensions/marivo.pelnova/app/services/navigation/screens';
import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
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

const INBOX = ext('MessageList');

const hasText = (record: PushRecord) => 'title' in record || 'body' in record;
const openInbox = () => NavigationStacks.openStack(NAV_APP_SCREENS_STACK, {}, INBOX);

function showAlert(record: PushRecord, open?: () => void) {
  const confirm = {
    text: I18n.t(ext('alertConfirmButtonText')),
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
      const target = getDeepLinkAction(record);
      // The end of the login would close what had opened before.
      const unlessLogin = (open: () => void) => () =>
        isLoginOpen() ? void dispatch(openAfterLogin(record)) : open();
      if (Object.keys(target).length > 0) {
        const open = unlessLogin(() => resolveDeepLinkNavigation(target));
        if (hasText(record)) showAlert(record, open);
      } else {
        (dispatch as AppDispatch)(fetchMessages());
        const hasInbox = hasScreen(state, INBOX);
        if (hasInbox || hasText(record)) {
          showAlert(record, hasInbox ? unlessLogin(openInbox) : undefined);
        }
      }
      return next(action);
    },
  priorities.FIRST,
);

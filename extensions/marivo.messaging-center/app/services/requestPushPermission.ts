/*
 * Decides how a member is asked for pushes and hands the rest to the middleware by a
 * REQUEST_PUSH_PERMISSION action. requestPushPermission waits for the settings, reads from the
 * device when a dialog last came and whether the member has refused for good, and may then show
 * the app's own dialog. The activate button of that dialog calls the same function with manual
 * set, and this second run lets the system ask. requestPushPermissionManually does without the
 * dialog and points to the system's settings after a refusal.
 */
import dayjs from 'dayjs';
import { getPelnaSettings, hasPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { modalQueueAdd } from '~/extensions/marivo.pelnova/app/state/actions';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { untilState } from '~/extensions/trellik.state/app/untilState';
import { openSettings } from '~/platform/device/links';
import { getChannels } from '~/platform/device/notifications';
import { hasPermission } from '~/platform/device/push';
import AsyncStorage from '~/platform/device/storage';
import { os } from '~/platform/device/system';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { REQUEST_PUSH_PERMISSION, setIsPushPermissionDialogVisible } from '../state/actions';
import { isAndroid13 } from './requestLegacyPushPermssionAndroid';

const NEVER_KEY = 'do_not_ask_again_for_push_permission';
const TIMESTAMP_KEY = 'last_push_dialog_timestamp';
/** A client's extension with a dialog of its own. */
const CLIENT_DIALOG = 'marivo.wendrik';

/**
 * When postponed, the phone is registered without the system's question.
 */
const request = (isPostponed: boolean) => ({
  type: REQUEST_PUSH_PERMISSION,
  payload: { isPostponed },
});

/**
 * Callers don't wait for the writing, and a failure is only logged.
 */
function store(...entries: [string, string][]) {
  AsyncStorage.multiSet(entries).catch((error) =>
    console.warn('The choice about pushes could not be stored', error),
  );
}
const storeTimestamp = () => store([TIMESTAMP_KEY, new Date().toISOString()]);

interface Period {
  ask_again_after_value?: number;
  ask_again_after_unit?: string;
}

/**
 * Counts whole units since the last dialog, which must exceed the value: with 7 days, a difference
 * of 7 is not due and 8 is. Without a timestamp or a value nothing is ever due again.
 */
function isAskAgainDue(period: Period = {}, never: string | null, timestamp: string | null) {
  const { ask_again_after_value: value, ask_again_after_unit: unit = 'days' } = period;
  if (!timestamp || value === undefined || value === null || never === '1') return false;
  return dayjs().diff(timestamp, unit as dayjs.ManipulateType) > value;
}

const createDialog = (dispatch: AppDispatch) => {
  const hide = () => dispatch(setIsPushPermissionDialogVisible(false));
  return modalQueueAdd({
    componentName: 'PushNotificationDialog',
    modalProps: { shouldShowNavBar: false },
    componentProps: {
      // The run with manual set hides the dialog itself, so there is no call of hide here.
      onActivateClicked: () => {
        storeTimestamp();
        dispatch(requestPushPermission(true));
      },
      onDoNotAskAgainClicked: () => {
        // The timestamp is needed beside the flag. Without one the next call would count as the
        // first time, and that case never looks at the flag.
        store([NEVER_KEY, '1'], [TIMESTAMP_KEY, new Date().toISOString()]);
        hide();
      },
      onNotNowClicked: () => {
        storeTimestamp();
        hide();
      },
    },
  });
};

function showDialog(dispatch: AppDispatch) {
  if (!hasExtension(CLIENT_DIALOG)) {
    dispatch(createDialog(dispatch));
    return;
  }
  // Here the time is stored on showing, whereas the dialog above stores it when a button is
  // pressed.
  storeTimestamp();
  dispatch(setIsPushPermissionDialogVisible(true));
}

/**
 * Asks a logged-in member for pushes: through the system at once, or first through the app's own
 * dialog, which the member can postpone or refuse for good.
 */
export const requestPushPermission =
  (manual = false) =>
  async (dispatch: AppDispatch, getState: () => object) => {
    // They say whether the app's own dialog comes first; the phone's question can't be taken back.
    await untilState(hasPelnaSettings);
    const settings = getPelnaSettings(getState(), 'firebase') ?? {};
    const hasOwnDialog =
      settings.enable_custom_permission_dialogue === true || hasExtension(CLIENT_DIALOG);
    const isOldAndroid = os() !== 'ios' && !isAndroid13();

    const [never, timestamp] = await Promise.all([
      AsyncStorage.getItem(NEVER_KEY),
      AsyncStorage.getItem(TIMESTAMP_KEY),
    ]);
    // An older Android gets no dialog the first time, but its waiting period starts now. The
    // timestamp read above stays null, so this run is not due.
    if (isOldAndroid && !timestamp) storeTimestamp();
    const permission = await hasPermission();

    const isFirstTime = !timestamp && !isOldAndroid;
    const isDue = isFirstTime || isAskAgainDue(settings.push_permission, never, timestamp);
    // Anything but a clear yes lets the dialog come, while the way to the settings below needs a
    // clear no.
    if (hasOwnDialog && !manual && permission !== true && isDue) showDialog(dispatch);
    if (hasOwnDialog && manual) {
      dispatch(setIsPushPermissionDialogVisible(false));
      // A first channel brings the system's own question, so the settings can wait.
      const canOpenSettings = !isAndroid13() || (await getChannels()).length > 0;
      if (permission === false && canOpenSettings) openSettings();
    }
    // With a dialog of its own the app postpones the system's question until the activate button,
    // even when no dialog was due this time. Without one, the system may ask at once.
    return dispatch(request(hasOwnDialog && !manual));
  };

/** Behind the push buttons and switches: a refused permission can only be given in the settings. */
export const requestPushPermissionManually =
  (onCancel: () => void = () => undefined) =>
  async (dispatch: AppDispatch) => {
    const permission = await hasPermission();
    if (permission !== false) {
      // With the permission already given, the phone is only registered. If the answer is still
      // open, the system asks first.
      dispatch(request(permission === true));
      return;
    }
    // It can't be dismissed past its buttons, so the caller learns of a cancel through onCancel.
    Alert.alert(
      I18n.t(ext('manualPushAlertTitle')),
      I18n.t(ext('manualPushAlertMessage')),
      [
        { text: I18n.t(ext('manualPushAlertCancleText')), onPress: onCancel },
        { text: I18n.t(ext('manualPushAlertSettingsText')), onPress: () => openSettings() },
      ],
      { cancelable: false },
    );
  };

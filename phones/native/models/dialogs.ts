// @ts-nocheck
// What the system asks in the app's name: alerts, sheets and dates; and its toasts.
import { setNativeTimeout } from '../engine';

const MONTH = 30.4 * 86_400_000;

export function createDialogModels(phone) {
  const { device, os } = phone;
  const isAndroid = os === 'android';

  /** Android's dialogs for a date and a time: `device.date` is what the member chooses, null closes them. */
  const pickDate = (action) => () =>
    device.date
      ? { action, timestamp: device.date.getTime(), utcOffset: 60 }
      : { action: 'dismissedAction' };

  /** One page a month: who looks for another decade needs the list of years at once. */
  const openCalendar = (options) => {
    const pages = Math.abs(device.date - options.value) / MONTH;
    if (device.date && pages > 120 && !options.startOnYearSelection)
      phone.report('dialog', `The calendar opens ${Math.round(pages)} pages from the date`);
    return pickDate('dateSetAction')();
  };

  const showAlert = (alert) => {
    // Behind the app iPhones have no scene for the alert's window, which is never seen, and an action
    // sheet has nothing to stand on (RCTAlertController.mm, RCTActionSheetManager.mm).
    if (phone.appState === 'background') return;
    phone.alert = {
      ...alert,
      // On iPhones the open one stays below.
      below: isAndroid ? undefined : phone.alert,
      press: (text) => alert.buttons.find((button) => button.text === text).press(),
    };
  };

  return {
    turbo: {
      ...(isAndroid
        ? {
            ToastAndroid: {
              getConstants: () => ({ SHORT: 0, LONG: 1, TOP: 49, BOTTOM: 81, CENTER: 17 }),
              show: (text) => void phone.toasts.push(text),
            },
            DialogManagerAndroid: {
              getConstants: () => ({
                buttonClicked: 'buttonClicked',
                dismissed: 'dismissed',
                buttonPositive: -1,
                buttonNegative: -2,
                buttonNeutral: -3,
              }),
              showAlert(options, onError, onAction) {
                if (!phone.hasActivity)
                  return onError('Tried to show an alert while not attached to an Activity');
                // What is asked for while the app is behind waits where nobody looks again.
                if (phone.appState !== 'active') return;
                phone.alert?.dismiss();
                const buttons = [
                  ['buttonNeutral', -3],
                  ['buttonNegative', -2],
                  ['buttonPositive', -1],
                ];
                const dismiss = () => setNativeTimeout(() => onAction('dismissed'));
                showAlert({
                  title: options.title,
                  message: options.message,
                  dismiss,
                  goBack() {
                    if (!options.cancelable) return;
                    phone.alert = undefined;
                    dismiss();
                  },
                  buttons: buttons
                    .filter(([key]) => options[key])
                    .map(([key, code]) => ({
                      text: options[key],
                      press: () => onAction('buttonClicked', code),
                    })),
                });
              },
            },
          }
        : {
            AlertManager: {
              alertWithArgs: ({ title, message, buttons }, onAction) =>
                showAlert({
                  title,
                  message,
                  buttons: (buttons?.length ? buttons : [{ 0: 'OK' }])
                    .map((button) => Object.entries(button)[0])
                    .map(([key, text]) => ({ text, press: () => onAction(Number(key), '') })),
                }),
            },
            ActionSheetManager: {
              // An alert with more choices.
              showActionSheetWithOptions: ({ title, message, options }, onSelect) =>
                showAlert({
                  title,
                  message,
                  buttons: options.map((text, at) => ({ text, press: () => onSelect(at) })),
                }),
            },
          }),
      RNCDatePicker: { open: openCalendar, dismiss: () => false },
      RNCTimePicker: { open: pickDate('timeSetAction'), dismiss: () => false },
    },
    expo: {},
  };
}

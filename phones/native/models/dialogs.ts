// What the system asks in the app's name: alerts, sheets and dates; and its toasts.
import type { Alert, Models, Phone } from '../../types';
import { setNativeTimeout } from '../engine';

const MONTH = 30.4 * 86_400_000;

/** Of Android's buttons, by their names in the options: React Native's `DialogModule.kt`. */
const CODES = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 };
type ButtonName = keyof typeof CODES;
const BUTTONS: ButtonName[] = ['buttonNeutral', 'buttonNegative', 'buttonPositive'];

interface AndroidAlert extends Partial<Record<ButtonName, string>> {
  title?: string;
  message?: string;
  cancelable?: boolean;
}
interface AppleAlert {
  title?: string;
  message?: string;
  /** The text of each button, by its number. */
  buttons?: Record<string, string>[];
}
interface ActionSheet {
  title?: string;
  message?: string;
  options: string[];
}
interface Calendar {
  value: number;
  startOnYearSelection?: boolean;
}

export function createDialogModels(phone: Phone): Models {
  const { device, os } = phone;
  const isAndroid = os === 'android';

  /** Android's dialogs for a date and a time: `device.date` is what the member chooses, null closes them. */
  const pickDate = (action: string) => () =>
    device.date
      ? { action, timestamp: device.date.getTime(), utcOffset: 60 }
      : { action: 'dismissedAction' };

  /** One page a month: who looks for another decade needs the list of years at once. */
  const openCalendar = (options: Calendar) => {
    const pages = device.date ? Math.abs(device.date.getTime() - options.value) / MONTH : 0;
    if (pages > 120 && !options.startOnYearSelection)
      phone.report('dialog', `The calendar opens ${Math.round(pages)} pages from the date`);
    return pickDate('dateSetAction')();
  };

  const showAlert = (alert: Omit<Alert, 'press' | 'below'>) => {
    // Behind the app iPhones have no scene for the alert's window, which is never seen, and an action
    // sheet has nothing to stand on (RCTAlertController.mm, RCTActionSheetManager.mm).
    if (phone.appState === 'background') return;
    phone.alert = {
      ...alert,
      // On iPhones the open one stays below.
      below: isAndroid ? undefined : phone.alert,
      press(text) {
        const button = alert.buttons.find((each) => each.text === text);
        if (!button) throw new Error(`"${alert.title}" has no button "${text}"`);
        button.press();
      },
    };
  };

  return {
    turbo: {
      ...(isAndroid
        ? {
            ToastAndroid: {
              getConstants: () => ({ SHORT: 0, LONG: 1, TOP: 49, BOTTOM: 81, CENTER: 17 }),
              show: (text: string) => void phone.toasts.push(text),
            },
            DialogManagerAndroid: {
              getConstants: () => ({
                buttonClicked: 'buttonClicked',
                dismissed: 'dismissed',
                ...CODES,
              }),
              showAlert(
                options: AndroidAlert,
                onError: (message: string) => void,
                onAction: (action: string, button?: number) => void,
              ) {
                if (!phone.hasActivity)
                  return onError('Tried to show an alert while not attached to an Activity');
                // What is asked for while the app is behind waits where nobody looks again.
                if (phone.appState !== 'active') return;
                phone.alert?.dismiss?.();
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
                  buttons: BUTTONS.flatMap((name) => {
                    const text = options[name];
                    const press = () => onAction('buttonClicked', CODES[name]);
                    return text ? [{ text, press }] : [];
                  }),
                });
              },
            },
          }
        : {
            AlertManager: {
              alertWithArgs: (
                { title, message, buttons }: AppleAlert,
                onAction: (button: number, text: string) => void,
              ) =>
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
              showActionSheetWithOptions: (
                { title, message, options }: ActionSheet,
                onSelect: (option: number) => void,
              ) =>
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
  };
}

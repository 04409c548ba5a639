// Metro looks for pairs by extension: both files end in .tsx.
import { forgetAlerts, showAlert } from '~/platform/device/alerts';
import type { AlertApi, AlertButton } from './alertTypes';
import { readAlertText } from './readAlertText';

/** Until the system shows an alert, the button below it still takes presses. */
const OPENING_MS = 500;

let latest = { text: '', time: 0 };
let isLastOpen = false;

const endLast = (button: AlertButton): AlertButton => ({
  ...button,
  onPress() {
    isLastOpen = false;
    button.onPress?.();
  },
});

export const Alert: AlertApi = {
  alert(title, message, buttons, { isLast = false, ...options } = {}) {
    if (isLastOpen) return;
    const text = `${title}\n${message}`;
    const time = performance.now();
    // A second press must not ask the same again: both answers would count.
    const isRepeated = text === latest.text && time - latest.time < OPENING_MS;
    if (isRepeated && !options.isOutcome) return;
    latest = { text, time };
    isLastOpen = isLast;
    // Android would show them once more, and leave them open while the app starts anew.
    if (isLast) forgetAlerts();
    // An empty list would leave Android's alert without any way out.
    const given = buttons?.length ? buttons : undefined;
    const shown = isLast ? given?.map(endLast) : given;
    showAlert(readAlertText(title), readAlertText(message) || undefined, shown, options);
  },
};

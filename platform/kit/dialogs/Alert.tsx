// Metro looks for pairs by extension: both files end in .tsx.
import { Alert as SystemAlert } from 'react-native';
import type { AlertApi } from './alertTypes';

/** Until the system shows an alert, the button below it still takes presses. */
const OPENING_MS = 500;

let latest = { text: '', time: 0 };
let isOver = false;

export const Alert: AlertApi = {
  alert(title, message, buttons, { isLast, ...options } = {}) {
    if (isOver) return;
    isOver = isLast === true;
    const text = `${title}\n${message}`;
    const time = Date.now();
    // A second press must not ask the same again: both answers would count.
    if (text === latest.text && time - latest.time < OPENING_MS) return;
    latest = { text, time };
    SystemAlert.alert(title ?? '', message ?? undefined, buttons, options);
  },
};

/*
 * Hands alerts straight to React Native, with a missing title as empty text.
 */
import { Alert as SystemAlert } from 'react-native';
import type { AlertApi } from './alertTypes';

export const Alert: AlertApi = {
  alert: (title, message, buttons, options) =>
    SystemAlert.alert(title ?? '', message ?? undefined, buttons, options),
};

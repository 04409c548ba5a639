// Metro looks for pairs by extension: both files end in .tsx.
import { Alert as SystemAlert } from 'react-native';
import type { AlertApi } from './alertTypes';

export const Alert: AlertApi = {
  alert: (title, message, buttons, options) =>
    SystemAlert.alert(title ?? '', message ?? undefined, buttons, options),
};

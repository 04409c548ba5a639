/*
 * Shows a message as an alert with two buttons; the first has no handler, the second calls
 * `onPress`.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { ext } from '../const';

export function displayLocalNotification(title: string, message: string, onPress: () => void) {
  Alert.alert(title, message, [
    { text: I18n.t(ext('messageReceivedAlertDismiss')) },
    { text: I18n.t(ext('messageReceivedAlertView')), onPress },
  ]);
}

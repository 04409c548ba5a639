/*
 * Shows an alert that explains what is missing and leads to the system settings when its second
 * button is pressed.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { openSettings } from '~/platform/device/permissions';
import { Alert } from '~/platform/kit';
import { ext } from '../const';

/** Offers the way to the app's page in the system settings. */
export function openDeviceSettings(title?: string, message?: string) {
  // An empty title or message falls back to the translated default too, because of the ||
  // operator.
  Alert.alert(
    title || I18n.t(ext('missingPermissionsTitle')),
    message || I18n.t(ext('missingPermissionsMessage')),
    [
      { text: I18n.t(ext('cancel')), style: 'cancel' },
      { text: I18n.t(ext('openSettings')), onPress: () => openSettings() },
    ],
    { cancelable: true },
  );
}

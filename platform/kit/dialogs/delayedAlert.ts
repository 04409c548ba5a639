import { os } from '~/platform/device/system';
import { Alert } from './Alert';

/** An alert that iOS can show although a modal is just closing. */
export function delayedAlert(...alert: Parameters<typeof Alert.alert>) {
  if (os() === 'ios') setTimeout(() => Alert.alert(...alert), 500);
  else Alert.alert(...alert);
}

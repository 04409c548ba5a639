import { os } from '~/platform/device/system';
import { Alert, showToast } from '~/platform/kit';

/** Tells the member something in passing, the way each system does it. */
export function showNotice(text: string) {
  if (os() === 'android') showToast(text);
  else Alert.alert(text);
}

// What the app hands to others: the share sheet, the clipboard, the calendar and the store's reviews.
import { Buffer } from 'node:buffer';
import type { Models, Phone, Shared } from '../../types';

/** The options of react-native-share. */
interface ShareOptions extends Shared {
  useInternalStorage?: boolean;
  showAppsToView?: boolean;
}

export function createSharingModels(phone: Phone): Models {
  const { device, disk, os } = phone;
  const isAndroid = os === 'android';

  /** react-native-share writes what is shared into a file, which stays (`ShareFile.java`). */
  function keepShared({
    url = '',
    urls = [url],
    filename,
    useInternalStorage,
    showAppsToView,
  }: ShareOptions) {
    // Android's sheet then offers apps that view files; the value of the option doesn't matter.
    if (isAndroid && url && showAppsToView !== undefined)
      phone.report('native', 'The share sheet offers apps that open nothing');
    const [, type, content] = /^data:\w+\/(\w+);base64,(.*)$/.exec(urls[0] ?? '') ?? [];
    if (!type) return;
    if (isAndroid && !useInternalStorage)
      throw new Error("Attempt to invoke virtual method 'getScheme()' on a null object reference");
    if (!filename) phone.report('native', 'What is shared has no name');
    const name = isAndroid ? `${filename}.${type}` : filename;
    disk.files.set(`${phone.shareFolder}/${name}`, Buffer.from(content, 'base64'));
  }

  /** Newer iPhones and Android show the form without a permission. */
  const mayAddEvents = () =>
    isAndroid || disk.granted.calendar || Number.parseInt(device.iosVersion, 10) >= 17;

  return {
    turbo: {
      RNShare: {
        getConstants: () => ({}),
        open(options: ShareOptions) {
          keepShared(options);
          return phone.windows.present('The share sheet', () => {
            phone.shared.push(options);
            return device.isSharing
              ? { success: true, message: 'com.android.bluetooth' }
              : { success: false, message: 'CANCELED' };
          });
        },
        isBase64File: (url: string) => /^data:/.test(url),
      },
    },
    expo: {
      ExpoClipboard: {
        setStringAsync(text: string) {
          phone.clipboard = text;
          return true;
        },
        getStringAsync: () => phone.clipboard ?? '',
      },
      ExpoCalendar: {
        requestCalendarPermissionsAsync: () => phone.permissions.request('calendar'),
        createEventInCalendarAsync: (event: Phone['events'][number]) =>
          phone.windows.present('The form of the calendar', () => {
            if (!mayAddEvents())
              throw Object.assign(
                new Error('CALENDAR permission is required to do this operation'),
                { code: 'E_MISSING_PERMISSIONS' },
              );
            phone.events.push(event);
            return isAndroid ? { action: 'done' } : { action: 'saved', id: '1' };
          }),
      },
      ExpoStoreReview: {
        isAvailableAsync: () => true,
        requestReview: () => void phone.left.push('review'),
      },
    },
  };
}

import { createChannel, getChannels } from '~/platform/device/notifications';
import { os, osVersion } from '~/platform/device/system';

const FALLBACK_CHANNEL = { id: 'fcm_fallback_notification_channel', name: 'Notifications' };

export const isAndroid13 = () => os() !== 'ios' && Number(osVersion()) >= 33;

/** From Android 13 on the system asks for the permission when an app creates its first channel. */
export async function requestLegacyPushPermssionAndroid() {
  if (!isAndroid13()) {
    throw new Error('Permission Dialog is only shown starting with Android 13');
  }
  const { length } = await getChannels();
  if (length > 0) {
    throw new Error(`there are already ${length} channels created, permission dialog is not shown`);
  }
  if (!(await createChannel(FALLBACK_CHANNEL))) {
    throw new Error('could not create notification channel');
  }
}

// What the member allows, and the system's questions about it. `device.answers` holds the answers. On
// Android a second refusal blocks the question, and of two questions at the same time neither gets an
// answer.
import type { Permission } from '../device';
import type { Permissions, Phone, System } from '../types';

/** What the native project has to declare, or Android refuses in silence and iOS ends the app. */
const DECLARED: Record<System, Partial<Record<Permission, string>>> = {
  android: {
    calendar: 'android.permission.WRITE_CALENDAR',
    camera: 'android.permission.CAMERA',
    notifications: 'android.permission.POST_NOTIFICATIONS',
    position: 'android.permission.ACCESS_FINE_LOCATION',
  },
  ios: {
    calendar: 'NSCalendarsFullAccessUsageDescription',
    camera: 'NSCameraUsageDescription',
    notifications: 'aps-environment',
    photos: 'NSPhotoLibraryUsageDescription',
    position: 'NSLocationWhenInUseUsageDescription',
    tracking: 'NSUserTrackingUsageDescription',
  },
};

const never = () => new Promise<never>(() => {});

export function createPermissions(phone: Phone): Permissions {
  const { device, os } = phone;
  const { refusals, granted } = phone.disk;
  const isAndroid = os === 'android';
  const countRefusals = (name: Permission) => refusals[name] ?? 0;

  phone.openQuestions = 0;
  /** Android's question that the member is looking at. */
  let open: { isLost: boolean } | undefined;

  async function ask(...names: Permission[]) {
    const isClosed = (name: Permission) => countRefusals(name) >= (isAndroid ? 2 : 1);
    const asked = names.filter((name) => !granted[name] && !isClosed(name));
    if (asked.length === 0) return;
    for (const name of asked) phone.demand(DECLARED[os][name] ?? name, `The question for ${name}`);
    if (isAndroid && open) {
      open.isLost = true;
      await never();
    }
    const question = { isLost: false };
    open = question;
    phone.questions.push(...asked);
    phone.openQuestions += 1;
    await phone.windows.ask();
    phone.openQuestions -= 1;
    open = undefined;
    if (question.isLost) await never();
    for (const name of asked) {
      const answer = device.answers[name] ?? 'granted';
      if (answer === 'denied') refusals[name] = countRefusals(name) + 1;
      else granted[name] = answer;
    }
  }

  const describe: Permissions['describe'] = (name) => {
    const status = granted[name] ? 'granted' : refusals[name] ? 'denied' : 'undetermined';
    const canAskAgain = !refusals[name] || (isAndroid && refusals[name] === 1);
    return { status, granted: status === 'granted', canAskAgain, expires: 'never' };
  };

  return {
    ask,
    wasRefusedOnce: (name) => !granted[name] && refusals[name] === 1,
    describe,
    async request(name) {
      await ask(name);
      return describe(name);
    },
  };
}

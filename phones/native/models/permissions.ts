// The packages that ask for permissions of any kind: react-native-permissions, and React Native's own
// for Android.
import type { Permission } from '../../device';
import type { Models, Phone } from '../../types';

/**
 * Answers both packages' questions about permissions in the phone's own kinds, several system
 * names sharing one kind. What is allowed or refused is read from `phone.disk`, and questions to
 * the member go through `phone.permissions`. After a question the answer is worked out from that
 * state, not from what the question returns. `check` speaks without asking and `readAnswer` after
 * asking, and they differ in when they say "blocked". Both call a name outside the table
 * "unavailable".
 */
const NAMES: Record<string, Permission | undefined> = {
  'android.permission.CAMERA': 'camera',
  'ios.permission.CAMERA': 'camera',
  'android.permission.ACCESS_FINE_LOCATION': 'position',
  'android.permission.ACCESS_COARSE_LOCATION': 'position',
  'ios.permission.LOCATION_WHEN_IN_USE': 'position',
  'android.permission.POST_NOTIFICATIONS': 'notifications',
  'android.permission.READ_CALENDAR': 'calendar',
  'android.permission.WRITE_CALENDAR': 'calendar',
  'ios.permission.CALENDARS': 'calendar',
  'ios.permission.PHOTO_LIBRARY': 'photos',
  'ios.permission.APP_TRACKING_TRANSPARENCY': 'tracking',
};
/**
 * The one name for which an approximate position isn't enough.
 */
const EXACT = 'android.permission.ACCESS_FINE_LOCATION';

/** The parts of react-native-permissions that its plugin puts into the iPhones' app. */
const HANDLERS: Record<Permission, string> = {
  calendar: 'handler Calendars',
  camera: 'handler Camera',
  notifications: 'handler Notifications',
  photos: 'handler PhotoLibrary',
  position: 'handler LocationWhenInUse',
  tracking: 'handler AppTrackingTransparency',
};

export function createPermissionModels(phone: Phone): Models {
  const { refusals, granted } = phone.disk;
  const { ask, wasRefusedOnce } = phone.permissions;
  const isAndroid = phone.os === 'android';

  // Only the iPhones' app needs a handler for each kind, so on Android this does nothing.
  const demandHandler = (name: Permission) => {
    if (!isAndroid) phone.demand(HANDLERS[name], `The permission for ${name}`);
  };
  // Gives undefined for a name outside the table, so callers must deal with that before they look
  // anything up by the kind.
  const findName = (permission: string) => {
    const name = NAMES[permission];
    if (name) demandHandler(name);
    return name;
  };
  // When `granted.position` is 'approximate', the coarse name counts as granted and the fine one
  // doesn't.
  const isGranted = (permission: string, name: Permission) =>
    Boolean(granted[name]) && !(permission === EXACT && granted[name] === 'approximate');
  const check = (permission: string) => {
    const name = findName(permission);
    if (!name) return 'unavailable';
    if (isGranted(permission, name)) return 'granted';
    // A refusal shows here on iPhones alone; on Android it reads "denied" until the app asks.
    return !isAndroid && refusals[name] ? 'blocked' : 'denied';
  };
  /** After the question: who may ask once more hears "denied" (`RNPermissionsModuleImpl.kt`). */
  const readAnswer = (permission: string) => {
    const name = findName(permission);
    if (!name) return 'unavailable';
    if (isGranted(permission, name)) return 'granted';
    // On Android, asking for the fine position while the approximate one is granted gives
    // "denied", and so does a first refusal. On iPhones whatever isn't granted after the question
    // is "blocked".
    return isAndroid && (granted[name] || wasRefusedOnce(name)) ? 'denied' : 'blocked';
  };
  const request = async (permission: string) => {
    const name = NAMES[permission];
    // Android 12 ignores who asks for the exact position alone.
    if (name && permission !== EXACT) await ask(name);
    // Read after the await, so it sees what the member has just chosen. For a name that wasn't
    // asked about it tells what held before.
    return readAnswer(permission);
  };
  // Looks into the table directly, so it demands no handler; a name outside the table gives false.
  const mayExplain = (permission: string) => {
    const name = NAMES[permission];
    return name !== undefined && wasRefusedOnce(name);
  };

  return {
    turbo: {
      RNPermissions: {
        check,
        request: (permission: string) => request(permission),
        checkMultiple: (list: string[]) =>
          Object.fromEntries(list.map((permission) => [permission, check(permission)])),
        async requestMultiple(list: string[]) {
          // One question for permissions of the same kind.
          const names = list.map((permission) => NAMES[permission]);
          // Reading and writing the calendar are both `calendar`, so the set asks once for the
          // two. Names outside the table are left out of the question but still get their
          // "unavailable" below.
          await ask(...new Set(names.filter((name) => name !== undefined)));
          return Object.fromEntries(list.map((permission) => [permission, readAnswer(permission)]));
        },
        checkNotifications() {
          demandHandler('notifications');
          const refused = refusals.notifications ? 'blocked' : 'denied';
          return { status: granted.notifications ? 'granted' : refused, settings: {} };
        },
        async requestNotifications() {
          demandHandler('notifications');
          await ask('notifications');
          return { status: granted.notifications ? 'granted' : 'blocked', settings: {} };
        },
        shouldShowRequestRationale: mayExplain,
        openSettings: () => void phone.left.push('settings'),
      },
      ...(isAndroid && {
        PermissionsAndroid: {
          checkPermission: (permission: string) => check(permission) === 'granted',
          async requestPermission(permission: string) {
            const answer = await request(permission);
            // React Native's own module has another word for "blocked", while "granted" and
            // "denied" are the same in both packages.
            return answer === 'blocked' ? 'never_ask_again' : answer;
          },
          shouldShowRequestPermissionRationale: mayExplain,
        },
      }),
    },
  };
}

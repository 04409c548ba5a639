// @ts-nocheck
// What the member allows, and the position. `device.answers` holds the answer to each question:
// granted or denied, for the position on Android also "approximate". There, a second refusal blocks the
// question, and of two questions at the same time neither gets an answer.

const NAMES = {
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

/** What the native project has to declare, or Android refuses in silence and iOS ends the app. */
const DECLARED = {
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
/** The parts of react-native-permissions that its plugin puts into the iPhones' app. */
const HANDLERS = {
  calendar: 'handler Calendars',
  camera: 'handler Camera',
  photos: 'handler PhotoLibrary',
  position: 'handler LocationWhenInUse',
  tracking: 'handler AppTrackingTransparency',
};

const EXACT = 'android.permission.ACCESS_FINE_LOCATION';
const NEVER = new Promise(() => {});

export function createPermissionModels(phone) {
  const { device, os } = phone;
  const { refusals, granted } = phone.disk;
  const isAndroid = os === 'android';

  phone.openQuestions = 0;
  /** Android's question that the member is looking at. */
  let open;

  /** Asks the member for all of them together, as far as the system still lets the app ask. */
  async function ask(...names) {
    const isClosed = (name) => refusals[name] >= (isAndroid ? 2 : 1);
    const asked = names.filter((name) => !granted[name] && !isClosed(name));
    if (asked.length === 0) return;
    for (const name of asked) phone.demand(DECLARED[os][name], `The question for ${name}`);
    if (isAndroid && open) {
      open.isLost = true;
      await NEVER;
    }
    const question = { isLost: false };
    open = question;
    phone.questions.push(...asked);
    phone.openQuestions += 1;
    await phone.windows.ask();
    phone.openQuestions -= 1;
    open = undefined;
    if (question.isLost) await NEVER;
    for (const name of asked) {
      const answer = device.answers[name] ?? 'granted';
      if (answer === 'denied') refusals[name] = (refusals[name] ?? 0) + 1;
      else granted[name] = answer;
    }
  }
  const wasRefusedOnce = (name) => !granted[name] && refusals[name] === 1;

  const isGranted = (permission) => {
    const answer = granted[NAMES[permission]];
    return Boolean(answer) && !(permission === EXACT && answer === 'approximate');
  };
  const findName = (permission) => {
    const name = NAMES[permission];
    if (name && !isAndroid) phone.demand(HANDLERS[name], permission);
    return name;
  };
  const check = (permission) => {
    const name = findName(permission);
    if (!name) return 'unavailable';
    if (isGranted(permission)) return 'granted';
    return !isAndroid && refusals[name] ? 'blocked' : 'denied';
  };
  const readAnswer = (permission) => {
    const name = findName(permission);
    if (!name) return 'unavailable';
    if (isGranted(permission)) return 'granted';
    return isAndroid && (granted[name] || wasRefusedOnce(name)) ? 'denied' : 'blocked';
  };
  const request = async (permission) => {
    // Android 12 ignores who asks for the exact position alone.
    if (NAMES[permission] && permission !== EXACT) await ask(NAMES[permission]);
    return readAnswer(permission);
  };
  const toExpo = (name) => {
    const status = granted[name] ? 'granted' : refusals[name] ? 'denied' : 'undetermined';
    const canAskAgain = !refusals[name] || (isAndroid && refusals[name] === 1);
    return { status, granted: status === 'granted', canAskAgain, expires: 'never' };
  };
  const askExpo = async (name) => {
    await ask(name);
    return toExpo(name);
  };
  const toNotifications = () => {
    const answer = toExpo('notifications');
    // Android 13 counts notifications as switched off until they are allowed.
    if (isAndroid)
      return {
        ...answer,
        status: answer.granted ? 'granted' : 'denied',
        android: { importance: answer.granted ? 3 : 0, interruptionFilter: 1 },
      };
    const status = { undetermined: 0, denied: 1, granted: 2 }[answer.status];
    const allows = Number(answer.granted) + 1;
    return {
      ...answer,
      ios: {
        status,
        allowsAlert: allows,
        allowsBadge: allows,
        allowsSound: allows,
        alertStyle: 1,
        allowsDisplayInNotificationCenter: allows,
      },
    };
  };

  const refuse = (message, code) => Object.assign(new Error(message), { code });
  const findPosition = () => {
    if (!granted.position)
      throw refuse('Not authorized to use location services', 'E_LOCATION_UNAUTHORIZED');
    if (!device.position)
      throw refuse(
        'Current location is unavailable. Make sure that location services are enabled',
        'E_LOCATION_UNAVAILABLE',
      );
    const coords = {
      ...device.position,
      altitude: 171,
      accuracy: 12,
      altitudeAccuracy: 3,
      heading: 0,
      speed: 0,
    };
    return { coords, timestamp: Date.now(), ...(isAndroid && { mocked: false }) };
  };

  return {
    turbo: {
      RNPermissions: {
        check,
        request: (permission) => request(permission),
        checkMultiple: (list) =>
          Object.fromEntries(list.map((permission) => [permission, check(permission)])),
        async requestMultiple(list) {
          // One question for permissions of the same kind.
          const names = new Set(list.map((permission) => NAMES[permission]).filter(Boolean));
          await ask(...names);
          return Object.fromEntries(list.map((permission) => [permission, readAnswer(permission)]));
        },
        checkNotifications: () => ({
          status: granted.notifications ? 'granted' : refusals.notifications ? 'blocked' : 'denied',
          settings: {},
        }),
        async requestNotifications() {
          await ask('notifications');
          return { status: granted.notifications ? 'granted' : 'blocked', settings: {} };
        },
        shouldShowRequestRationale: (permission) => wasRefusedOnce(NAMES[permission]),
        openSettings: () => void phone.left.push('settings'),
      },
      ...(isAndroid && {
        PermissionsAndroid: {
          checkPermission: (permission) => check(permission) === 'granted',
          async requestPermission(permission) {
            const answer = await request(permission);
            return answer === 'blocked' ? 'never_ask_again' : answer;
          },
          shouldShowRequestPermissionRationale: (permission) => wasRefusedOnce(NAMES[permission]),
        },
      }),
    },
    expo: {
      ExpoLocation: {
        hasServicesEnabledAsync: () => Boolean(device.position),
        getLastKnownPositionAsync() {
          if (granted.position && !(device.position && device.isPositionKnown)) return null;
          return findPosition();
        },
        getCurrentPositionAsync: findPosition,
      },
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: toNotifications,
        async requestPermissionsAsync() {
          await ask('notifications');
          return toNotifications();
        },
      },
      ExpoCamera: {
        constants: { isModernBarcodeScannerAvailable: true, toggleRecordingAsyncAvailable: false },
        requestCameraPermissionsAsync: () => askExpo('camera'),
        view: {
          takePicture() {
            return phone.camera.takePicture(this.nativeTag);
          },
          resumePreview() {},
          pausePreview() {},
        },
      },
      ExpoCalendar: {
        requestCalendarPermissionsAsync: () => askExpo('calendar'),
        createEventInCalendarAsync: (event) =>
          phone.windows.present('The form of the calendar', () => {
            // Newer iPhones and Android show the form without a permission.
            if (!granted.calendar && !isAndroid && Number.parseInt(device.iosVersion, 10) < 17)
              throw refuse(
                'CALENDAR permission is required to do this operation',
                'E_MISSING_PERMISSIONS',
              );
            phone.events.push(event);
            return isAndroid ? { action: 'done' } : { action: 'saved', id: '1' };
          }),
      },
      ExponentImagePicker: {
        requestCameraPermissionsAsync: () => askExpo('camera'),
        launchCameraAsync() {
          if (!granted.camera)
            throw refuse('User rejected permissions', 'ERR_MISSING_CAMERA_PERMISSION');
          return phone.pickPicture();
        },
        launchImageLibraryAsync: () => phone.pickPicture(),
        ...(isAndroid && {
          getPendingResultAsync() {
            const isPending = device.hasLostPicture;
            device.hasLostPicture = false;
            return isPending ? phone.pickPicture() : null;
          },
        }),
      },
    },
  };
}

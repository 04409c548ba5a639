// What the system tells about itself: names, sizes, language and settings.
import type { Models, Phone } from '../../types';

/**
 * Answers what the app asks about the phone it runs on, from `phone.client`, `phone.device`,
 * `phone.screen` and fixed values. The platform decides both the values and which modules have
 * methods at all. Functions such as `getConstants` read `phone` when they are called, so they
 * follow changes of the app's state or activity. The `constants` objects are filled once, when the
 * models are built, and don't follow later changes. The same insets serve the status bar, the safe
 * area and Expo's constants, and other code finds them in `phone.insets`.
 */
export function createSystemModels(phone: Phone): Models {
  const { client, device, os, screen } = phone;
  const { applicationId, name, scheme, version } = client;
  const isAndroid = os === 'android';
  // The screen in layout units, with the scale that leads to physical pixels.
  const size = { ...screen, scale: 3, fontScale: 1, densityDpi: 440 };
  // Physical pixels, despite the name: width and height times the scale of 3, so a screen 400 wide
  // gives 1200. The factor has to stay equal to `scale` in `size`, or Android's layout sizes come
  // out wrong.
  const points = { ...size, width: screen.width * 3, height: screen.height * 3 };
  // In layout units, like `screen`; the sides are 0 because the phone is held upright.
  const insets = { top: isAndroid ? 24 : 59, bottom: isAndroid ? 24 : 34, left: 0, right: 0 };
  phone.insets = insets;

  // Answers through the callback, not by a returned value, as the accessibility modules below are
  // asked.
  const never = (done: (isOn: boolean) => void) => done(false);

  return {
    turbo: {
      PlatformConstants: {
        // The two platforms report different fields: Android a numeric `Version` and details of
        // the build, iOS the version of the device as `osVersion`.
        getConstants: () => ({
          isTesting: false,
          isDisableAnimations: false,
          reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
          ...(isAndroid
            ? {
                Version: 34,
                Release: '14',
                Serial: 'unknown',
                Fingerprint: 'google/pixel',
                Model: 'Pixel 8',
                Brand: 'google',
                Manufacturer: 'Google',
                ServerHost: '',
                uiMode: 'normal',
              }
            : {
                osVersion: device.iosVersion,
                systemName: 'iOS',
                interfaceIdiom: 'phone',
                forceTouchAvailable: false,
                isMacCatalyst: false,
              }),
        }),
      },
      DeviceInfo: {
        // React Native divides Android's physical pixels by `scale` itself, while iOS hands over
        // sizes that are ready for layout. Both ways the script ends up with the width and height
        // of `phone.screen`.
        getConstants: () => ({
          Dimensions: isAndroid
            ? { windowPhysicalPixels: points, screenPhysicalPixels: points }
            : { window: size, screen: size },
          isEdgeToEdge: true,
        }),
      },
      I18nManager: {
        // The system writes locales with an underscore, so the language `de-DE` becomes `de_DE`.
        getConstants: () => ({
          isRTL: false,
          doLeftAndRightSwapInRTL: true,
          localeIdentifier: device.language.replace('-', '_'),
        }),
      },
      SourceCode: { getConstants: () => ({ scriptURL: 'file:///main.jsbundle' }) },
      AppState: {
        getConstants: () => ({ initialAppState: phone.appState }),
        // The state comes wrapped in an object under `app_state`, unlike the plain
        // `initialAppState` above.
        getCurrentAppState: (done: (state: object) => void) => done({ app_state: phone.appState }),
      },
      Appearance: { getColorScheme: () => device.appearance },
      StatusBarManager: {
        // Without an activity there is no window to measure, so the height is 0 until
        // `phone.hasActivity` is true.
        getConstants: () => ({
          HEIGHT: phone.hasActivity ? insets.top : 0,
          DEFAULT_BACKGROUND_COLOR: 0,
        }),
        ...(!isAndroid && {
          // Spread in on iOS alone; on Android the module has no `getHeight`, and `HEIGHT` is the
          // one source.
          getHeight: (done: (size: object) => void) => done({ height: insets.top }),
        }),
      },
      AccessibilityInfo: isAndroid
        ? {
            isReduceMotionEnabled: never,
            isTouchExplorationEnabled: never,
            isAccessibilityServiceEnabled: never,
            isInvertColorsEnabled: never,
            isGrayscaleEnabled: never,
            isHighTextContrastEnabled: never,
          }
        : {},
      AccessibilityManager: isAndroid
        ? {}
        : Object.fromEntries(
            [
              'getCurrentBoldTextState',
              'getCurrentGrayscaleState',
              'getCurrentInvertColorsState',
              'getCurrentReduceMotionState',
              'getCurrentDarkerSystemColorsState',
              'getCurrentPrefersCrossFadeTransitionsState',
              'getCurrentReduceTransparencyState',
              'getCurrentVoiceOverState',
            ].map((name) => [name, never]),
          ),
      ...(!isAndroid && {
        SettingsManager: {
          // iOS keeps the language in two forms: the locale with an underscore and a list of
          // preferred languages with the hyphen.
          getConstants: () => ({
            settings: {
              AppleLocale: device.language.replace('-', '_'),
              AppleLanguages: [device.language],
            },
          }),
        },
      }),
      RNCSafeAreaContext: {
        // Null tells the script that nothing has been measured yet. With an activity the frame
        // starts at 0, 0 and covers the whole screen; the insets lie within it.
        getConstants: () => ({
          initialWindowMetrics: phone.hasActivity
            ? { insets, frame: { x: 0, y: 0, ...screen } }
            : null,
        }),
      },
      RNDeviceInfo: {
        constants: {
          deviceId: 'shiba',
          bundleId: applicationId,
          systemName: isAndroid ? 'Android' : 'iOS',
          systemVersion: isAndroid ? '14' : device.iosVersion,
          appVersion: version,
          buildNumber: String(client.buildNumber),
          isTablet: false,
          isLowRamDevice: false,
          isDisplayZoomed: false,
          appName: name,
          brand: isAndroid ? 'google' : 'Apple',
          model: 'Phone',
          deviceType: 'Handset',
        },
        ...Object.fromEntries(
          ['getDeviceName', 'getUniqueId', 'getCarrier', 'getIpAddress', 'getDeviceToken'].map(
            (name) => [name, () => 'phone'],
          ),
        ),
        ...Object.fromEntries(
          [
            'getTotalMemory',
            'getUsedMemory',
            'getTotalDiskCapacity',
            'getFreeDiskStorage',
            'getFontScale',
            'getFirstInstallTime',
            'getLastUpdateTime',
            'getMaxMemory',
          ].map((name) => [name, () => 1]),
        ),
        ...Object.fromEntries(
          ['isEmulator', 'isPinOrFingerprintSet'].map((name) => [name, () => false]),
        ),
        ...Object.fromEntries(
          [
            'getAndroidId',
            'getBootloader',
            'getFingerprint',
            'getHost',
            'getInstallReferrer',
            'getSecurityPatch',
            'getUserAgent',
          ].map((name) => [name, () => 'unknown']),
        ),
        // `batteryLevel` is a share between 0 and 1, so 0.8 stands for 80 percent.
        getPowerState: () => ({
          batteryLevel: 0.8,
          batteryState: 'unplugged',
          lowPowerMode: false,
        }),
      },
    },
    expo: {
      ExponentConstants: {
        constants: {
          manifest: JSON.stringify({
            name,
            slug: scheme,
            version,
            scheme,
          }),
          appOwnership: null,
          executionEnvironment: 'bare',
          statusBarHeight: insets.top,
          sessionId: 'session',
          systemFonts: [],
          platform: { [os]: {} },
        },
      },
      ExpoLocalization: {
        // The slices expect a two-letter language, a hyphen and the region: `de-DE` gives `de` and
        // `DE`, and a bare `de` gives an empty region. Currency, separators and units are fixed
        // and don't follow the language.
        getLocales: () => [
          {
            languageTag: device.language,
            languageCode: device.language.slice(0, 2),
            regionCode: device.language.slice(3),
            languageRegionCode: device.language.slice(3),
            languageScriptCode: null,
            languageCurrencyCode: 'EUR',
            languageCurrencySymbol: '€',
            currencyCode: 'EUR',
            currencySymbol: '€',
            decimalSeparator: ',',
            digitGroupingSeparator: '.',
            textDirection: 'ltr',
            measurementSystem: 'metric',
            temperatureUnit: 'celsius',
          },
        ],
        // Expo counts weekdays from Sunday as 1, so 2 makes the week start on Monday.
        getCalendars: () => [
          {
            calendar: 'gregory',
            timeZone: device.timeZone,
            uses24hourClock: true,
            firstWeekday: 2,
          },
        ],
      },
    },
  };
}

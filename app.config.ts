import type { ExpoConfig } from 'expo/config';
import { client } from './config/client';
import { systemQuestions, translatedQuestions } from './config/systemQuestions';
import { writeLicencesPage } from './extensions/marivo.license/plugin/licencesPage';

// Every setting is listed in .env.example. Without one, its feature stays off
// and a placeholder keeps the native projects buildable.
const env = (name: string, fallback = '') => process.env[name] || fallback;

const { applicationId, buildNumber, colors, name, scheme, version } = client;
const linkHost = env('EXPO_PUBLIC_LINK_HOST');
const updatesUrl = env('UPDATES_URL');
const facebookAppId = env('FACEBOOK_APP_ID');

const plugins: ExpoConfig['plugins'] = [
  [
    'expo-build-properties',
    {
      ios: {
        useFrameworks: 'static',
        forceStaticLinking: ['RNFBApp', 'RNFBMessaging'],
        enableSceneSupport: true,
      },
      // Content links to pages and pictures that still lie at http addresses. Android can forbid
      // them for a host, not for a part of the app, and the hosts of content aren't known here.
      android: { usesCleartextTraffic: true },
    },
  ],
  [
    'expo-splash-screen',
    { image: './public/splash-icon.png', imageWidth: 180, backgroundColor: colors.splash },
  ],
  'expo-updates',
  'expo-localization',
  'expo-apple-authentication',
  'expo-document-picker',
  'expo-video',
  '@react-native-community/datetimepicker',
  'react-native-blob-util',
  ['expo-secure-store', { faceIDPermission: false }],
  // What they may ask for stands in config/systemQuestions.js.
  ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
  ['expo-image-picker', { microphonePermission: false }],
  [
    'expo-location',
    { locationAlwaysPermission: false, locationAlwaysAndWhenInUsePermission: false },
  ],
  ['expo-calendar', { remindersPermission: false }],
  // Before the messaging plugin: only then do the Android manifests merge.
  [
    'expo-notifications',
    { icon: './config/native/notification-icon.png', color: colors.notification },
  ],
  // Its next major version has left CocoaPods: it wants Swift packages, dynamic frameworks above,
  // and 'spm' from Google's sign-in below.
  ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  '@react-native-firebase/messaging',
  [
    '@react-native-google-signin/google-signin',
    {
      iosUrlScheme: env(
        'EXPO_PUBLIC_GOOGLE_IOS_URL_SCHEME',
        'com.googleusercontent.apps.placeholder',
      ),
    },
  ],
  [
    'react-native-fbsdk-next',
    {
      appID: facebookAppId || '0',
      clientToken: env('FACEBOOK_CLIENT_TOKEN', 'placeholder'),
      displayName: name,
      scheme: `fb${facebookAppId || '0'}`,
      // The app starts the SDK itself, at its first use.
      isAutoInitEnabled: false,
      autoLogAppEventsEnabled: false,
      advertiserIDCollectionEnabled: false,
      iosUserTrackingPermission: false,
    },
  ],
  [
    'react-native-permissions',
    {
      iosPermissions: [
        'Camera',
        'LocationWhenInUse',
        'Notifications',
        ...('NSUserTrackingUsageDescription' in systemQuestions ? ['AppTrackingTransparency'] : []),
      ],
    },
  ],
  ['react-native-maps', { androidGoogleMapsApiKey: env('GOOGLE_MAPS_API_KEY', 'placeholder') }],
  './plugins/withHttpClient',
  './plugins/withLetterSteps',
  './plugins/withLinkQueries',
  './plugins/withLiveTextSize',
  './plugins/withModestPages',
  './plugins/withNewIntents',
  './plugins/withOptionalCamera',
  './plugins/withProjectName',
  './plugins/withStatusBarStyle',
  './extensions/marivo.license/plugin/withLicencesPage',
];

// Every build reads this file first, so the page exists when files are served or copied.
writeLicencesPage(__dirname);

const config: ExpoConfig = {
  name,
  slug: scheme,
  version,
  scheme,
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  locales: translatedQuestions,
  icon: './config/native/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates: {
    enabled: Boolean(updatesUrl),
    url: updatesUrl || undefined,
    // The app looks by itself, unless it has crashed too early.
    checkAutomatically: 'ON_ERROR_RECOVERY',
    fallbackToCacheTimeout: 0,
    codeSigningCertificate: env('UPDATES_CERTIFICATE', './config/native/updates-certificate.pem'),
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  },
  ios: {
    userInterfaceStyle: 'automatic',
    bundleIdentifier: applicationId,
    buildNumber: String(buildNumber),
    usesAppleSignIn: true,
    googleServicesFile: env('GOOGLE_SERVICES_IOS', './config/native/GoogleService-Info.plist'),
    // Links open in the app; phones offer logins that were saved on the web site.
    associatedDomains: linkHost ? [`applinks:${linkHost}`, `webcredentials:${linkHost}`] : [],
    // Only the system's own encryption, which no authority asks about.
    config: { usesNonExemptEncryption: false },
    entitlements: { 'aps-environment': 'production' },
    infoPlist: {
      ...systemQuestions,
      UIBackgroundModes: ['remote-notification'],
      CFBundleDevelopmentRegion: client.languages[0],
      CFBundleLocalizations: [...client.languages],
      NSAppTransportSecurity: {
        NSAllowsArbitraryLoadsInWebContent: true,
        NSAllowsLocalNetworking: true,
      },
      LSApplicationQueriesSchemes: ['mailto', 'tel'],
    },
  },
  android: {
    package: applicationId,
    versionCode: buildNumber,
    googleServicesFile: env('GOOGLE_SERVICES_ANDROID', './config/native/google-services.json'),
    adaptiveIcon: {
      foregroundImage: './config/native/adaptive-icon.png',
      backgroundColor: colors.icon,
    },
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      // The calendar's form needs none.
      'android.permission.READ_CALENDAR',
      'android.permission.WRITE_CALENDAR',
      // Facebook's package brings them; the app collects no advertising id.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
      'android.permission.ACCESS_ADSERVICES_TOPICS',
    ],
    intentFilters: linkHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            data: [{ scheme: 'https', host: linkHost }],
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : [],
  },
  web: { bundler: 'metro', output: 'single', favicon: './config/native/favicon.png' },
  plugins,
};

export default config;

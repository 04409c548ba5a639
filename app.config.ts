import type { ExpoConfig } from 'expo/config';
import { client } from './config/client';
import { writeLicencesPage } from './extensions/marivo.license/plugin/licencesPage';

// Every setting is listed in .env.example. Without one, its feature stays off
// and a placeholder keeps the native projects buildable.
const env = (name: string, fallback = '') => process.env[name] || fallback;

const { applicationId, buildNumber, colors, name, reasons, scheme, version } = client;
const linkHost = env('EXPO_PUBLIC_LINK_HOST');
const updatesUrl = env('UPDATES_URL');
const facebookAppId = env('FACEBOOK_APP_ID');

const plugins: ExpoConfig['plugins'] = [
  [
    'expo-build-properties',
    {
      ios: { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBMessaging'] },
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
  [
    'expo-camera',
    { cameraPermission: reasons.camera, microphonePermission: false, recordAudioAndroid: false },
  ],
  [
    'expo-image-picker',
    {
      photosPermission: reasons.photos,
      cameraPermission: reasons.camera,
      microphonePermission: false,
    },
  ],
  [
    'expo-location',
    {
      locationWhenInUsePermission: reasons.position,
      locationAlwaysPermission: false,
      locationAlwaysAndWhenInUsePermission: false,
      motionUsagePermission: false,
    },
  ],
  ['expo-calendar', { calendarPermission: reasons.calendar, remindersPermission: false }],
  // Before the messaging plugin: only then do the Android manifests merge.
  [
    'expo-notifications',
    { icon: './config/native/notification-icon.png', color: colors.notification },
  ],
  ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  '@react-native-firebase/messaging',
  [
    '@react-native-google-signin/google-signin',
    {
      iosUrlScheme: env('GOOGLE_IOS_URL_SCHEME', 'com.googleusercontent.apps.placeholder'),
    },
  ],
  [
    'react-native-fbsdk-next',
    {
      appID: facebookAppId || '0',
      clientToken: env('FACEBOOK_CLIENT_TOKEN', 'placeholder'),
      displayName: name,
      scheme: `fb${facebookAppId || '0'}`,
      isAutoInitEnabled: Boolean(facebookAppId),
      autoLogAppEventsEnabled: false,
      advertiserIDCollectionEnabled: false,
      iosUserTrackingPermission: false,
    },
  ],
  [
    'react-native-permissions',
    { iosPermissions: ['Camera', 'LocationWhenInUse', 'Notifications'] },
  ],
  ['react-native-maps', { androidGoogleMapsApiKey: env('GOOGLE_MAPS_API_KEY', 'placeholder') }],
  './config/native/withHttpClient',
  './config/native/withLetterSteps',
  './config/native/withLinkQueries',
  './config/native/withLiveTextSize',
  './config/native/withModestPages',
  './config/native/withNewIntents',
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
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : [],
    entitlements: { 'aps-environment': 'production' },
    infoPlist: {
      UIBackgroundModes: ['remote-notification'],
      CFBundleDevelopmentRegion: client.languages[0],
      CFBundleLocalizations: [...client.languages],
      NSAppTransportSecurity: {
        NSAllowsArbitraryLoadsInWebContent: true,
        NSAllowsLocalNetworking: true,
      },
      LSApplicationQueriesSchemes: ['mailto', 'tel'],
      // The share sheet offers to keep a picture.
      NSPhotoLibraryAddUsageDescription: reasons.savedPhotos,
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

// What the stores and the newest phones ask of the written projects, and no build tells.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { listFiles, listPackages, packages } from '../native/signatures/sources';

/** Permissions that come with Facebook's package, whose manifest isn't among the installed files. */
const ADVERTISING = [
  'com.google.android.gms.permission.AD_ID',
  ...['AD_ID', 'ATTRIBUTION', 'CUSTOM_AUDIENCE', 'TOPICS'].map(
    (name) => `android.permission.ACCESS_ADSERVICES_${name}`,
  ),
];

/** Google Play takes the permission for the camera as a need of these, unless the manifest says no. */
const CAMERA_PARTS = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

/** `entries` are those of the app's own manifest, by their names. */
export function checkAndroidProject(entries: Map<string, Record<string, string>>) {
  const isRemoved = (name: string) => entries.get(name)?.['tools:node'] === 'remove';
  const asked = ADVERTISING.filter((name) => !isRemoved(name));
  if (asked.length > 0)
    throw new Error(
      `Google Play refuses a release that asks for the advertising id and declares none: add ${asked.join(', ')} to "blockedPermissions" in app.config.ts.`,
    );
  const needed = CAMERA_PARTS.filter((name) => entries.get(name)?.['android:required'] !== 'false');
  const asksForCamera =
    entries.has('android.permission.CAMERA') && !isRemoved('android.permission.CAMERA');
  if (asksForCamera && needed.length > 0)
    throw new Error(
      `Google Play hides the app from devices without ${needed.join(' and ')}: plugins/withOptionalCamera.js names what the app can do without.`,
    );
}

/** What is read of an iPhone's `Info.plist`. */
export interface Info {
  CFBundleURLTypes: { CFBundleURLSchemes: string[] }[];
  ITSAppUsesNonExemptEncryption?: boolean;
  LSApplicationQueriesSchemes: string[];
  NSAppTransportSecurity: { NSAllowsArbitraryLoadsInWebContent?: boolean };
  NSMotionUsageDescription?: string;
  NSUserTrackingUsageDescription?: string;
  UIApplicationSceneManifest?: object;
  UIBackgroundModes: string[];
}
interface IphoneProject {
  info: Info;
  podfile: string;
  appDelegate: string;
}

const namesMotion = (name: string) =>
  [...listFiles(join(packages, name, 'ios'), /\.(swift|mm?)$/)].some((file) =>
    readFileSync(file, 'utf8').includes('CMMotionActivityManager'),
  );

/** Throws at the first fault, with its cure. */
export function checkIphoneProject({ info, podfile, appDelegate }: IphoneProject) {
  const demand = (isFulfilled: unknown, fault: string) => {
    if (!isFulfilled) throw new Error(`The iPhones' project: ${fault} (app.config.ts)`);
  };
  demand(
    info.NSMotionUsageDescription || !listPackages().some(namesMotion),
    'the App Store refuses it without NSMotionUsageDescription, since a package could ask for motions. Give "motionUsagePermission" a text.',
  );
  demand(
    info.UIApplicationSceneManifest && !appDelegate.includes('UIWindow('),
    'iOS 27 ends an app that has no scene. Set "enableSceneSupport" of expo-build-properties.',
  );
  demand(
    info.ITSAppUsesNonExemptEncryption === false,
    'each upload waits for an answer about encryption. Set "usesNonExemptEncryption".',
  );
  demand(
    Boolean(info.NSUserTrackingUsageDescription) === podfile.includes("'AppTrackingTransparency'"),
    'the question about tracking needs both its reason and its part of react-native-permissions.',
  );
}

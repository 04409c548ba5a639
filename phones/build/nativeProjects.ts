// @ts-nocheck
// The native projects, as `expo prebuild` generates them from app.config.ts: made in a temporary copy,
// checked for what would stop their builds, and summed up for the models, which ask for what the app
// needs of them.
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { client } from '../../config/client.js';
import { listPackages, packages, readJSON, root } from '../native/signatures/sources';
import { listOwnCode } from './ownCode';
import { checkAndroidProject, checkIphoneProject } from './storeRules';

const require = createRequire(join(packages, 'expo/package.json'));
const { XML } = require('expo/config-plugins');
const { default: plist } = require('@expo/plist');

/** Demo links lie on this host. */
export const LINK_HOST = 'localhost';
const HTTP_PAGES = 'http pages';
const LEFT_OUT = ['node_modules', 'dist', '.git', 'android', 'ios', '.expo'];

const read = (...path) => readFileSync(join(...path), 'utf8');
const readManifest = async (file) => XML.parseXMLAsync(readFileSync(file, 'utf8'));
const getAttributes = (entries = []) => entries.map(({ $ }) => $ ?? {});

/** What a manifest says, by the names of the things. */
function listEntries({ manifest }) {
  const [application = {}] = manifest.application ?? [];
  const parts = ['activity', 'meta-data', 'provider', 'receiver', 'service'].flatMap((kind) =>
    getAttributes(application[kind]),
  );
  const all = [
    ...getAttributes(manifest['uses-permission']),
    ...getAttributes(manifest['uses-feature']),
    ...parts,
  ];
  return new Map([
    ['application', application.$ ?? {}],
    ...all.map((entry) => [entry['android:name'], entry]),
  ]);
}

/** Android's build fails where a package says something else, unless the app's entry replaces it. */
function checkMerge(own, packageName, theirs) {
  for (const [name, entry] of theirs) {
    const ours = own.get(name) ?? {};
    const replaced = (ours['tools:replace'] ?? '').split(',');
    for (const [key, value] of Object.entries(entry)) {
      const isEqual = ours[key] === undefined || ours[key] === value || /^tools:/.test(key);
      if (!isEqual && !replaced.includes(key) && ours['tools:node'] !== 'remove')
        throw new Error(
          `Android's manifests don't merge: ${packageName} sets ${key} of ${name} to ${value}, the app to ${ours[key]}. The order of the plugins in app.config.ts decides which of them replaces the other's.`,
        );
    }
  }
}

async function describeAndroid(folder) {
  const file = join(folder, 'android/app/src/main/AndroidManifest.xml');
  const app = await readManifest(file);
  const own = listEntries(app);
  checkAndroidProject(own);
  const permissions = new Set(own.keys());
  for (const name of listPackages()) {
    const path = join(packages, name, 'android/src/main/AndroidManifest.xml');
    const theirs = await readManifest(path).then(listEntries, () => new Map());
    checkMerge(own, name, theirs);
    for (const entry of theirs.keys()) permissions.add(entry);
  }
  for (const [name, entry] of own) if (entry['tools:node'] === 'remove') permissions.delete(name);

  const { queries = [], application } = app.manifest;
  const intents = queries.flatMap(({ intent = [] }) => intent);
  const main = application[0].activity.find(({ $ }) => $['android:name'] === '.MainActivity');
  const getLinks = (entries) => entries.flatMap(({ data }) => getAttributes(data));
  return [
    ...listOwnCode(folder, 'android'),
    ...(application[0].$['android:usesCleartextTraffic'] === 'true' ? [HTTP_PAGES] : []),
    ...[...permissions].filter((name) => /\.permission\./.test(name)),
    ...main.$['android:configChanges'].split('|').map((change) => `change ${change}`),
    ...getLinks(intents).map((data) => `query ${data['android:scheme']}`),
    ...getLinks(main['intent-filter']).map(
      (data) => `link ${data['android:host'] ?? data['android:scheme']}`,
    ),
  ];
}

/** The least iOS that a podspec asks for: `:ios => '15.1'`, `ios: '15.1'`, `:ios, '15.1'` or a name. */
function readLeastVersion(folder: string, podspec: string): string | undefined {
  const [, version, name] =
    /\bios(?:\s*=>|:|,|\.deployment_target\s*=)\s*(?:['"]([\d.]+)|(\w+))/.exec(podspec) ?? [];
  if (version || !name) return version;
  const [, value = ''] = new RegExp(`^\\s*${name}\\s*=(.*)`, 'm').exec(podspec) ?? [];
  const written = /['"]([\d.]+)['"]/.exec(value)?.[1];
  if (written || !value.includes('package[')) return written;
  // Firebase keeps it in its package.json.
  const keys = [...value.matchAll(/\['(\w+)'\]/g)].map(([, key]) => key);
  return keys.reduce((part, key) => part?.[key], readJSON(join(folder, 'package.json')));
}

/** Packages refuse phones that are older than they support. */
function checkVersions(podfile, properties) {
  const version = properties['ios.deploymentTarget'] ?? /\|\| '([\d.]+)'/.exec(podfile)?.[1];
  for (const name of listPackages()) {
    for (const folder of [join(packages, name), join(packages, name, 'ios')]) {
      // Some packages have no part for iPhones.
      const files = existsSync(folder) ? readdirSync(folder) : [];
      for (const file of files.filter((name) => name.endsWith('.podspec'))) {
        const least = readLeastVersion(folder, read(folder, file));
        if (Number(least) > Number(version))
          throw new Error(
            `${name} needs iOS ${least}, the app is built for ${version}: set ios.deploymentTarget of expo-build-properties in app.config.ts.`,
          );
      }
    }
  }
}

function describeIOS(folder) {
  const ios = join(folder, 'ios');
  const podfile = read(ios, 'Podfile');
  checkVersions(podfile, JSON.parse(read(ios, 'Podfile.properties.json')));
  const project = basename(
    readdirSync(ios).find((name) => name.endsWith('.xcodeproj')),
    '.xcodeproj',
  );
  const info = plist.parse(read(ios, project, 'Info.plist'));
  const entitlements = plist.parse(read(ios, project, `${project}.entitlements`));
  checkIphoneProject({ info, podfile, appDelegate: read(ios, project, 'AppDelegate.swift') });
  const texts = Object.keys(info).filter((name) => name.endsWith('UsageDescription'));
  for (const name of texts) {
    // The packages' own texts tell no reason.
    if (!Object.values(client.reasons[client.languages[0]]).includes(info[name]))
      throw new Error(`${name} reads "${info[name]}": give it a reason of config/client.js.`);
  }
  const [, handlers] = /setup_permissions\(\[([^\]]*)\]/.exec(podfile) ?? [];
  const domains = entitlements['com.apple.developer.associated-domains'] ?? [];
  return [
    ...listOwnCode(folder, 'apple'),
    ...(info.NSAppTransportSecurity.NSAllowsArbitraryLoadsInWebContent ? [HTTP_PAGES] : []),
    ...texts,
    ...[...(handlers ?? '').matchAll(/'(\w+)'/g)].map(([, name]) => `handler ${name}`),
    ...info.UIBackgroundModes,
    ...Object.keys(entitlements),
    ...info.LSApplicationQueriesSchemes.map((scheme) => `query ${scheme}`),
    ...info.CFBundleURLTypes.flatMap(({ CFBundleURLSchemes: schemes }) => schemes).map(
      (scheme) => `link ${scheme}`,
    ),
    ...domains.map((domain) => domain.replace('applinks:', 'link ')),
  ];
}

/** Gives what each project declares; `generate` runs `expo prebuild` in the folder. */
export async function describeNativeProjects(generate) {
  const folder = mkdtempSync(join(tmpdir(), 'phones-'));
  try {
    cpSync(root, folder, {
      recursive: true,
      filter: (path) => !LEFT_OUT.some((name) => path === join(root, name)),
    });
    symlinkSync(packages, join(folder, 'node_modules'), 'junction');
    await generate(folder);
    return { android: await describeAndroid(folder), ios: describeIOS(folder) };
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

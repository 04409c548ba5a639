// What the iPhones' written project asks of the system.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, join } from 'node:path';
import { client } from '../../config/client.js';
import { listPackages, packages, readJSON } from '../native/signatures/sources';
import { listOwnCode } from './ownCode';
import { checkIphoneProject, type Info } from './storeRules';

const require = createRequire(join(packages, 'expo/package.json'));
const { default: plist } = require('@expo/plist');

const read = (...path: string[]) => readFileSync(join(...path), 'utf8');

/** The least iOS that a podspec asks for: `:ios => '15.1'`, `ios: '15.1'`, `:ios, '15.1'` or a name. */
function readLeastVersion(folder: string, podspec: string): string | undefined {
  // Only the first mention of ios counts. Digits in quotes land in `version`, a bare word in
  // `name`: `:ios => '15.1'` gives '15.1', `:ios => least` gives the name "least", which is looked
  // up below.
  const [, version, name] =
    /\bios(?:\s*=>|:|,|\.deployment_target\s*=)\s*(?:['"]([\d.]+)|(\w+))/.exec(podspec) ?? [];
  if (version || !name) return version;
  // The name has to be assigned at the start of a line; `value` is the rest of that line.
  const [, value = ''] = new RegExp(`^\\s*${name}\\s*=(.*)`, 'm').exec(podspec) ?? [];
  const written = /['"]([\d.]+)['"]/.exec(value)?.[1];
  if (written || !value.includes('package[')) return written;
  // Firebase keeps it in its package.json.
  const keys = [...value.matchAll(/\['(\w+)'\]/g)].map(([, key]) => key);
  // `least = package['a']['b']` gives the keys a and b, so the result is `b` within `a` of
  // package.json. A key that isn't there ends in undefined.
  return keys.reduce((part, key) => part?.[key], readJSON(join(folder, 'package.json')));
}

/** Packages refuse phones that are older than they support. */
function checkVersions(podfile: string, properties: Record<string, string | undefined>) {
  // The property goes before the Podfile's own fallback, the version in quotes after `||`.
  const version = properties['ios.deploymentTarget'] ?? /\|\| '([\d.]+)'/.exec(podfile)?.[1];
  for (const name of listPackages()) {
    for (const folder of [join(packages, name), join(packages, name, 'ios')]) {
      // Some packages have no part for iPhones.
      const files = existsSync(folder) ? readdirSync(folder) : [];
      for (const file of files.filter((name) => name.endsWith('.podspec'))) {
        const least = readLeastVersion(folder, read(folder, file));
        // A podspec without a version gives NaN here, and no comparison with NaN is true, so its
        // package passes. With 16.0 against 15.1 it throws.
        if (Number(least) > Number(version))
          throw new Error(
            `${name} needs iOS ${least}, the app is built for ${version}: set ios.deploymentTarget of expo-build-properties in app.config.ts.`,
          );
      }
    }
  }
}

export function describeIphone(folder: string) {
  const ios = join(folder, 'ios');
  const podfile = read(ios, 'Podfile');
  checkVersions(podfile, JSON.parse(read(ios, 'Podfile.properties.json')));
  // `App.xcodeproj` gives "App", which also names the folder of Info.plist and the entitlements
  // file.
  const [project = ''] = readdirSync(ios)
    .filter((name) => name.endsWith('.xcodeproj'))
    .map((name) => basename(name, '.xcodeproj'));
  const info: Info = plist.parse(read(ios, project, 'Info.plist'));
  const entitlements: Record<string, string[] | undefined> = plist.parse(
    read(ios, project, `${project}.entitlements`),
  );
  checkIphoneProject({ info, podfile, appDelegate: read(ios, project, 'AppDelegate.swift') });
  // Texts have to equal a reason in the first language of the client, letter by letter.
  const reasons: unknown[] = Object.values(client.reasons[client.languages[0]]);
  const texts = Object.keys(info).filter((name) => name.endsWith('UsageDescription'));
  for (const name of texts) {
    const text = Reflect.get(info, name);
    // The packages' own texts tell no reason.
    if (!reasons.includes(text))
      throw new Error(`${name} reads "${text}": give it a reason of config/client.js.`);
  }
  // Without a call of `setup_permissions`, no handler is listed; `['Camera']` becomes "handler
  // Camera".
  const [, handlers = ''] = /setup_permissions\(\[([^\]]*)\]/.exec(podfile) ?? [];
  const domains = entitlements['com.apple.developer.associated-domains'] ?? [];
  // These strings are keys that models compare, so their prefixes must stay: `applinks:localhost`
  // becomes "link localhost", just what `checkLink` in phones/launch.ts demands for a page on that
  // host.
  return [
    ...listOwnCode(folder, 'apple'),
    ...(info.NSAppTransportSecurity.NSAllowsArbitraryLoadsInWebContent ? ['http pages'] : []),
    ...texts,
    ...[...handlers.matchAll(/'(\w+)'/g)].map(([, name]) => `handler ${name}`),
    ...info.UIBackgroundModes,
    ...Object.keys(entitlements),
    ...info.LSApplicationQueriesSchemes.map((scheme) => `query ${scheme}`),
    ...info.CFBundleURLTypes.flatMap(({ CFBundleURLSchemes: schemes }) => schemes).map(
      (scheme) => `link ${scheme}`,
    ),
    ...domains.map((domain) => domain.replace('applinks:', 'link ')),
  ];
}

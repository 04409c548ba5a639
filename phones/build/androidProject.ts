// What Android's written project asks of the system, together with the manifests of the packages.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { listPackages, packages } from '../native/signatures/sources';
import { listOwnCode } from './ownCode';
import { checkAndroidProject } from './storeRules';

/**
 * Looks modules up from expo's own folder, so its config plugins and their XML parser are found
 * there.
 */
const require = createRequire(join(packages, 'expo/package.json'));
const { XML } = require('expo/config-plugins');

type Attributes = Record<string, string>;
/**
 * The parser puts a tag's attributes under $ and its children into arrays by tag name, so even the
 * single application element comes in a list.
 */
interface Element {
  $?: Attributes;
}
interface Filter extends Element {
  data?: Element[];
}
interface Activity extends Element {
  'intent-filter'?: Filter[];
}
const PARTS = ['activity', 'meta-data', 'provider', 'receiver', 'service'] as const;
interface Application extends Element, Partial<Record<(typeof PARTS)[number], Element[]>> {
  activity?: Activity[];
}
interface Manifest {
  application?: Application[];
  queries?: { intent?: Filter[] }[];
  'uses-permission'?: Element[];
  'uses-feature'?: Element[];
}
/** What a manifest says, by the names of the things. */
type Entries = Map<string, Attributes>;

async function readManifest(file: string): Promise<Manifest> {
  const { manifest } = await XML.parseXMLAsync(readFileSync(file, 'utf8'));
  return manifest;
}
/**
 * Elements without attributes give an empty object, and a missing list gives an empty one.
 */
const getAttributes = (elements: Element[] = []) => elements.map(({ $ = {} }) => $);

/**
 * Flattens a manifest into one map, with the application's own attributes under 'application' and
 * the other elements under their android:name. If two elements share a name, the later one stays.
 */
function listEntries(manifest: Manifest): Entries {
  const [application = {}] = manifest.application ?? [];
  const all = [
    ...getAttributes(manifest['uses-permission']),
    ...getAttributes(manifest['uses-feature']),
    ...PARTS.flatMap((kind) => getAttributes(application[kind])),
  ];
  return new Map([
    ['application', application.$ ?? {}],
    ...all.map((entry): [string, Attributes] => [entry['android:name'], entry]),
  ]);
}

/** Android's build fails where a package says something else, unless the app's entry replaces it. */
function checkMerge(own: Entries, packageName: string, theirs: Entries) {
  for (const [name, entry] of theirs) {
    const ours = own.get(name) ?? {};
    const replaced = (ours['tools:replace'] ?? '').split(',');
    for (const [key, value] of Object.entries(entry)) {
      // Only an attribute that both sides set to different values is a conflict. If a package has
      // android:exported "true" and the app "false", this throws, unless the app's entry lists
      // android:exported in tools:replace or removes the element. Attributes starting with tools:
      // are orders to the merger and aren't compared.
      const isEqual = ours[key] === undefined || ours[key] === value || /^tools:/.test(key);
      if (!isEqual && !replaced.includes(key) && ours['tools:node'] !== 'remove')
        throw new Error(
          `Android's manifests don't merge: ${packageName} sets ${key} of ${name} to ${value}, the app to ${ours[key]}. The order of the plugins in app.config.ts decides which of them replaces the other's.`,
        );
    }
  }
}

/**
 * Returns what the app asks of Android as plain strings, after checking the app's manifest against
 * the store rules and against each package's manifest. Either check can stop it with an error.
 */
export async function describeAndroid(folder: string) {
  const app = await readManifest(join(folder, 'android/app/src/main/AndroidManifest.xml'));
  const own = listEntries(app);
  checkAndroidProject(own);
  // Holds the names of all entries at first; only those with ".permission." in them reach the
  // result.
  const permissions = new Set(own.keys());
  for (const name of listPackages()) {
    const path = join(packages, name, 'android/src/main/AndroidManifest.xml');
    // A package whose manifest can't be read counts as one that asks for nothing. An error in
    // listing the entries still gets through.
    const theirs = await readManifest(path).then(listEntries, (): Entries => new Map());
    checkMerge(own, name, theirs);
    for (const entry of theirs.keys()) permissions.add(entry);
  }
  // Has to follow the loop: a package may ask for a permission that the app removes, and the
  // removal wins.
  for (const [name, entry] of own) if (entry['tools:node'] === 'remove') permissions.delete(name);

  const { queries = [], application: [application = {}] = [] } = app;
  const intents = queries.flatMap(({ intent = [] }) => intent);
  const main = application.activity?.find(({ $ }) => $?.['android:name'] === '.MainActivity');
  // A filter can hold several data elements, and each becomes a line of its own.
  const getLinks = (filters: Filter[] = []) => filters.flatMap(({ data }) => getAttributes(data));
  // With configChanges "keyboard|orientation" this gives "change keyboard" and "change
  // orientation". A link is named by its host, or by its scheme where it has no host.
  return [
    ...listOwnCode(folder, 'android'),
    ...(application.$?.['android:usesCleartextTraffic'] === 'true' ? ['http pages'] : []),
    ...[...permissions].filter((name) => /\.permission\./.test(name)),
    ...(main?.$?.['android:configChanges'] ?? '').split('|').map((change) => `change ${change}`),
    ...getLinks(intents).map((data) => `query ${data['android:scheme']}`),
    ...getLinks(main?.['intent-filter']).map(
      (data) => `link ${data['android:host'] ?? data['android:scheme']}`,
    ),
  ];
}

// @ts-nocheck
// What only the app's own native code on Android can do: found in the generated project by its lines,
// and listed for the models, which play the phone without it.
import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import process from 'node:process';

const SOURCES = 'android/app/src/main';

const LINES = {
  'orders sent once': ['HttpClient.install()', 'isOneShot(): Boolean = true'],
  'activity takes new intents': ['forgetOldIntent(savedInstanceState)', 'setIntent(intent)'],
  'pages without a camera': ['add(PagePackage())', 'request.deny()'],
  'texts as wide as their letters': ['@style/AppText<', '"android:useBoundsForWidth"'],
  'errors end the app': ['app.errors.ErrorsPackage'],
};

const readAll = (folder) =>
  readdirSync(folder, { recursive: true })
    .filter((name) => /\.kt$|\bstyles\.xml$/.test(name))
    .map((name) => readFileSync(join(folder, name), 'utf8'));

/** The packages of the app's own modules, which the build finds by itself. */
const listModules = (folder) =>
  execFileSync(
    process.execPath,
    ['node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js', 'resolve'].concat(
      '--platform',
      'android',
      '--json',
    ),
    { cwd: folder, encoding: 'utf8' },
  );

/** Expo's plugin for Gradle ends every build at a module that lacks it. */
function checkVersionNames(folder) {
  for (const name of readdirSync(join(folder, 'modules'))) {
    const file = join(folder, 'modules', name, 'android/build.gradle');
    if (existsSync(file) && !/^\s*versionName /m.test(readFileSync(file, 'utf8')))
      throw new Error(`modules/${name}/android/build.gradle lacks a versionName in defaultConfig.`);
  }
}

export function listOwnCode(folder) {
  checkVersionNames(folder);
  const code = [...readAll(join(folder, SOURCES)), listModules(folder)].join('\n');
  for (const [ability, lines] of Object.entries(LINES)) {
    const missing = lines.find((line) => !code.includes(line));
    if (missing)
      throw new Error(
        `The Android project lacks "${missing}", so the app can't promise: ${ability}. Its plugin in plugins/ writes it.`,
      );
  }
  return Object.keys(LINES);
}

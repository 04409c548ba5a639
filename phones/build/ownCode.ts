// What only the app's own native code can do: found in the written projects and their modules by its
// lines, and listed for the models, which play the phone without it.
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import process from 'node:process';

type Platform = 'android' | 'apple';

const LINES: Record<Platform, Record<string, string[]>> = {
  android: {
    'orders sent once': ['HttpClient.install()', 'object HttpClient :'],
    'activity takes new intents': ['forgetOldIntent(savedInstanceState)', 'setIntent(intent)'],
    'pages without a camera': ['add(PagePackage())', 'request.deny()'],
    'texts as wide as their letters': ['@style/AppText<', '"android:useBoundsForWidth"'],
    'errors end the app': ['app.errors.ErrorsPackage'],
    'web pages forget members': [
      '"app.pages.WebPagesModule"',
      'class WebPagesModule :',
      'deleteAllData()',
    ],
  },
  apple: {
    'web pages forget members': [
      '"podName":"WebPages"',
      '"class":"WebPagesModule"',
      'class WebPagesModule:',
      'removeData(',
    ],
  },
};

/** Where the platform's own code lies, and how its files are called. */
const SOURCES: Record<Platform, { folders: string[]; names: RegExp }> = {
  android: { folders: ['android/app/src/main', 'modules'], names: /\.kt$|\bstyles\.xml$/ },
  apple: { folders: ['ios', 'modules'], names: /\.swift$/ },
};

/** The client that was tried on a real OkHttp: the beginning of its source's SHA-1. */
const TRIED_CLIENT = '7c0791c5eaf9';

const findFiles = (folder: string, names: RegExp): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => names.test(name))
    .map((name) => join(folder, name));

const readCode = (file: string) => readFileSync(file, 'utf8').replace(/^\s*\/\/.*$/gm, '');

/** The packages and modules that the build finds by itself. */
const listModules = (folder: string, platform: Platform): string =>
  execFileSync(
    process.execPath,
    ['node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js', 'resolve'].concat(
      '--platform',
      platform,
      '--json',
    ),
    { cwd: folder, encoding: 'utf8' },
  );

/** Expo's plugin for Gradle ends every build at a module that lacks it. */
function checkVersionNames(folder: string) {
  for (const name of readdirSync(join(folder, 'modules'))) {
    const file = join(folder, 'modules', name, 'android/build.gradle');
    if (existsSync(file) && !/^\s*versionName /m.test(readFileSync(file, 'utf8')))
      throw new Error(`modules/${name}/android/build.gradle lacks a versionName in defaultConfig.`);
  }
}

/** No line tells whether orders go out once, and no model runs this code. */
function checkHttpClient(folder: string) {
  const [file = ''] = findFiles(join(folder, 'android/app/src/main'), /\bHttpClient\.kt$/);
  const source = readFileSync(file, 'utf8').replace(/^package .+\n\n/, '');
  const hash = createHash('sha1').update(source).digest('hex').slice(0, 12);
  if (hash === TRIED_CLIENT) return;
  throw new Error(`plugins/kotlin/HttpClient.kt isn't the one that was tried. A fault in it lets members pay twice, and nothing else here would notice.
Try it on Java, with the real OkHttp and a server of your own, over HTTP/1.1 and HTTP/2:
- The connection breaks before the answer, and was used before: a POST, one of 200 kB and a DELETE without a body arrive once each.
- The server has closed the idle connection: an order with the backend's header arrives.
- Five requests are under way, and one of 200 kB is given up before its turn: it never arrives. Given up later, it ends.
- HTTP/2, an answer that takes 45 seconds, pings answered after 25: it arrives whole.
Then write '${hash}' as TRIED_CLIENT into phones/build/ownCode.ts.`);
}

/** Gives what the app's own code can do on the platform; throws where a part of it is missing. */
export function listOwnCode(folder: string, platform: Platform): string[] {
  checkVersionNames(folder);
  const { folders, names } = SOURCES[platform];
  const files = folders.flatMap((name) => findFiles(join(folder, name), names));
  const code = [...files.map(readCode), listModules(folder, platform)].join('\n');
  for (const [ability, lines] of Object.entries(LINES[platform])) {
    const missing = lines.find((line) => !code.includes(line));
    if (missing)
      throw new Error(
        `The native project (${platform}) lacks "${missing}", so the app can't promise: ${ability}. A plugin in plugins/ writes it, or a module in modules/ holds it.`,
      );
  }
  if (platform === 'android') checkHttpClient(folder);
  return Object.keys(LINES[platform]);
}

// The release scripts of the phones, with animations in plain script: Reanimated and Worklets
// keep a second engine for them, which only exists in the native apps. Both bring plain
// versions for the browser; these are taken, and the small files beside this one complete them.
const fs = require('node:fs');
const path = require('node:path');
const config = require('../../metro.config.js');

const root = path.join(__dirname, '../..');
const within = (name) => `${path.sep}node_modules${path.sep}${name}${path.sep}`;
const replacements = {
  [`${within('react-native-worklets')}src${path.sep}threads.ts`]: 'threads.js',
  [`${within('react-native-reanimated')}src${path.sep}common${path.sep}constants${path.sep}platform.ts`]:
    'platform.js',
  [`${within('react-native-reanimated')}src${path.sep}PropsRegistryGarbageCollector.ts`]:
    'garbage.js',
};

for (const file of Object.keys(replacements)) {
  if (!fs.existsSync(path.join(root, file)))
    throw new Error(
      `${file.slice(1)} is gone: find out what plays its part now, and name that in phones/build/metro.config.js.`,
    );
}

config.resolver.resolveRequest = (context, name, platform) => {
  const isOurs = context.originModulePath.startsWith(__dirname);
  const isPlain =
    isOurs ||
    (name.startsWith('.') && context.originModulePath.includes(within('react-native-worklets')));
  const found = isPlain
    ? context.resolveRequest({ ...context, preferNativePlatform: false }, name, 'web')
    : context.resolveRequest(context, name, platform);
  const replacement = Object.keys(replacements).find((end) => found.filePath?.endsWith(end));
  if (!replacement || isOurs) return found;
  return { type: 'sourceFile', filePath: path.join(__dirname, replacements[replacement]) };
};

module.exports = config;

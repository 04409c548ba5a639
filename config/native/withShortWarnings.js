const { readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const SOURCE = 'android/src/main/java/com/swmansion/reanimated/NativeProxy.kt';
const LONG = '"synchronouslyUpdateUIProps failed for tag $viewTag", e)';
const SHORT = LONG.replace(', e)', ')');

/**
 * Android would freeze for moments: for each view that goes while it still moves, Reanimated writes
 * a whole stack trace, on the thread that draws. Its source is compiled with the app.
 */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (result) => {
      const file = join(dirname(require.resolve('react-native-reanimated/package.json')), SOURCE);
      const source = readFileSync(file, 'utf8');
      if (source.includes(LONG))
        writeFileSync(
          file,
          source.replace(LONG, () => SHORT),
        );
      else if (!source.includes(SHORT))
        throw new Error(
          `${SOURCE} has changed: see whether config/native/withShortWarnings is still needed`,
        );
      return result;
    },
  ]);

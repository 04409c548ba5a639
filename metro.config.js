const { getDefaultConfig } = require('expo/metro-config');

// Phones send with React Native's own fetch: Expo's refuses forms that carry
// files from the phone.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);

// EXPO_PUBLIC_ values are written into the bundle, so a cached module of one
// build must not reach a build with other values.
const isWritten = ([name]) => name.startsWith('EXPO_PUBLIC_');
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(isWritten).sort());

// A module loads when the first thing from it is used: the start doesn't wait for
// the screens and libraries behind the first tab.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;

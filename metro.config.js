const { getDefaultConfig } = require('expo/metro-config');

// Phones send with React Native's own fetch: Expo's refuses forms that carry
// files from the phone.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);

// EXPO_PUBLIC_ values are written into the bundle, so a cached module of a
// demo build must not reach another build.
config.cacheVersion = `own-fetch, demo:${process.env.EXPO_PUBLIC_DEMO ?? ''}`;

// A module loads when the first thing from it is used, so the start doesn't wait
// for the screens behind the first one.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// EXPO_PUBLIC_ values are written into the bundle, so a cached module of a
// demo build must not reach another build.
config.cacheVersion = `demo:${process.env.EXPO_PUBLIC_DEMO ?? ''}`;

module.exports = config;

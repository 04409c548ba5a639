/**
 * Sets up two Jest projects, the app on Expo's Android preset and the backend in plain Node, which
 * share the client settings and the ~/ alias. The names listed first are exempt from the rule that
 * leaves packages untransformed; they match as prefixes, so 'expo' covers expo-font too.
 */
const transformed = [
  'react-native',
  '@react-native',
  '@react-navigation',
  'expo',
  '@expo',
  '@gorhom',
  '@native-html',
  'stringify-entities',
  'character-entities',
  'supercluster',
  'kdbush',
  'redux',
  'react-redux',
];

/**
 * The first matching pattern wins, so the device patterns must stand before the general one:
 * ~/platform/device/x is tried as x.web, then as x.
 */
const app = {
  displayName: 'app',
  preset: 'jest-expo/android',
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/backend/', '/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  moduleNameMapper: {
    // Tests run on the simulated device, like the browser build.
    '^~/(platform/device/[a-z-]+)$': ['<rootDir>/$1.web', '<rootDir>/$1'],
    '^(\\.{1,2}/.*device/[a-z-]+)$': ['$1.web', '$1'],
    '^~/(.*)$': '<rootDir>/$1',
  },
  setupFiles: ['./jest.client.js', './jest.setup.js'],
  transformIgnorePatterns: [
    `/node_modules/(?!(${transformed.join('|')}))`,
    '/node_modules/react-native-reanimated/plugin/',
  ],
};

/**
 * Of the installed packages, only expo/virtual goes through Babel here.
 */
const backend = {
  displayName: 'backend',
  setupFiles: ['./jest.client.js'],
  testEnvironment: 'node',
  testMatch: ['<rootDir>/backend/**/*.test.ts'],
  moduleNameMapper: { '^~/(.*)$': '<rootDir>/$1' },
  transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
  transformIgnorePatterns: ['/node_modules/(?!expo/virtual)'],
};

// Generous, since a slow machine fails no test.
module.exports = { testTimeout: 30_000, projects: [app, backend] };

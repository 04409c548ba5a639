/**
 * Replaces native modules before the app's tests run, so that components render without a device.
 * This helper makes a module whose default export and listed names are all React Native's plain
 * View: with 'Marker' it gives default and Marker. Its name must start with "mock", because Jest
 * hoists the mocks above other code and rejects factories that use other outside variables. For
 * the same reason View is required inside it.
 */
const mockViews = (...names) => {
  const { View } = require('react-native');
  return {
    __esModule: true,
    default: View,
    ...Object.fromEntries(names.map((name) => [name, View])),
  };
};
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...require('@gorhom/bottom-sheet/mock'),
}));
jest.mock('react-native-maps', () => mockViews('Marker'));
jest.mock('react-native-webview', () => mockViews('WebView'));
jest.mock('react-native-pdf', () => mockViews());
// Android's picker is opened by a call and not rendered, so it needs functions besides the view.
jest.mock('@react-native-community/datetimepicker', () => ({
  ...mockViews(),
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));
jest.mock('expo-video', () => ({ ...mockViews('VideoView'), useVideoPlayer: () => ({}) }));
require('react-native-gesture-handler/jestSetup');
jest.mock('react-native/Libraries/Components/ToastAndroid/NativeToastAndroid', () => ({
  __esModule: true,
  default: { getConstants: () => ({ SHORT: 0, LONG: 1 }), show: jest.fn() },
}));
// Icons draw their glyph at once, not after a font has been loaded.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
// Starting modules ask the backend at once: a test brings its own answers or is offline.
globalThis.fetch = async () => {
  // Since the function is async, callers get a rejected promise, as with a real fetch that has no
  // network.
  throw new TypeError('Network request failed');
};

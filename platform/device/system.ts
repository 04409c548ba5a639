/*
 * Gives the app the system services of React Native, narrowed to what it uses, and tells platform
 * and version in a form that can be compared.
 */
import {
  type KeyboardEventListener,
  type KeyboardEventName,
  type KeyboardMetrics,
  Platform,
  Keyboard as SystemKeyboard,
} from 'react-native';

export { Appearance, AppState, BackHandler } from 'react-native';

/**
 * The annotation hides the keyboard's other members, so callers can't come to depend on them.
 */
export const Keyboard: {
  addListener(event: KeyboardEventName, listener: KeyboardEventListener): { remove(): void };
  dismiss(): void;
  isVisible(): boolean;
  metrics(): KeyboardMetrics | undefined;
} = SystemKeyboard;

/**
 * Whatever is not iOS counts as Android.
 */
export const os = (): 'android' | 'ios' => (Platform.OS === 'ios' ? 'ios' : 'android');

/** The API level on Android (33 is Android 13), the major version on iOS. */
export const osVersion = (): number => Number.parseInt(String(Platform.Version), 10);

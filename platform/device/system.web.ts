/*
 * Plays the system services in a browser on top of the simulated device. Events of the device
 * update the app state and keyboard height kept here and reach the app's listeners in React
 * Native's shape, while back handlers and exits are passed on to the device.
 */
import type { AppStateStatus, KeyboardEvent, KeyboardEventName } from 'react-native';
import {
  addBackHandler,
  type BackPressHandler,
  device,
  listen,
  record,
} from '../device/simulated-device';

export { Appearance } from 'react-native';

export const os = () => device.state.os;
export const osVersion = () => Number.parseInt(device.state.osVersion, 10);

/**
 * Events tell only of changes, so a page loaded in a hidden tab has to be asked for its state.
 */
let appState: AppStateStatus =
  typeof document !== 'undefined' && document.visibilityState === 'hidden'
    ? 'background'
    : 'active';
// Registered while the module loads, ahead of listeners added through `AppState`: they run in that
// order, so `currentState` is already new when they are called.
listen('appState', (next) => {
  appState = next;
});

export const AppState = {
  get currentState() {
    return appState;
  },
  isAvailable: true,
  addEventListener: (type: string, listener: (state: AppStateStatus) => void) =>
    type === 'change' ? listen('appState', listener) : { remove() {} },
};

export const BackHandler = {
  addEventListener: (_event: 'hardwareBackPress', handler: BackPressHandler) =>
    addBackHandler(handler),
  exitApp: () => record('system', 'exitApp'),
};

let keyboardHeight = 0;
listen('keyboard', (height) => {
  keyboardHeight = height;
});

/**
 * The keyboard lies at the window's lower edge: in a window 800 high, one of 300 starts at
 * `screenY` 500.
 */
function keyboardEvent(height: number): KeyboardEvent {
  const { innerWidth = 0, innerHeight = 0 } = typeof window === 'undefined' ? {} : window;
  const endCoordinates = {
    screenX: 0,
    screenY: innerHeight - height,
    width: innerWidth,
    height,
  };
  return { duration: 0, easing: 'keyboard', endCoordinates } as KeyboardEvent;
}

export const Keyboard = {
  addListener(event: KeyboardEventName, listener: (event: KeyboardEvent) => void) {
    // `keyboardDidShow` gives 'shown'; a name with another ending, such as
    // `keyboardDidChangeFrame`, gives '', which equals neither state, so its listener is never
    // called.
    const reported = event.endsWith('Show') ? 'shown' : event.endsWith('Hide') ? 'hidden' : '';
    return listen('keyboard', (height) => {
      if (reported !== (height > 0 ? 'shown' : 'hidden')) return;
      // Android reports only what has happened, never what is about to.
      if (event.startsWith('keyboardWill') && os() === 'android') return;
      listener(keyboardEvent(height));
    });
  },
  dismiss() {
    const field = typeof document === 'undefined' ? null : document.activeElement;
    // A button that opens a list keeps the focus, so that it can come back.
    if (field?.matches('input, textarea')) (field as HTMLElement).blur();
    // Skipped when the keyboard is down already, since a height of 0 would tell listeners of
    // another hiding.
    if (keyboardHeight > 0) device.keyboard(0);
  },
  isVisible: () => keyboardHeight > 0,
  metrics: () => (keyboardHeight > 0 ? keyboardEvent(keyboardHeight).endCoordinates : undefined),
};

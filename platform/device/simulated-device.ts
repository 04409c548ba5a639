/**
 * The phone that the browser build and the unit tests run on. The `.web` twins
 * of the services ask it for everything a phone would do by itself; people and
 * tests drive it as `globalThis.device`.
 */
export type Status = 'undetermined' | 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';
export type Permission =
  'camera' | 'location' | 'notifications' | 'calendar' | 'storage' | 'tracking';

export interface Message {
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
  messageId?: string;
}

export interface DeviceState {
  os: 'android' | 'ios';
  /** API level on Android, system version on iOS. */
  osVersion: string;
  permissions: Record<Permission, Status>;
  /** What the member answers when the system asks; `granted` where nothing is given. */
  answers: Partial<Record<Permission, Status>>;
  /** Null: no fix. */
  position: { latitude: number; longitude: number } | null;
  locationServices: boolean;
  online: boolean;
  /** What started the app; reported again after a restart, as phones do. */
  initialLink?: string;
  initialPush?: Message;
  /** Answers of the sign-in services; a record with a `code` is a failure. */
  apple: object;
  google: object;
  facebook: object;
  share: 'done' | 'dismissed';
  review: boolean;
  update: boolean;
  /** What the camera takes; a built-in receipt when absent. */
  photo?: { base64: string; width: number; height: number };
  /** Laid over the built-in device information. */
  info: Record<string, unknown>;
}

export interface Call {
  service: string;
  name: string;
  args: unknown[];
}

export interface SimulatedDevice {
  readonly state: DeviceState;
  set(change: Partial<DeviceState>): void;
  /** What the app asked of the device, oldest first. */
  readonly calls: Call[];
  /** Holds a code in front of the open camera view. */
  scan(text: string): void;
  push(message: Message, how?: 'foreground' | 'tapped'): void;
  /** Opens a link while the app runs. */
  link(url: string): void;
  appState(state: 'active' | 'background'): void;
  /** Presses the hardware back button; false: no handler took it. */
  back(): boolean;
  /** Shows the keyboard at this height; 0 hides it. */
  keyboard(height: number): void;
  /** How the running app is dressed; only demo builds offer it. */
  theme?: Theme;
}

export interface Theme {
  /** Id of the theme that the app wears. */
  getWorn(): string | undefined;
  /** Dresses the app anew at once, as the theme picker does. */
  wear(id: string): void;
}

/** Events from the device to the services. */
interface Events {
  scan: string;
  push: { message: Message; how: 'foreground' | 'tapped' };
  link: string;
  appState: 'active' | 'background';
  keyboard: number;
  state: DeviceState;
  call: Call;
}

export interface Subscription {
  remove(): void;
}

const defaults = (): DeviceState => ({
  os: 'android',
  osVersion: '34',
  permissions: {
    camera: 'undetermined',
    location: 'undetermined',
    notifications: 'undetermined',
    calendar: 'undetermined',
    storage: 'undetermined',
    tracking: 'undetermined',
  },
  answers: {},
  position: { latitude: 48.2082, longitude: 16.3738 },
  locationServices: true,
  online: true,
  apple: { identityToken: 'gina' },
  google: { idToken: 'gina' },
  facebook: { accessToken: 'gina' },
  share: 'done',
  review: true,
  update: false,
  info: {},
});

const STORAGE_KEY = 'device';
const session = typeof sessionStorage === 'undefined' ? undefined : sessionStorage;
const page = typeof document === 'undefined' ? undefined : document;

function merge(state: DeviceState, change: Partial<DeviceState>): DeviceState {
  return {
    ...state,
    ...change,
    permissions: { ...state.permissions, ...change.permissions },
  };
}

function readStored(): Partial<DeviceState> {
  try {
    return JSON.parse(session?.getItem(STORAGE_KEY) ?? '{}');
  } catch (error) {
    console.warn('The stored state of the simulated device is not readable', error);
    return {};
  }
}

type Listener<K extends keyof Events> = (event: Events[K]) => void;
const listeners = new Map<keyof Events, Set<Listener<never>>>();

export function listen<K extends keyof Events>(event: K, listener: Listener<K>): Subscription {
  const registered = listeners.get(event) ?? new Set();
  listeners.set(event, registered.add(listener));
  return { remove: () => registered.delete(listener) };
}

function emit<K extends keyof Events>(event: K, value: Events[K]) {
  for (const listener of [...(listeners.get(event) ?? [])]) listener(value as never);
}

export type BackPressHandler = (event: {
  type: string;
  timeStamp: number;
}) => boolean | null | undefined;
const backHandlers: BackPressHandler[] = [];

export function addBackHandler(handler: BackPressHandler): Subscription {
  backHandlers.push(handler);
  return {
    remove() {
      const index = backHandlers.lastIndexOf(handler);
      if (index >= 0) backHandlers.splice(index, 1);
    },
  };
}

let state = merge(defaults(), readStored());
const calls: Call[] = [];

export const device: SimulatedDevice = {
  get state() {
    return state;
  },
  set(change) {
    state = merge(state, change);
    session?.setItem(STORAGE_KEY, JSON.stringify(state));
    emit('state', state);
  },
  calls,
  scan: (text) => emit('scan', text),
  push: (message, how = 'foreground') => emit('push', { message, how }),
  link: (url) => emit('link', url),
  appState(next) {
    if (!page) return emit('appState', next);
    const visibility = next === 'active' ? 'visible' : 'hidden';
    Object.defineProperty(page, 'visibilityState', { value: visibility, configurable: true });
    page.dispatchEvent(new Event('visibilitychange'));
  },
  back() {
    const event = { type: 'hardwareBackPress', timeStamp: Date.now() };
    return [...backHandlers].reverse().some((handler) => handler(event) === true);
  },
  keyboard: (height) => emit('keyboard', height),
};

page?.addEventListener('visibilitychange', () =>
  emit('appState', page.visibilityState === 'hidden' ? 'background' : 'active'),
);

// Dialogs keep the key to themselves.
page?.defaultView?.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape' && device.state.os === 'android') device.back();
});

globalThis.device = device;

export function record(service: string, name: string, ...args: unknown[]) {
  const call = { service, name, args };
  calls.push(call);
  emit('call', call);
}

/** The system's permission prompt, shown only while the app may still ask. */
export function askPermission(permission: Permission): Status {
  const status = state.permissions[permission];
  if (status !== 'undetermined' && status !== 'denied') return status;
  record('permissions', 'prompt', permission);
  const answer = state.answers[permission] ?? 'granted';
  device.set({ permissions: { ...state.permissions, [permission]: answer } });
  return answer;
}

/** What the simulated sign-in sheet answers; a `code` in the answer is a failure. */
export function answerSignIn<Answer extends object>(service: 'apple' | 'google' | 'facebook') {
  record(service, 'signIn');
  const answer = state[service] as Answer & { code?: string };
  if (answer.code) throw Object.assign(new Error('Sign-in failed'), { code: answer.code });
  return answer;
}

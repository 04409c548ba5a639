// The global scope of the phones' script engine (Hermes): what Node has beyond it is hidden while
// the app runs, and everything that the app adds is gone when it ends.

/** Globals of Node that no phone has; React Native and Expo bring their own versions of some. */
const ABSENT = [
  'AbortController',
  'AbortSignal',
  'Blob',
  'BroadcastChannel',
  'Buffer',
  'ByteLengthQueuingStrategy',
  'CompressionStream',
  'CountQueuingStrategy',
  'Crypto',
  'CryptoKey',
  'CustomEvent',
  'DOMException',
  'DecompressionStream',
  'Event',
  'EventTarget',
  'File',
  'FormData',
  'Headers',
  'MessageChannel',
  'MessageEvent',
  'MessagePort',
  'Performance',
  'PerformanceEntry',
  'PerformanceMark',
  'PerformanceMeasure',
  'PerformanceObserver',
  'PerformanceObserverEntryList',
  'PerformanceResourceTiming',
  'ReadableStream',
  'ReadableStreamDefaultReader',
  'Request',
  'Response',
  'SubtleCrypto',
  'TextDecoder',
  'TextDecoderStream',
  'TextEncoderStream',
  'TransformStream',
  'URL',
  'URLSearchParams',
  'WebAssembly',
  'WebSocket',
  'WritableStream',
  'clearImmediate',
  'crypto',
  'fetch',
  'global',
  'navigator',
  'process',
  'queueMicrotask',
  'setImmediate',
  'structuredClone',
  'SharedArrayBuffer',
  'Atomics',
  'FinalizationRegistry',
];
const ABSENT_INTL = [
  'DisplayNames',
  'DurationFormat',
  'ListFormat',
  'Locale',
  'PluralRules',
  'RelativeTimeFormat',
  'Segmenter',
  'supportedValuesOf',
];

const put = (name: string, value: unknown) =>
  Object.defineProperty(globalThis, name, {
    value,
    writable: true,
    configurable: true,
    enumerable: false,
  });

const node = {
  setTimeout: globalThis.setTimeout,
  clearTimeout: globalThis.clearTimeout,
  setInterval: globalThis.setInterval,
};
/** The script's prelude declares some names with `var`: these can be set, not deleted. */
const isFixed = (name: PropertyKey) =>
  Object.getOwnPropertyDescriptor(globalThis, name)?.configurable === false;
const hide = (name: PropertyKey) => {
  if (isFixed(name)) Reflect.set(globalThis, name, undefined);
  else Reflect.deleteProperty(globalThis, name);
};

/** Node's own timers, for what must go on when the app has ended. */
export const { setTimeout: setNodeTimeout } = node;

/** The natives' own timers: they end with the app, but go on while Android's script has none. */
const nativeTimers = new Set<NodeJS.Timeout>();
export function setNativeTimeout(run: () => void, delay = 0) {
  const timer = node.setTimeout(() => {
    nativeTimers.delete(timer);
    run();
  }, delay);
  nativeTimers.add(timer);
}

/** Sets the scope up; `areTimersStill` says when none of the script's timers may fire. */
export function openScope(globals: object, areTimersStill: () => boolean) {
  const before = Object.getOwnPropertyDescriptors(globalThis);
  const { process } = globalThis;
  const intl = Object.getOwnPropertyDescriptors(Intl);
  const { console: log, performance } = globalThis;
  const timers = new Set<NodeJS.Timeout>();
  /** What has come due meanwhile, by the timer's id. */
  const due = new Map<number, () => void>();
  const startWith =
    (start: (fire: () => void, delay?: number) => NodeJS.Timeout) =>
    <Values extends unknown[]>(
      run: (...values: Values) => void,
      delay?: number,
      ...values: Values
    ) => {
      const fire = () => {
        if (areTimersStill()) due.set(id, () => run(...values));
        else run(...values);
      };
      const timer = start(fire, delay);
      const id = timer[Symbol.toPrimitive]();
      timers.add(timer);
      return id;
    };
  /** Node has one list for both kinds. */
  const stop = (id: number) => {
    due.delete(id);
    node.clearTimeout(id);
  };
  const setTimeout = startWith(node.setTimeout);
  for (const name of ABSENT) hide(name);
  for (const name of ABSENT_INTL) Reflect.deleteProperty(Intl, name);
  const scope = {
    setTimeout,
    clearTimeout: stop,
    setInterval: startWith(node.setInterval),
    clearInterval: stop,
    global: globalThis,
    window: globalThis,
    self: globalThis,
    console: { ...log },
    performance: { now: () => performance.now(), timeOrigin: performance.timeOrigin },
    requestAnimationFrame: (run: (time: number) => void) =>
      setTimeout(() => run(performance.now()), 16),
    cancelAnimationFrame: stop,
    requestIdleCallback: (run: (deadline: object) => void) =>
      setTimeout(() => run({ timeRemaining: () => 50, didTimeout: false }), 1),
    cancelIdleCallback: stop,
    HermesInternal: {
      hasPromise: () => true,
      useEngineQueue: () => true,
      enablePromiseRejectionTracker() {},
      getRuntimeProperties: () => ({
        'OSS Release Version': '0.17.0',
        Build: 'Release',
        'Bytecode Version': 98,
      }),
    },
    ...globals,
  };
  for (const [name, value] of Object.entries(scope)) put(name, value);
  const close = () => {
    for (const timer of [...timers, ...nativeTimers]) node.clearTimeout(timer);
    nativeTimers.clear();
    due.clear();
    // Symbols, too: packages keep their contexts there, and with them all of the app that has ended.
    for (const name of Reflect.ownKeys(globalThis)) if (!(name in before)) hide(name);
    for (const [name, descriptor] of Object.entries(before))
      if (!isFixed(name)) Object.defineProperty(globalThis, name, descriptor);
    globalThis.process = process;
    Object.defineProperties(Intl, intl);
  };
  /** Fires what has come due, one after the other. */
  function wakeTimers() {
    const [next] = due;
    if (!next || areTimersStill()) return;
    const [id, run] = next;
    due.delete(id);
    setNativeTimeout(wakeTimers);
    run();
  }
  return { close, wakeTimers };
}

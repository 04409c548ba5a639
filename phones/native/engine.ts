// @ts-nocheck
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

const put = (name, value) =>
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
  clearInterval: globalThis.clearInterval,
};
/** The script's prelude declares some names with `var`: these can be set, not deleted. */
const isFixed = (name) => Object.getOwnPropertyDescriptor(globalThis, name)?.configurable === false;
const hide = (name) => {
  if (isFixed(name)) globalThis[name] = undefined;
  else delete globalThis[name];
};

/** Node's own timers, for what must go on when the app has ended. */
export const { setTimeout: setNodeTimeout } = node;

/** Sets the scope up and returns the function that takes it back. */
export function openScope(globals) {
  const before = Object.getOwnPropertyDescriptors(globalThis);
  const { process } = globalThis;
  const intl = Object.getOwnPropertyDescriptors(Intl);
  const { console: log, performance } = globalThis;
  const timers = new Set();
  const keep = (start, stop) => [
    (run, delay, ...values) => {
      const timer = start(run, delay, ...values);
      timers.add(timer);
      return timer[Symbol.toPrimitive]();
    },
    (id) => stop(id),
  ];
  const [setTimeout, clearTimeout] = keep(node.setTimeout, node.clearTimeout);
  const [setInterval, clearInterval] = keep(node.setInterval, node.clearInterval);
  for (const name of ABSENT) hide(name);
  for (const name of ABSENT_INTL) delete Intl[name];
  const scope = {
    ...{ setTimeout, clearTimeout, setInterval, clearInterval },
    global: globalThis,
    window: globalThis,
    self: globalThis,
    console: { ...log },
    performance: { now: () => performance.now(), timeOrigin: performance.timeOrigin },
    requestAnimationFrame: (run) => setTimeout(() => run(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    requestIdleCallback: (run) =>
      setTimeout(() => run({ timeRemaining: () => 50, didTimeout: false }), 1),
    cancelIdleCallback: clearTimeout,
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
  return () => {
    for (const timer of timers) node.clearTimeout(timer);
    for (const name of Object.getOwnPropertyNames(globalThis)) if (!(name in before)) hide(name);
    for (const [name, descriptor] of Object.entries(before))
      if (!isFixed(name)) Object.defineProperty(globalThis, name, descriptor);
    globalThis.process = process;
    Object.defineProperties(Intl, intl);
  };
}

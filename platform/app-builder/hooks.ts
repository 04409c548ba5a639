import { extractNamedExports } from './namedExports';
import { comparePriorities } from './priorities';
import type { App, ExtensionRoot, Registry } from './types';

type HookName = 'appWillMount' | 'appDidMount' | 'appDidFinishLaunching' | 'appWillUnmount';

/** Hooks that keep the script thread busy for longer are named in development builds. */
const SLOW_HOOK_MS = 20;

/** An export of every extension that has it, by extension name, lowest priority first. */
export const getByPriority = <Name extends HookName | 'render' | 'renderProvider'>(
  extensions: Registry,
  name: Name,
) =>
  Object.entries(extractNamedExports(extensions, name)).sort(([, a], [, b]) =>
    comparePriorities(a, b),
  );

/** Calls the hook of every extension; rejections are reported, a throwing hook goes to `onThrow`. */
function callHooks<Name extends HookName>(
  extensions: Registry,
  name: Name,
  call: (hook: NonNullable<ExtensionRoot[Name]>) => unknown,
  onThrow?: (error: unknown) => never,
): unknown[] {
  return getByPriority(extensions, name).map(([extension, hook]) => {
    const report = (error: unknown) => console.error(`${name} of ${extension} failed:`, error);
    const started = Date.now();
    let result: unknown;
    try {
      result = call(hook);
    } catch (error) {
      report(error);
      onThrow?.(error);
    }
    const duration = Date.now() - started;
    if (__DEV__ && duration > SLOW_HOOK_MS) {
      console.debug(`${name} of ${extension} took ${duration} ms`);
    }
    Promise.resolve(result).catch(report);
    return result;
  });
}

const stopStart = (error: unknown) => {
  throw error;
};

/** Resolves when every extension is ready for the first render; rejects with the first failure. */
export async function prepareExtensions(extensions: Registry, app: App) {
  await Promise.all(callHooks(extensions, 'appWillMount', (hook) => hook(app), stopStart));
}

/** Throws the error of the first `appDidMount` that throws; later failures stop nothing. */
export function startExtensions(extensions: Registry, app: App) {
  callHooks(extensions, 'appDidMount', (hook) => hook(app), stopStart);
  callHooks(extensions, 'appDidFinishLaunching', (hook) => hook(app));
}

export function stopExtensions(extensions: Registry) {
  callHooks(extensions, 'appWillUnmount', (hook) => hook());
}

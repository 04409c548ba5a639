// Binds the modules of packages that have no specification, only native code.
import type { ModelsByName, System } from '../../types';
import { type OldMethod, readOldSignatures } from '../signatures/older';
import { type Calls, countArguments, readModel } from './calls';

const PACKAGES = ['react-native-device-info', 'react-native-fbsdk-next'];

const findMismatch = (kind: OldMethod['kinds'][number], value: unknown, at: number) => {
  // Null and undefined fit a string or an object only; object takes any value. Undefined for a
  // number at index 0 gives "argument 1 is undefined, not number".
  const isFitting =
    value === undefined || value === null
      ? kind === 'string' || kind === 'object'
      : kind === 'object' || typeof value === kind;
  return isFitting ? undefined : `argument ${at + 1} is ${typeof value}, not ${kind}`;
};

export function createOldBinding(os: System, models: ModelsByName, { bind }: Calls) {
  // If two packages had a module of the same name, the later one would win.
  const signatures: ReturnType<typeof readOldSignatures> = Object.assign(
    {},
    ...PACKAGES.map((name) => readOldSignatures(os, name)),
  );

  return (name: string) => {
    const signature = signatures[name];
    // Undefined tells the caller that no old package has the module.
    if (!signature) return undefined;
    const model = models[name];
    const constants = readModel(model, 'constants') ?? {};
    // A copy, so methods can be added without changing the model; a method replaces a constant of
    // the same name.
    const module: Record<string, unknown> = { ...constants };
    for (const [method, { kinds, hasPromise = false, isSync }] of Object.entries(signature))
      module[method] = bind({
        label: `${name}.${method}`,
        // The kinds can be walked instead of the arguments, as the count has already proved equal.
        check: (args) =>
          countArguments(args, kinds.length) ??
          kinds.map((kind, at) => findMismatch(kind, args[at], at)).find(Boolean),
        answer: method === 'getConstants' ? () => constants : readModel(model, method),
        hasPromise,
        isVoid: !hasPromise && !isSync,
      });
    return module;
  };
}

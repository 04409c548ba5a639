// Binds the modules for which the installed packages have a specification of React Native.
import type { ModelsByName, System } from '../../types';
import { findTurboMismatch, readTurboSignatures } from '../signatures/reactNative';
import { type Calls, countArguments, readModel } from './calls';

export function createTurboBinding(os: System, models: ModelsByName, { refuse, bind }: Calls) {
  const { modules, components } = readTurboSignatures(os);

  function bindTurboModule(name: string) {
    const signature = modules[name];
    const model = models[name];
    // Without a specification, the name is reported only if a model describes it; the caller gets
    // undefined either way.
    if (!signature) {
      if (model) refuse(`No package has a native ${name}`, 'package');
      return undefined;
    }
    const module: Record<string, unknown> = {};
    for (const { name: method, typeAnnotation } of signature.spec.methods) {
      // Some methods have their function type within another annotation, which is taken off here.
      const { params, returnTypeAnnotation: result } =
        typeAnnotation.type === 'FunctionTypeAnnotation'
          ? typeAnnotation
          : typeAnnotation.typeAnnotation;
      const own = readModel(model, method);
      /** Constants are checked, too: a forgotten one would look like a fault of the app. */
      const getConstants = () => {
        // Called with the model as this, unlike the other answers, which get the this of the
        // script's call. Without a function in the model, an empty object is checked.
        const constants: unknown = typeof own === 'function' ? own.call(model) : {};
        const mismatch = findTurboMismatch(result, constants, signature, `the model's ${name}`);
        // Reported but not thrown: the app goes on with these constants.
        if (mismatch) refuse(mismatch, 'model');
        return constants;
      };
      module[method] = bind({
        label: `${name}.${method}`,
        // Optional parameters count, too: for two parameters, one argument gives "called with 1
        // arguments (expected 2)" before any value is looked at.
        check: (args) =>
          countArguments(args, params.length) ??
          params
            .map((part, at) =>
              findTurboMismatch(part.typeAnnotation, args[at], signature, part.name, part.optional),
            )
            .find(Boolean),
        answer: method === 'getConstants' ? getConstants : own,
        hasPromise: result.type === 'PromiseTypeAnnotation',
        isVoid: result.type === 'VoidTypeAnnotation',
      });
    }
    // No model sends such an event.
    for (const { name: event } of signature.spec.eventEmitters)
      module[event] = () => ({ remove() {} });
    // Comes after the events, since module must hold all known names before the model's are
    // compared with it.
    for (const method of Object.keys(model ?? {}))
      if (!(method in module)) refuse(`No package has ${name}.${method}`, 'package');
    return module;
  }

  return { bindTurboModule, components };
}

// @ts-nocheck
// Joins the models with the signatures: what the app calls must exist in the installed packages and
// get arguments of the right number and kind, as on a phone. What doesn't fit is reported with what
// to do about it: mostly after the update of a package.
import { setNativeTimeout } from './engine';
import { findExpoMismatch, readExpoSignatures } from './signatures/expo';
import { readOldSignatures } from './signatures/older';
import { findTurboMismatch, readTurboSignatures } from './signatures/reactNative';
import { ANY_VIEW, findSetterMismatches, readAndroidSetters } from './signatures/setters';

const OLD_PACKAGES = ['react-native-device-info', 'react-native-fbsdk-next'];
const ADVICE = {
  call: "The installed package wants another call: change the caller, mostly in platform/device, or the package's version.",
  model:
    "Describe in phones/native/models what it answers, after a look at the package's native source.",
  package:
    'The installed package has renamed or dropped it: look for its successor, then change the caller and the model in phones/native/models.',
};
const isPromise = (value) => typeof value?.then === 'function';

export function createBinding(phone, models) {
  const { os, report } = phone;
  const turbo = readTurboSignatures(os);
  const expo = readExpoSignatures(os);
  const old = Object.assign({}, ...OLD_PACKAGES.map((name) => readOldSignatures(os, name)));
  /** iPhones draw a default value in place of one that they can't read. */
  const setters = os === 'android' ? readAndroidSetters() : {};

  // Reports at once and hands the error back, so the caller decides whether to throw, reject or
  // carry on. A stale name in a model is reported without stopping the app.
  const refuse = (message, advice) => {
    report('native', `${message}. ${advice}`);
    return new TypeError(message);
  };

  /** Runs a model once the arguments are checked. */
  const bind = (module, name, check, model, { hasPromise, isVoid }) =>
    function (...args) {
      // The arguments are checked before the phone is asked whether the call is mute, so a wrong
      // call is refused even when no answer would come.
      const mismatch = check(args);
      if (mismatch) {
        const error = refuse(`${module}.${name}: ${mismatch}`, ADVICE.call);
        // A function with a promise must not throw within the call: a catch on the promise would
        // miss the error.
        if (hasPromise) return Promise.reject(error);
        throw error;
      }
      // A callback among the arguments isn't called either.
      if (phone.isMute(`${module}.${name}`))
        return hasPromise ? new Promise(() => undefined) : undefined;
      if (!model) {
        // A call declared void passes without a model. Anything else would hand the app an
        // undefined that no native gave, so it is refused.
        if (isVoid) return undefined;
        const error = refuse(`${module}.${name} has no model`, ADVICE.model);
        if (hasPromise) return Promise.reject(error);
        throw error;
      }
      if (!hasPromise) return model.apply(this, args);
      // Natives answer later, never within the call.
      return new Promise((resolve, reject) => {
        // The native timer runs even while the script's own timers are held back. It is cleared
        // when the scope closes, so no pending model runs after the app has ended.
        setNativeTimeout(() => {
          try {
            const answer = model.apply(this, args);
            // An undefined answer reaches the app as null. A promise from the model is unwrapped
            // first, since resolving with it directly would let its undefined through.
            if (isPromise(answer)) answer.then((value) => resolve(value ?? null), reject);
            else resolve(answer ?? null);
          } catch (error) {
            reject(error);
          }
        });
      });
    };

  // With least 1 and most 3, a call without arguments gives "called with 0 arguments (expected 1
  // to 3)"; equal bounds print a single number.
  const countArguments = (args, least, most) =>
    args.length < least || args.length > most
      ? `called with ${args.length} arguments (expected ${least === most ? least : `${least} to ${most}`})`
      : undefined;

  /** Constants are checked, too: a forgotten one would look like a fault of the app. */
  const bindConstants = (name, signature, model, type) => () => {
    // A model without constants is checked as an empty object. A mismatch is only reported; the
    // app still gets the constants as they are.
    const constants = model.getConstants?.() ?? {};
    const mismatch = findTurboMismatch(type, constants, signature, `the model's ${name}`);
    if (mismatch) refuse(mismatch, ADVICE.model);
    return constants;
  };

  function bindTurboModule(name) {
    const signature = turbo.modules[name];
    const model = models.turbo[name] ?? {};
    // Old packages are asked first, so their signature wins over a specification of the same name.
    if (old[name]) return bindOldModule(name, old[name], model);
    if (!signature) {
      if (models.turbo[name]) refuse(`No package has a native ${name}`, ADVICE.package);
      return undefined;
    }
    const module = {};
    const methods = new Set();
    for (const { name: method, typeAnnotation: type } of signature.spec.methods) {
      methods.add(method);
      const { params, returnTypeAnnotation } =
        type.type === 'FunctionTypeAnnotation' ? type : type.typeAnnotation;
      // The count must match exactly, optional parameters included: with two parameters, the
      // second optional, one argument gives "called with 1 arguments (expected 2)". Being optional
      // matters only to the check of the value.
      const check = (args) =>
        countArguments(args, params.length, params.length) ??
        params
          .map((part, at) =>
            findTurboMismatch(part.typeAnnotation, args[at], signature, part.name, part.optional),
          )
          .find(Boolean);
      const isVoid = returnTypeAnnotation.type === 'VoidTypeAnnotation';
      const hasPromise = returnTypeAnnotation.type === 'PromiseTypeAnnotation';
      const own =
        method === 'getConstants'
          ? bindConstants(name, signature, model, returnTypeAnnotation)
          : model[method];
      module[method] = bind(name, method, check, own, { hasPromise, isVoid });
    }
    for (const { name: event } of signature.spec.eventEmitters) {
      methods.add(event);
      const listeners = new Set();
      // The way in for whoever plays the native side: calling the entry under "module.event"
      // passes the value to the listeners held at that moment.
      phone.turboEvents[`${name}.${event}`] = (value) => {
        for (const listener of listeners) listener(value);
      };
      module[event] = (listener) => {
        listeners.add(listener);
        return { remove: () => listeners.delete(listener) };
      };
    }
    // Names in the model that are neither a method nor an event of the specification are reported;
    // the module is returned all the same.
    for (const method of Object.keys(model))
      if (!methods.has(method)) refuse(`No package has ${name}.${method}`, ADVICE.package);
    return module;
  }

  function bindOldModule(name, signature, model) {
    const module = { ...model.constants };
    for (const [method, { kinds, hasPromise, isSync }] of Object.entries(signature)) {
      const check = (args) =>
        countArguments(args, kinds.length, kinds.length) ??
        kinds
          .map((kind, at) => {
            // Null and undefined fit a string or an object only, while object takes any value.
            // Null for a number gives "argument 1 is object, not number", since typeof calls null
            // an object.
            const isFitting =
              args[at] == null
                ? kind === 'string' || kind === 'object'
                : kind === 'object' || typeof args[at] === kind;
            return isFitting ? undefined : `argument ${at + 1} is ${typeof args[at]}, not ${kind}`;
          })
          .find(Boolean);
      const own = method === 'getConstants' ? () => model.constants ?? {} : model[method];
      module[method] = bind(name, method, check, own, {
        hasPromise,
        isVoid: !hasPromise && !isSync,
      });
    }
    return module;
  }

  const toNumber = (at) => `argument ${at + 1}`;
  const bindExpoFunctions = (label, functions, model) =>
    Object.fromEntries(
      Object.entries(functions).map(([name, { parameters, isAsync }]) => {
        // Counts up to the last parameter that must be given: for required, optional, required,
        // optional the reversed search stops at 1, and 4 - 1 = 3. If none must be given, the
        // search yields -1 and the result would be one too many, so the check below takes 0
        // instead.
        const least =
          parameters.length -
          [...parameters].reverse().findIndex((type) => !type.isOptional && type.kind !== 'any');
        const check = (args) =>
          countArguments(
            args,
            parameters.every((type) => type.isOptional || type.kind === 'any') ? 0 : least,
            parameters.length,
          ) ??
          args
            .map((value, at) => findExpoMismatch(parameters[at], value, expo.types, toNumber(at)))
            .find(Boolean);
        return [
          name,
          bind(label, name, check, model[name], { hasPromise: isAsync, isVoid: false }),
        ];
      }),
    );

  function bindExpoModule(name, { NativeModule, SharedObject }) {
    const signature = expo.modules[name];
    if (!signature) return undefined;
    const model = models.expo[name] ?? {};
    const module = new NativeModule();
    Object.assign(module, model.constants, bindExpoFunctions(name, signature.functions, model));
    const views = Object.entries(signature.owners).filter(([, owner]) => owner.kind === 'View');
    // The views share the one view part of the model. The first is also listed under the bare
    // module name, so a lookup without a view's label finds it.
    module.ViewPrototypes = Object.fromEntries(
      views.flatMap(([label, owner], at) => {
        const functions = bindExpoFunctions(`${name}.${label}`, owner.functions, model.view ?? {});
        return [[`${name}_${label}`, functions], ...(at === 0 ? [[name, functions]] : [])];
      }),
    );
    for (const [label, owner] of Object.entries(signature.owners)) {
      if (owner.kind !== 'Class') continue;
      const own = model.classes?.[label] ?? {};
      const Class = class extends SharedObject {
        /**
         * The model's create runs after super(), which must come first for this to exist. A class
         * without create in its model can still be constructed.
         */
        constructor(...args) {
          super();
          own.create?.call(this, ...args);
        }
      };
      // On the prototype, the functions get the object itself as this, which bind passes on to the
      // model.
      Object.assign(Class.prototype, bindExpoFunctions(`${name}.${label}`, owner.functions, own));
      module[label] = Class;
    }
    for (const key of Object.keys(model)) {
      const isKnown = key in signature.functions || ['constants', 'view', 'classes'].includes(key);
      if (!isKnown) refuse(`No package has ${name}.${key}`, ADVICE.package);
    }
    return module;
  }

  // Done when the binding is created, so a model for a dropped module is reported even if the app
  // never asks for that module.
  for (const name of Object.keys(models.expo))
    if (!expo.modules[name]) refuse(`No package has a native ${name}`, ADVICE.package);

  function getExpoView(module, view) {
    const signature = expo.modules[module];
    const owners = Object.entries(signature?.owners ?? {}).filter(
      ([, owner]) => owner.kind === 'View',
    );
    // Falls back to the first view if none has that label; a module without views, or an unknown
    // one, gives undefined.
    const [, owner] = owners.find(([label]) => label === view) ?? owners[0] ?? [];
    return owner && { ...owner, events: signature.events };
  }

  return {
    getExpoView,
    /** Says what is wrong with the props of a view: Expo only notes it, React Native fails. */
    findWrongProps({ viewName, props }) {
      // ViewManagerAdapter_ExpoCamera gives the module ExpoCamera, and ViewManagerAdapter_A_B
      // gives module A with view B. A name without that prefix leaves both undefined.
      const [, module, view] = /^ViewManagerAdapter_([^_]+)_?(.*)$/.exec(viewName) ?? [];
      const types = (module && getExpoView(module, view)?.props) ?? {};
      const parts = turbo.components[viewName]?.props ?? [];
      const left = Object.entries(props).filter(([name]) => !types[name]);
      return {
        noted: Object.keys(types)
          .filter((name) => name in props)
          .map((name) => findExpoMismatch(types[name], props[name], expo.types, name))
          .filter(Boolean),
        failing: [
          ...parts
            .filter(({ name }) => props[name] != null)
            .map(({ name, typeAnnotation }) =>
              findTurboMismatch(typeAnnotation, props[name], { aliasMap: {} }, name, true),
            )
            .filter(Boolean),
          ...findSetterMismatches(
            setters[module ? ANY_VIEW : viewName] ?? {},
            Object.fromEntries(left),
          ),
        ],
      };
    },
    hasCommand: (viewName, name) =>
      turbo.components[viewName]?.commands.some((command) => command.name === name) ?? true,
    bindTurboModule,
    bindExpoModule,
    listExpoModules: () => Object.keys(expo.modules),
  };
}

// Binds Expo's modules with their views and classes, and the app's own.
import type { ModelsByName, System } from '../../types';
import { type ExpoType, findExpoMismatch, readExpoSignatures } from '../signatures/expo';
import { type Calls, countArguments, readModel } from './calls';

type Signature = ReturnType<typeof readExpoSignatures>['modules'][string];

/** The classes from which modules and their objects descend (`native/expo.ts`). */
export interface ExpoClasses {
  NativeModule: new () => object;
  SharedObject: new () => object;
}

/**
 * A parameter of kind any counts as one that may be left out, just like an optional one.
 */
const mayMiss = (type: ExpoType) => type.isOptional || type.kind === 'any';
const hasParts = (value: unknown): value is object => typeof value === 'object' && value !== null;
/** A group of functions in the model, such as those of its view. */
const readPart = (model: object | undefined, name: string) => {
  const part = readModel(model, name);
  return hasParts(part) ? part : undefined;
};

export function createExpoBinding(os: System, models: ModelsByName, { refuse, bind }: Calls) {
  const { modules, types } = readExpoSignatures(os);
  // Runs once at creation, so a model whose module is gone is reported even if the app never asks
  // for it.
  for (const name of Object.keys(models))
    if (!modules[name]) refuse(`No package has a native ${name}`, 'package');

  const bindFunctions = (label: string, functions: Signature['functions'], model?: object) =>
    Object.fromEntries(
      Object.entries(functions).map(([name, { parameters, isAsync }]) => {
        // One past the last parameter that must be given: for required, optional, required, any
        // that is 2 + 1 = 3. If none must be given, it is -1 + 1 = 0.
        const least = parameters.findLastIndex((type) => !mayMiss(type)) + 1;
        // The count comes first, so parameters[at] exists for each argument; parameters beyond the
        // last argument are not looked at.
        const check = (args: unknown[]) =>
          countArguments(args, least, parameters.length) ??
          args
            .map((value, at) =>
              findExpoMismatch(parameters[at], value, types, `argument ${at + 1}`),
            )
            .find(Boolean);
        const answer = readModel(model, name);
        // isVoid is left out and so false: without a model, the call is refused rather than passed
        // over.
        return [name, bind({ label: `${label}.${name}`, check, answer, hasPromise: isAsync })];
      }),
    );

  function bindExpoModule(name: string, { NativeModule, SharedObject }: ExpoClasses) {
    const signature = modules[name];
    if (!signature) return undefined;
    const model = models[name];
    const owners = Object.entries(signature.owners);
    const views = owners.filter(([, owner]) => owner.kind === 'View');
    // Later parts win: a function replaces a constant of the same name, and ViewPrototypes
    // replaces either.
    const module = Object.assign(
      new NativeModule(),
      readPart(model, 'constants'),
      bindFunctions(name, signature.functions, model),
      {
        ViewPrototypes: Object.fromEntries(
          views.flatMap(([label, { functions }], at) => {
            const own = bindFunctions(`${name}.${label}`, functions, readPart(model, 'view'));
            // The first view is listed twice, the second time under the bare module name. The
            // views all take their answers from the one view part of the model.
            return [[`${name}_${label}`, own], ...(at === 0 ? [[name, own]] : [])];
          }),
        ),
      },
    );
    for (const [label, { kind, functions }] of owners) {
      if (kind !== 'Class') continue;
      const own = readPart(readPart(model, 'classes'), label);
      const create = readModel(own, 'create');
      const Class = class extends SharedObject {
        constructor(...args: unknown[]) {
          super();
          // this exists only after super(); without create, the arguments are dropped.
          if (typeof create === 'function') create.apply(this, args);
        }
      };
      // On the prototype, so that bind hands the object itself to the model as this.
      Object.assign(Class.prototype, bindFunctions(`${name}.${label}`, functions, own));
      Object.assign(module, { [label]: Class });
    }
    for (const key of Object.keys(model ?? {})) {
      const isKnown = key in signature.functions || ['constants', 'view', 'classes'].includes(key);
      if (!isKnown) refuse(`No package has ${name}.${key}`, 'package');
    }
    return module;
  }

  function getExpoView(module: string, view?: string) {
    const signature = modules[module];
    const owners = Object.entries(signature?.owners ?? {}).filter(
      ([, owner]) => owner.kind === 'View',
    );
    // An unknown label gives the first view. Without any view, owner is undefined and the events
    // are not read.
    const [, owner] = owners.find(([label]) => label === view) ?? owners[0] ?? [];
    return owner && { ...owner, events: signature.events };
  }

  return { bindExpoModule, getExpoView, listExpoModules: () => Object.keys(modules), types };
}

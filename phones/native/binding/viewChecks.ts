// Holds the props and commands of a view against what the installed packages take.
import type { Binding, System } from '../../types';
import { findExpoMismatch } from '../signatures/expo';
import { findTurboMismatch } from '../signatures/reactNative';
import { ANY_VIEW, findSetterMismatches, readAndroidSetters } from '../signatures/setters';
import type { createExpoBinding } from './expo';
import type { createTurboBinding } from './reactNative';

type Expo = Pick<ReturnType<typeof createExpoBinding>, 'getExpoView' | 'types'>;
type Components = ReturnType<typeof createTurboBinding>['components'];

export function createViewChecks(
  os: System,
  components: Components,
  { getExpoView, types: named }: Expo,
): Pick<Binding, 'findWrongProps' | 'hasCommand'> {
  /** iPhones draw a default value in place of one that they can't read. */
  const setters = os === 'android' ? readAndroidSetters() : {};

  return {
    // A view without a specification counts as having the command; one with a specification must
    // list it.
    hasCommand: (viewName, name) =>
      components[viewName]?.commands.some((command) => command.name === name) ?? true,
    findWrongProps({ viewName, props }) {
      // ViewManagerAdapter_A_B gives module A and view B; a name without that prefix leaves both
      // undefined.
      const [, module, view] = /^ViewManagerAdapter_([^_]+)_?(.*)$/.exec(viewName) ?? [];
      const types = (module && getExpoView(module, view)?.props) || {};
      const given = Object.entries(props);
      // Expo's types judge only the props that they name; a prop without a type gives undefined,
      // which is filtered out below.
      const noted = given.map(([name, value]) =>
        types[name] ? findExpoMismatch(types[name], value, named, name) : undefined,
      );
      const parts = components[viewName]?.props ?? [];
      // Goes over the specified props, not the given ones; one that isn't given arrives as
      // undefined and is checked as optional.
      const failing = parts.map(({ name, typeAnnotation }) =>
        findTurboMismatch(typeAnnotation, Reflect.get(props, name), { aliasMap: {} }, name, true),
      );
      // The Android setters get only what Expo has no type for, so no prop is judged by both.
      const left = Object.fromEntries(given.filter(([name]) => !types[name]));
      return {
        noted: noted.filter((mismatch) => mismatch !== undefined),
        failing: [
          ...failing.filter((mismatch) => mismatch !== undefined),
          ...findSetterMismatches(setters[module ? ANY_VIEW : viewName] ?? {}, left),
        ],
      };
    },
  };
}

import { defaultThemeVariables } from './defaultThemeVariables';
import type { Style, StyleValue } from './types';

let variables: Style = defaultThemeVariables;

export const getThemeVariables = (): Style => variables;

/** Replaces the one global set; called before a theme's style functions run. */
export const setThemeVariables = (next: Style): void => {
  variables = next;
};

// Extension names hold points, and themes are stored nested, flat, or by extension name. So the
// longest run of segments that is a key is tried first, then shorter ones.
function lookUp(record: unknown, segments: readonly string[]): StyleValue {
  if (typeof record !== 'object' || record === null) return undefined;
  for (let end = segments.length; end > 0; end -= 1) {
    const key = segments.slice(0, end).join('.');
    if (!Object.hasOwn(record, key)) continue;
    const value = (record as Style)[key];
    const found = end === segments.length ? value : lookUp(value, segments.slice(end));
    if (found !== undefined) return found;
  }
  return undefined;
}

/** The theme variable at a dotted path; undefined when the theme does not define it. */
export const resolveVariable = (path: string): StyleValue => lookUp(variables, path.split('.'));

/** Looks variables up under an extension's name first, then among the common ones. */
export const createScopedResolver =
  (extensionName: string) =>
  (path: string): StyleValue =>
    resolveVariable(`${extensionName}.${path}`) ?? resolveVariable(path);

import type { Shortcut } from '../types';

/** Copies of the shortcuts, each with the route name of its own stack. */
export const normalizeShortcuts = (shortcuts: Shortcut[]): Shortcut[] =>
  shortcuts.map((shortcut) => ({
    ...shortcut,
    navigationCanonicalName: `${shortcut.canonicalName}.${shortcut.id}`,
    ...(shortcut.children?.length && { children: normalizeShortcuts(shortcut.children) }),
  }));

import type { Shortcut } from '~/extensions/trellik.application/app/types';

/** The route name of a shortcut's own stack. */
export const getNavigatorName = ({
  navigationCanonicalName,
  canonicalName,
  id,
}: Pick<Shortcut, 'navigationCanonicalName' | 'canonicalName' | 'id'>) =>
  navigationCanonicalName ?? `${canonicalName}.${id}`;

/** Copies of the shortcuts, each with the route name of its own stack. */
export const normalizeShortcuts = (shortcuts: Shortcut[]): Shortcut[] =>
  shortcuts.map((shortcut) => ({
    ...shortcut,
    navigationCanonicalName: getNavigatorName(shortcut),
    ...(shortcut.children?.length && { children: normalizeShortcuts(shortcut.children) }),
  }));

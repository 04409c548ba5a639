import type { Shortcut } from '~/extensions/trellik.application/app/types';

/** A shortcut of the extension "test.<id>" with its first screen and any further fields. */
export const createShortcut = (id: string, fields: Partial<Shortcut> = {}): Shortcut => {
  const screen = `test.${id}.First`;
  return {
    id,
    canonicalName: `test.${id}.open`,
    title: id,
    screen,
    screens: [{ canonicalType: screen, canonicalName: screen, settings: {} }],
    ...fields,
  };
};

/*
 * Checks that resolveThemeStyle merges a theme's sizes into those of the phone in depth. The
 * resolver hands back the variable it reads, so the result shows what was set before the style
 * function ran.
 */
import { resolveVariable } from '~/platform/kit';
import type { Theme } from '../state/types';
import { resolveThemeStyle } from './resolveThemeStyle';

test('sizes of its own leave a theme the measures of the phone', () => {
  const sizes = { tabBarItemHeight: 72, window: { height: 500 } };
  const theme = { canonicalName: 'a', settings: { variables: { sizes } } } as unknown as Theme;
  const readSizes = () => resolveVariable('sizes');
  const { window, ...phone } = resolveThemeStyle({ ...theme, settings: {} }, { a: readSizes });
  expect(phone).toMatchObject({ tabBarItemHeight: 60 });
  // The theme's 72 replaces 60, and its window height of 500 leaves the other window fields alone.
  expect(resolveThemeStyle(theme, { a: readSizes })).toEqual({
    ...phone,
    tabBarItemHeight: 72,
    window: { ...window, height: 500 },
  });
});

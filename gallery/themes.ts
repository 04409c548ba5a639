/*
 * Builds the app's style tree for the gallery from the themes in the demo configuration, which is
 * read once when the module loads.
 */
import { readDemoConfiguration } from '~/config/demo';
import { getTheme } from '~/extensions/marivo.vastane/app/getTheme';
import { resolveThemeStyle } from '~/extensions/trellik.theme/app/services/resolveThemeStyle';
import type { Style } from '~/platform/kit';

export type ThemeName = 'light' | 'dark';

/**
 * The order decides: the first theme entry serves as light, the second as dark.
 */
const [light, dark] = readDemoConfiguration(window.location.origin).included.filter(
  ({ type }) => type === 'trellik.core.themes',
) as any[];

/** The app's own style tree, on a light or a dark background. */
export function createStyle(name: ThemeName): Style {
  const { id, attributes } = name === 'dark' ? dark : light;
  // The theme function is registered under the entry's own canonical name, so the two match.
  return resolveThemeStyle({ id, ...attributes }, { [attributes.canonicalName]: getTheme });
}

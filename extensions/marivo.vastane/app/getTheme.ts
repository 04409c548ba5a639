import { getTheme as getBaseTheme, mergeStyles, type Style } from '~/platform/kit';
import { extensionThemes } from './extensionThemes';

/** The app's whole style tree, built from the theme variables that are set at the moment. */
export function getTheme(): Style {
  const entries = Object.assign({}, ...Object.values(extensionThemes).map((create) => create()));
  return mergeStyles(getBaseTheme(), entries);
}

import { mergeStyles, setThemeVariables } from '~/platform/kit';
import type { Theme, ThemeResolvers } from '../state/types';
import { commonThemeVariables } from './commonThemeVariables';

/** The theme's style tree. Its variables stay set: style functions and components read them. */
export function resolveThemeStyle({ canonicalName, settings }: Theme, resolvers: ThemeResolvers) {
  const createStyle = resolvers[canonicalName];
  if (!createStyle) {
    throw new Error(
      `Resolving "${canonicalName}" but couldn't be found in application.` +
        'This usually happen when theme extension is not installed.',
    );
  }
  if (typeof createStyle !== 'function') {
    throw new Error(`Theme "${canonicalName}" is not exporting a function.`);
  }
  const { sizes, ...variables } = settings?.variables ?? {};
  setThemeVariables({
    ...commonThemeVariables,
    ...variables,
    // What the theme doesn't size keeps the measures of the phone.
    sizes: mergeStyles(commonThemeVariables.sizes, sizes ?? {}),
  });
  return createStyle();
}

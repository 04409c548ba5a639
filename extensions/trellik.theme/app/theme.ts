/*
 * Builds the extension's own styles, which cover the theme list item. The text colour is resolved
 * at each call and serves twice, in full for the text and at 0.1 alpha for the bottom border.
 */
import { changeColorAlpha, createScopedResolver, type Style } from '~/platform/kit';
import { ext } from './const';

export function createStyles(): Style {
  const resolve = createScopedResolver(ext());
  const color = resolve('text.color');

  return {
    [ext('ThemeListItem')]: {
      container: {
        paddingLeft: 20,
        paddingRight: 20,
        borderBottomWidth: 1,
        borderBottomColor: changeColorAlpha(color, 0.1),
      },
      text: { fontSize: 15, lineHeight: 18, color },
    },
  };
}

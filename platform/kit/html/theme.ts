/*
 * Builds the default styles of the HTML views from the theme's variables. The variables are
 * resolved inside htmlTheme, so each call reads them anew.
 */
import { calculateLineHeight, dimensionRelativeToIphone } from '../engine/dimensions';
import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

/**
 * The line height follows from the font size. A variable that resolves to nothing leaves colour
 * and size undefined instead of throwing.
 */
const fontOf = (variable: string): Style => {
  const { color, fontSize } = resolveVariable(variable) ?? {};
  return { color, fontSize, lineHeight: calculateLineHeight(fontSize), marginVertical: 6 };
};

export function htmlTheme(): Style {
  // Shared by two views that expect different shapes: Html takes the tags at its top level,
  // SimpleHtml under `tags`.
  const tags = {
    h1: fontOf('heading'),
    h2: fontOf('title'),
    h3: fontOf('subtitle'),
    h4: fontOf('text'),
    h5: fontOf('caption'),
    p: { marginTop: 0, marginBottom: resolveVariable('smallGutter') },
    a: {
      color: resolveVariable('links.color'),
      textDecorationLine: 'underline',
      textDecorationColor: resolveVariable('links.color'),
    },
  };
  const attachments = {
    gallery: { container: { width: '100%', height: dimensionRelativeToIphone(200) } },
    video: { container: { maxWidth: '100%', aspectRatio: 16 / 9 } },
  };
  // Html wants the link's style under `text`, so its `a` must come after the spread to replace the
  // flat one.
  return {
    'trellik.ui.Html': {
      [INCLUDE]: ['guttersMargin'],
      ...tags,
      a: { text: tags.a },
      'se-attachment': attachments,
    },
    'trellik.ui.WebView': {
      flex: 1,
      loading: {
        position: 'absolute',
        inset: 0,
        justifyContent: 'center',
        backgroundColor: resolveVariable('backgroundColor'),
      },
    },
    'trellik.ui.SimpleHtml': { tags, 'se-attachment': attachments },
  };
}

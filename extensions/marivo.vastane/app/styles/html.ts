/*
 * Turns the sheet's fonts and colours into the fragments that style HTML content. One call builds
 * them all: body text shares one colour and size, the headings share one recipe, and the tags a
 * and p refer by name to the entries htmlTagsA and htmlTagsP of the same result.
 */
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import { type Font, face, include } from '~/extensions/marivo.core-ui/app/styles/helpers';
import type { Style } from '~/platform/kit';
import type { SheetValues } from './values';

/** Styles of the elements in texts that the client writes. */
export function getHtmlFragments({ text, title, subtitle, heading, caption }: SheetValues): Style {
  const body = { color: text.color, fontSize: text.fontSize };
  // From h1 to h5 the fonts are heading, title, subtitle, caption and text, so h5 has the size and
  // colour of body text. face(font) is spread last, and its keys win over those above.
  const headline = (font: Font) => ({
    color: font.color,
    fontSize: font.fontSize,
    marginVertical: 2,
    ...face(font),
  });
  return {
    htmlBaseFontStyle: { ...body, backgroundColor: text.backgroundColor, ...face(text) },
    htmlTagsA: { ...body, textDecorationLine: 'none', ...face(text, '700') },
    htmlTagsP: { ...body, marginVertical: 2, ...face(text) },
    htmlTags: {
      h1: headline(heading),
      h2: headline(title),
      h3: headline(subtitle),
      h4: headline(caption),
      h5: headline(text),
      a: include('htmlTagsA'),
      p: include('htmlTagsP'),
      li: { ...body, marginBottom: -10, ...getFontStyles(text.fontFamily) },
      ul: { marginBottom: 0 },
      ol: { marginBottom: 0 },
      img: { marginTop: 0, marginBottom: 0 },
      strong: { ...body, ...face(text, '700') },
    },
  };
}

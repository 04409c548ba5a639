/*
 * Builds the default styles of the media components, keyed by the names under which they connect.
 * Nested entries such as link and shadeColors are no styles of the outer view: the components take
 * them out and pass them to inner parts.
 */
import { dimensionRelativeToIphone } from '../engine/dimensions';
import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';
import { brightTexts } from '../pictures/overPictures';

/**
 * A function, so the variables are resolved when it is called and not on import.
 */
export function mediaTheme(): Style {
  // With a gutter of 15, the full-screen caption gets 45 above its text and 30 below.
  const medium = resolveVariable('mediumGutter');
  return {
    'trellik.ui.LinkText': {
      link: { color: resolveVariable('links.color'), textDecorationLine: 'underline' },
    },
    'trellik.ui.QrCode': { [INCLUDE]: ['guttersMargin'], alignSelf: 'center' },
    'trellik.ui.VideoPlayer': {
      width: '100%',
      height: dimensionRelativeToIphone(210),
      backgroundColor: '#000000',
    },
    'trellik.ui.PdfView': { flex: 1 },
    'trellik.ui.ImageGallery': {
      flex: 1,
      backgroundColor: '#000000',
      page: { flex: 1, overflow: 'hidden' },
    },
    'trellik.ui.ImageGalleryOverlay': {
      padding: medium,
      rowGap: 4,
      shadeColors: ['transparent', 'rgba(0, 0, 0, 0.8)'],
      ...brightTexts,
      '.full-screen': {
        position: 'absolute',
        right: 0,
        bottom: 0,
        left: 0,
        paddingTop: 3 * medium,
        paddingBottom: 2 * medium,
      },
    },
  };
}

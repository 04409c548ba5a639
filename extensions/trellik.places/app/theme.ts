/*
 * Gives the styles of the places grid and its two kinds of cells, keyed by the extension's names.
 * The half cell starts from the full one and overrides only what differs.
 */
import {
  changeColorAlpha,
  createScopedResolver,
  INCLUDE,
  resolveVariable,
  type Style,
  dimensionRelativeToIphone as scale,
} from '~/platform/kit';
import { ext } from './const';

/**
 * Shared by the cell's frame and the line between picture and text, so both match.
 */
const BORDER = 'rgba(68,79,108,0.2)';

/**
 * A function, so theme variables are resolved when it is called and not when the module loads. The
 * cell background falls back to the paper colour if the extension sets none. A half cell has a
 * scaled picture height of 110 and at least 108 for text, against 224 and 92 in a full one.
 */
export const createStyles = (): Style => ({
  [ext('PlacesGridScreen')]: { list: { marginHorizontal: 8, marginTop: 8 } },
  [ext('PlaceFullGridRowView')]: {
    container: {
      marginBottom: 8,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: BORDER,
      borderRadius: 4,
    },
    imageContainer: { width: '100%', height: scale(224) },
    // Legible on any picture.
    favorite: {
      width: 32,
      height: 32,
      borderRadius: 16,
      backgroundColor: changeColorAlpha(resolveVariable('paperColor'), 0.8),
    },
    // Long addresses need more, and would push the name out.
    textContainer: {
      flexGrow: 1,
      minHeight: scale(92),
      paddingHorizontal: 16,
      paddingTop: 16,
      paddingBottom: 4,
      backgroundColor:
        createScopedResolver(ext())('gridItemBackgroundColor') ?? resolveVariable('paperColor'),
      borderTopWidth: 1,
      borderTopColor: BORDER,
    },
    title: { fontSize: 20, fontWeight: 'bold', lineHeight: 24 },
    description: { fontSize: 14, lineHeight: 16, paddingTop: 4, paddingBottom: 16 },
  },
  [ext('PlaceHalfGridRowView')]: {
    [INCLUDE]: [ext('PlaceFullGridRowView')],
    // As high as its neighbour.
    container: { flexGrow: 1, marginHorizontal: 4 },
    imageContainer: { height: scale(110) },
    textContainer: { minHeight: scale(108) },
  },
});

/*
 * Builds the style record of the extension in three parts: grid items, skeleton placeholders, and
 * details with bright header and map texts. createStyles merges the parts into one object keyed by
 * ext names. Window sizes, theme variables and the large text setting are read when it is called,
 * not at import, so a result keeps the values of its moment. Grid sizes scale with the window,
 * while many skeleton lines have fixed points.
 */
import { Dimensions } from 'react-native';
import {
  changeColorAlpha,
  hasLargeText,
  INCLUDE,
  resolveVariable,
  type Style,
  dimensionRelativeToIphone as scale,
} from '~/platform/kit';
import { ext } from './const';

/**
 * Shared by the line above a grid item's texts and the frame of the half items, so both change
 * together.
 */
const BORDER = 'rgba(68,79,108,0.2)';

/**
 * The full item is the base. The featured and half items name it under INCLUDE and list only what
 * differs, so a change to the base concerns all three.
 */
function getGridStyles(): Style {
  const window = Dimensions.get('window');
  // The theme's variable goes first; the measured window steps in only for null or undefined, so a
  // variable of 0 would be kept.
  const width = resolveVariable('sizes.window.width') ?? window.width;
  const height = resolveVariable('sizes.window.height') ?? window.height;
  // Points are meant for a window of 375 by 812 and grow in proportion: at a width of 750, w(16)
  // gives 32. Widths go through w and heights through h, so the two directions may scale
  // differently.
  const w = (points: number) => (points * width) / 375;
  const h = (points: number) => (points * height) / 812;
  // Leaves w(8) free on either side, the same as the list's padding. At a width of 375 this is
  // 359, and a full item's picture becomes 359 by about 239.
  const full = width - w(16);

  return {
    [ext('Grid122Layout')]: { list: { paddingHorizontal: w(8) } },
    [ext('FullGridRowItemView')]: {
      container: {
        borderWidth: 0,
        marginBottom: h(8),
        overflow: 'visible',
        shadowColor: 'rgba(0, 0, 0, 0.12)',
        shadowOffset: { width: 1, height: 2 },
        shadowOpacity: 1,
        shadowRadius: 2,
      },
      imageContainer: { width: full, height: (full * 2) / 3 },
      textContainer: {
        // In its row, the item is else as wide as its longest text.
        width: full,
        // Longer texts and larger letters make it higher, and its neighbour with it.
        minHeight: scale(92),
        flexGrow: 1,
        paddingHorizontal: w(16),
        paddingTop: h(16),
        paddingBottom: h(4),
        backgroundColor:
          resolveVariable('grid122ItemBackgroundColor') ?? resolveVariable('paperColor'),
        borderTopWidth: 1,
        borderTopColor: BORDER,
      },
      title: { fontWeight: 'bold' },
    },
    [ext('FeaturedGridRowItemView')]: {
      [INCLUDE]: [ext('FullGridRowItemView')],
      imageContainer: { height: full },
      textContainer: { minHeight: h(110) },
    },
    [ext('HalfGridRowItemView')]: {
      [INCLUDE]: [ext('FullGridRowItemView')],
      container: {
        borderWidth: 1,
        borderColor: BORDER,
        borderTopLeftRadius: 4,
        borderTopRightRadius: 4,
        marginBottom: w(8),
      },
      imageContainer: { width: width / 2 - w(14), height: h(110) },
      image: { borderTopLeftRadius: 4, borderTopRightRadius: 4 },
      textContainer: { width: width / 2 - w(14), minHeight: h(110) },
    },
  };
}

/**
 * Several placeholders share the line and item sizes below; those that need other sizes, as the
 * fixed grid does for its lines, define their own.
 */
function getSkeletonStyles(): Style {
  const width = resolveVariable('sizes.window.width') ?? Dimensions.get('window').width;
  const small = resolveVariable('smallGutter');
  const medium = resolveVariable('mediumGutter');
  const large = resolveVariable('largeGutter');
  const featuredItem = { width: scale(365), height: scale(345) };
  const shortLine = { height: 15, width: width / 2, marginBottom: small };
  const dateStampLine = { height: 10, width: 100, marginVertical: small };

  return {
    [ext('CompactListSkeletonPlaceholder')]: {
      featuredItem: { ...featuredItem, alignSelf: 'center', paddingVertical: small },
      row: { columnGap: 0 },
      image: { width: 67, height: 67, borderRadius: 2, marginRight: medium },
      shortLine,
      longLine: { height: 15, width: width / 2 + 30, marginBottom: medium },
      dateStampLine,
    },
    [ext('LargeListSkeletonPlaceholder')]: {
      image: { width, height: scale(238) },
      shortLine,
      longLine: { height: 15, width: width / 2 + large, marginBottom: medium },
      dateStampLine,
    },
    [ext('FixedGridSkeletonPlaceholder')]: {
      card: {
        width: '48%',
        height: 200,
        borderWidth: 1,
        borderColor: 'rgba(102, 102, 102, 0.1)',
        overflow: 'hidden',
      },
      featuredItem,
      image: { height: 88 },
      shortLine: { width: 80, height: 10, marginBottom: small },
      longLine: { width: 100, height: 10, marginBottom: small },
      dateStampLine: { height: 10, width: 70, marginTop: medium },
    },
    [ext('TileListSkeletonPlaceholder')]: {
      itemContainer: { width: '100%', flex: 1, marginBottom: 1 },
    },
    [ext('DetailsSkeletonPlaceholder')]: {
      image: { width: '100%', height: 300 },
      contentContainer: { alignItems: 'center' },
      titleLine: { height: 30, width: 200, marginTop: large, marginBottom: medium },
      shortLine: {
        height: 15,
        width: width - resolveVariable('extraLargeGutter'),
        marginTop: small,
      },
      longLine: { height: 15, width: width - large, marginTop: small },
    },
  };
}

/**
 * A function, because the text size and the theme's variables must be asked anew at each call.
 */
const getDetailsStyles = (): Style => ({
  [ext('BrightHeader')]: { icon: { color: '#ffffff' } },
  [ext('MapSection')]: {
    texts: {
      // Large letters would cover the place's pin.
      position: hasLargeText() ? 'relative' : 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      alignItems: 'center',
      'trellik.ui.Caption': { textAlign: 'center' },
      paddingHorizontal: resolveVariable('mediumGutter'),
      paddingVertical: resolveVariable('smallGutter'),
      backgroundColor: changeColorAlpha(resolveVariable('paperColor'), 0.92),
    },
  },
});

/**
 * A later part would replace an entry of the same name whole, not merge with it. The names are
 * distinct now, so the order doesn't matter.
 */
export const createStyles = (): Style => ({
  ...getGridStyles(),
  ...getSkeletonStyles(),
  ...getDetailsStyles(),
});

/*
 * Builds the style rules for the looks of a menu folder: a grid of icons, a list, a grid of tiles
 * and a list of cards. Each look has its own function that returns one nested object, in which
 * keys with a leading dot are variants and `INCLUDE` names shared rules to build on. Theme
 * variables are read inside the functions, not while the module loads, so they must be set before
 * a call, and a result keeps the values of that moment.
 */
import { changeColorAlpha, Device, dimensionRelativeToIphone, INCLUDE } from '~/platform/kit';
import { getColors, getListItemFont, sized, variable } from './helpers';

/**
 * Takes the space from the top down: margin, padding, then the padding below, and last the font
 * size. The automatic height lets the text grow with its larger font.
 */
const largeIconText = (marginTop: number, paddingTop: number, bottom: number, size: number) => ({
  text: { height: 'auto', marginTop, paddingTop, paddingBottom: bottom, fontSize: size },
});

/** A title on a picture keeps clear of its edges, and has a ground of its own to be read on. */
const pictureText = (gutter: number) => ({
  marginLeft: gutter,
  marginRight: gutter,
  marginVertical: variable('smallGutter'),
  paddingHorizontal: 6,
  borderRadius: 4,
  overflow: 'hidden',
  color: variable('subNavItemColor'),
  backgroundColor: changeColorAlpha(variable('subNavItemBackground'), 0.8),
});

/** Sizes of the titles of a list, its cards or tiles. */
const menuTextSizes = () => ({
  'small-text': sized(15),
  'medium-text': sized(25),
  'large-text': sized(40),
});

/**
 * An item is 72 wide, as is the longest line of its text, and the centred icon box of 64 leaves 4
 * on either side. Change these widths together, or titles and icons no longer line up.
 */
export function getIconGrid() {
  const vertical = variable('gridItemVerticalGutter');
  const horizontal = variable('gridItemHorizontalGutter');
  // The same gutters as the plain `page` and `row` below. Within `.comfortable` they stand in for
  // its 48, where six rows or four columns leave no room for wide gaps. Both variants hold this
  // one object, so a change to it reaches both.
  const dense = { page: { paddingTop: vertical }, row: { paddingRight: horizontal } };
  return {
    [INCLUDE]: ['subNavigation'],
    '.text-hidden': { item: { marginBottom: 44 } },
    '.comfortable': {
      page: { paddingTop: 48 },
      row: { paddingRight: 48 },
      '.2-rows': { item: { marginBottom: 24 } },
      '.3-rows': { item: { marginBottom: 24 } },
      '.4-rows': { item: { marginBottom: 24 } },
      '.5-rows': { item: { marginBottom: 12 } },
      '.6-rows': dense,
      '.2-columns': { item: { marginLeft: 48 } },
      '.3-columns': { item: { marginLeft: 36 } },
      '.4-columns': dense,
    },
    '.extraLarge-icon': largeIconText(6, 4, 4, 11),
    '.xxl-icon': largeIconText(8, 6, 6, 12),
    '.xxxl-icon': largeIconText(12, 8, 8, 13),
    '.xxxxl-icon': largeIconText(16, 8, 10, 14),
    page: { paddingTop: vertical, paddingHorizontal: 1 },
    row: {
      flexDirection: 'row',
      paddingRight: horizontal,
      '.left-alignment': {},
      '.center-alignment': {},
      '.right-alignment': { justifyContent: 'flex-end' },
    },
    item: {
      flexDirection: 'column',
      alignItems: 'center',
      justifyContent: 'center',
      width: 72,
      marginLeft: horizontal,
      marginBottom: 0,
    },
    iconContainer: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
    icon: {},
    text: { marginBottom: 12, maxWidth: 72, flex: -1 },
    'small-text': { ...sized(11), paddingTop: Device.isTablet() ? 8 : undefined },
    'medium-text': sized(15),
    'large-text': sized(20),
  };
}

/**
 * Rows are 65 high, or 80 with large icons. The base colours are those of a sub-navigation, and
 * `.main-navigation` replaces only the border and chevron colours.
 */
export function getList() {
  // May be undefined; the `&&` further down then leaves the line height undefined too, where a
  // bare product would give NaN. A size of 15 gives a line height of 18, unless the list item
  // font, spread after it, brings its own.
  const fontSize: number | undefined = variable('text.fontSize');
  return {
    [INCLUDE]: ['subNavigation'],
    '.main-navigation': {
      item: { borderColor: variable('mainNavBorderColor') },
      chevron: { color: changeColorAlpha(getColors().icon, 0.5) },
    },
    '.in-item-alignment-left': { iconAndTextContainer: { justifyContent: 'flex-start' } },
    '.in-item-alignment-center': { iconAndTextContainer: { justifyContent: 'center' } },
    '.in-item-alignment-right': {
      iconAndTextContainer: {
        justifyContent: 'flex-end',
        paddingRight: variable('mediumGutter'),
      },
    },
    '.large-icon': { item: { height: 80 } },
    '.text-hidden': {},
    '.icon-hidden': { iconAndTextContainer: { paddingLeft: 0 } },
    // The first row's line hides under the header's when the list starts there.
    page: { flexDirection: 'column', marginTop: -1 },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      borderTopWidth: 1,
      borderColor: variable('subNavListBorderColor'),
      height: 65,
    },
    iconAndTextContainer: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: variable('mediumGutter'),
    },
    icon: { flex: 0 },
    text: {
      marginLeft: variable('mediumGutter'),
      lineHeight: fontSize && 1.2 * fontSize,
      ...getListItemFont(),
    },
    chevronContainer: {
      width: 24,
      height: 24,
      marginRight: 7,
      alignItems: 'center',
      justifyContent: 'center',
    },
    chevron: { color: changeColorAlpha(variable('subNavItemColor'), 0.5) },
    ...menuTextSizes(),
    notificationBadge: { [INCLUDE]: ['notificationBadge'] },
  };
}

/**
 * Tiles have one width for all gutters, while their height shrinks as the margin grows: 188
 * without a gutter, 161 with the large one.
 */
export function getTileGrid() {
  // The page pads by as much as a tile's margin. With the small gutter the edge gets 2 + 2 and so
  // does the gap between two tiles, so both look alike; change the two numbers together.
  const page = (padding: number) => ({ paddingTop: padding, paddingHorizontal: padding });
  // Only the height is scaled to the device; the margin stays as given, in step with the page's
  // padding.
  const item = (margin: number, height: number) => ({
    margin,
    height: dimensionRelativeToIphone(height),
  });
  return {
    [INCLUDE]: ['subNavigation'],
    gridRow: { padding: 0, margin: 0 },
    page: {
      '.small-gutter': page(2),
      '.medium-gutter': page(4),
      '.large-gutter': page(8),
      '.no-gutter': { padding: 0, margin: 0 },
    },
    item: {
      [INCLUDE]: ['alignmentVariants'],
      width: dimensionRelativeToIphone(188),
      backgroundColor: variable('subNavItemBackground'),
      '.small-gutter': item(2, 179),
      '.medium-gutter': item(4, 173),
      '.large-gutter': item(8, 161),
      '.no-gutter': item(0, 188),
    },
    text: pictureText(variable('smallGutter')),
    backgroundImage: { flex: 1, resizeMode: 'cover' },
    ...menuTextSizes(),
  };
}

/**
 * Cards carry their gap below them and the page pads only the top and sides, so with the medium
 * gutter there are 16 above the first card, 16 between cards and 16 after the last.
 */
export function getCardList() {
  // No bottom padding here: the last card's margin already gives that space, and padding would
  // double it.
  const page = (padding: number) => ({ paddingTop: padding, paddingHorizontal: padding });
  // `.full-width` clears just the sides and says nothing of the top. The `heights` of an item are
  // fractions from 0.33 to 0.625 under names of their own, not a style property, so whatever draws
  // a card has to turn them into a height.
  return {
    [INCLUDE]: ['subNavigation'],
    page: {
      flexDirection: 'column',
      '.small-gutter': page(8),
      '.medium-gutter': page(16),
      '.large-gutter': page(24),
      '.full-width': { paddingHorizontal: 0 },
      '.no-gutter': {},
    },
    item: {
      [INCLUDE]: ['alignmentVariants'],
      backgroundColor: variable('subNavItemBackground'),
      '.small-gutter': { marginBottom: 8 },
      '.medium-gutter': { marginBottom: 16 },
      '.large-gutter': { marginBottom: 24 },
      '.no-gutter': {},
      heights: { small: 0.33, medium: 0.5, large: 0.625 },
    },
    text: pictureText(variable('mediumGutter')),
    ...menuTextSizes(),
  };
}

/*
 * Builds the styles of the pickers from the theme's variables, keyed by the style names that the
 * components connect with. Shared values and two shared blocks, sheet and option, are made first
 * and then spread into the entries, where later keys win. Nested keys such as modalItem are parts
 * that a component reads by name, so renaming one here alone leaves that part unstyled.
 */
import { changeColorAlpha, isLight } from '../engine/colours';
import {
  Device,
  dimensionRelativeToIphone,
  IPHONE_X_HOME_INDICATOR_PADDING,
  NAVIGATION_HEADER_HEIGHT,
} from '../engine/dimensions';
import { resolveFontFamily } from '../engine/fonts';
import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

/**
 * The variables are read at each call, not on import, so they have to be set before it.
 */
export function pickersTheme(): Style {
  // Without this variable, text.color and text.fontFamily are undefined instead of throwing.
  const text = resolveVariable('text') ?? {};
  const paper = resolveVariable('paperColor');
  const line = resolveVariable('lineColor');
  const featured = resolveVariable('featuredColor');
  // Has to be a number, as paddingBottom adds to it: undefined would give NaN, and a string would
  // be joined.
  const small = resolveVariable('smallGutter');
  const medium = resolveVariable('mediumGutter');
  const atBottom = { flex: 1, justifyContent: 'flex-end' };
  const homeIndicator = Device.select({
    iPhoneX: IPHONE_X_HOME_INDICATOR_PADDING,
    iPhoneXR: IPHONE_X_HOME_INDICATOR_PADDING,
    default: 0,
  });
  // Meant for the bottom edge, hence only the top corners are round. The date picker replaces
  // paddingTop after the spread but keeps paddingBottom with its room for the home indicator.
  const sheet = {
    backgroundColor: paper,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    paddingTop: small,
    paddingBottom: small + homeIndicator,
  };
  // Shared by the chosen row and the others, so that a row keeps its padding and minimum height
  // when the choice moves.
  const option = {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: medium,
    paddingVertical: small,
  };

  // Some numbers hang together. DropDownMenu turns the height of horizontalContainer into
  // minHeight, so 50 is a lower bound there. In RadioButtons 13 is the dot; the ring adds five and
  // is 18. In SearchField an icon of 20 in a height of 40 leaves 10 above it, the button's top,
  // and paddingRight 32 leaves room for it beside the text. In CategoryPicker the radius 18 is
  // half of 36, which gives round ends. The input's colorScheme is dark only when isLight answers
  // exactly false; undefined gives light.
  return {
    'trellik.ui.DropDownMenu': {
      selectedOption: {
        flexDirection: 'row',
        alignItems: 'center',
        // Long names end in the place that there is.
        maxWidth: '100%',
        paddingVertical: small,
        'trellik.ui.Text': { flexShrink: 1 },
        'trellik.ui.Icon': { marginLeft: 4 },
      },
      '.horizontal': {
        wrapper: { width: '100%' },
        horizontalContainer: {
          alignItems: 'center',
          justifyContent: 'center',
          height: 50,
          backgroundColor: paper,
        },
        selectedOption: { paddingHorizontal: medium },
      },
      '.navBar': {
        horizontalContainer: { justifyContent: 'center', height: NAVIGATION_HEADER_HEIGHT },
        // Leaves the header's title or logo free.
        selectedOption: { maxWidth: dimensionRelativeToIphone(92) },
      },
      '.clear': { horizontalContainer: { backgroundColor: 'transparent' } },
      '.left': { horizontalContainer: { alignItems: 'flex-start' } },
    },
    'trellik.ui.DropDownModal': {
      layer: atBottom,
      list: { ...sheet, flexGrow: 0, maxHeight: '70%' },
      modalItem: option,
      selectedModalItem: { ...option, 'trellik.ui.Text': { fontWeight: 'bold' } },
      itemText: { flexShrink: 1 },
      selectedIcon: { color: featured, marginLeft: small },
    },
    'trellik.ui.RadioButtons': {
      innerColor: featured,
      outerColor: text.color,
      size: 13,
      horizontalGroup: { flexDirection: 'row', flexWrap: 'wrap' },
      item: {
        flexDirection: 'row',
        alignItems: 'center',
        paddingVertical: small,
        marginRight: medium,
      },
      label: { flexShrink: 1, marginLeft: small },
    },
    'trellik.ui.SearchField': {
      container: {
        flexDirection: 'row',
        alignItems: 'center',
        height: 40,
        paddingHorizontal: medium,
        borderRadius: 8,
        backgroundColor: paper,
      },
      input: {
        flex: 1,
        height: 40,
        paddingHorizontal: small,
        paddingRight: 32,
        backgroundColor: 'transparent',
      },
      searchIcon: { color: changeColorAlpha(text.color, 0.6) },
      clearIcon: { color: changeColorAlpha(text.color, 0.6), fontSize: 20 },
      clearButton: { position: 'absolute', top: 10, right: medium },
    },
    'trellik.ui.CategoryPicker': {
      [INCLUDE]: ['guttersMargin'],
      flexGrow: 0,
      content: { columnGap: small, paddingHorizontal: medium, paddingVertical: small },
      item: {
        justifyContent: 'center',
        height: 36,
        hitSlop: 4,
        paddingHorizontal: medium,
        borderRadius: 18,
        borderWidth: 1,
        borderColor: line,
        backgroundColor: paper,
      },
      selectedItem: {
        borderColor: featured,
        backgroundColor: featured,
        'trellik.ui.Text': { color: paper },
      },
    },
    'trellik.ui.DateTimePickerModal': {
      layer: atBottom,
      sheet: { ...sheet, paddingHorizontal: medium, paddingTop: medium },
      // Drawn by the browser.
      input: {
        height: 48,
        paddingInline: medium,
        border: `1px solid ${line}`,
        borderRadius: 8,
        background: 'transparent',
        color: text.color,
        colorScheme: isLight(paper) === false ? 'dark' : 'light',
        fontFamily: resolveFontFamily(text.fontFamily),
        fontSize: 17,
      },
    },
  };
}

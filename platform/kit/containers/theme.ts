/*
 * Builds the theme entries of the containers, keyed by the full name that themedView or a
 * component's own connection looks up. A key with a dot is a variant, and one nested in another
 * applies only together with it. Shared rules for layout and spacing come in through the include
 * lists.
 */
import { StyleSheet } from 'react-native';
import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

/**
 * Taken once at load, since it depends on the screen's pixel density and not on a theme variable.
 */
const line = StyleSheet.hairlineWidth;

export function containersTheme(): Style {
  // Both grounds are used in several entries below, as a variant or spread into the base style, so
  // a change here reaches all of them.
  const paper = { backgroundColor: resolveVariable('paperColor') };
  const solid = { backgroundColor: resolveVariable('backgroundColor') };
  const small = resolveVariable('smallGutter');
  const medium = resolveVariable('mediumGutter');

  // In a Row, a vertical View takes the width that is left; with space-between it also stretches
  // to the row's height, as there would be no space to share out otherwise. A Divider has a fixed
  // height, which line and section-header set back to auto so that the border or the caption
  // decides it. GridRow cells have flex 1, which gives equal shares whatever they hold. The View's
  // badge is a dot: 8 wide and high with a radius of 4. Colour and size of the Spinner are handed
  // on as props.
  return {
    'trellik.ui.View': {
      [INCLUDE]: ['commonVariants', 'guttersPadding'],
      '.paper': paper,
      '.solid': solid,
      '.content': { padding: medium },
      '.container': { flexDirection: 'row', alignItems: 'center' },
      '.actions': { position: 'absolute', top: 0, right: 0, zIndex: 10 },
      '.badge': {
        position: 'absolute',
        top: 0,
        right: 0,
        width: 8,
        height: 8,
        borderRadius: 4,
        backgroundColor: resolveVariable('featuredColor'),
      },
      '.featured': { width: '100%', overflow: 'hidden' },
    },
    'trellik.ui.Screen': {
      [INCLUDE]: ['commonVariants', 'guttersPadding'],
      flex: 1,
      ...solid,
      '.paper': paper,
      '.full-screen': { [INCLUDE]: ['fillParent'] },
    },
    'trellik.ui.Row': {
      [INCLUDE]: ['commonVariants', 'guttersPadding'],
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: medium,
      padding: medium,
      ...paper,
      'trellik.ui.View': { '.vertical': { flex: 1, '.space-between': { alignSelf: 'stretch' } } },
      '.small': { paddingVertical: small },
    },
    'trellik.ui.Divider': {
      [INCLUDE]: ['guttersMargin'],
      height: medium,
      '.line': {
        height: 'auto',
        borderBottomWidth: line,
        borderColor: resolveVariable('lineColor'),
        '.indented': { marginLeft: medium },
        '.short': { width: 40, alignSelf: 'center' },
      },
      '.section-header': {
        height: 'auto',
        ...solid,
        paddingTop: resolveVariable('extraLargeGutter'),
        paddingBottom: small,
        paddingHorizontal: medium,
        'trellik.ui.Caption': { fontWeight: '700' },
      },
    },
    'trellik.ui.GridRow': {
      [INCLUDE]: ['commonVariants', 'guttersPadding'],
      flexDirection: 'row',
      columnGap: small,
      paddingHorizontal: small,
      paddingTop: small,
      '.no-padding': { columnGap: 0, paddingHorizontal: 0, paddingTop: 0 },
    },
    'trellik.ui.GridRow.Cell': { flex: 1 },
    'trellik.ui.Spinner': {
      [INCLUDE]: ['guttersMargin'],
      alignSelf: 'center',
      color: resolveVariable('featuredColor'),
      size: 'small',
    },
  };
}

/*
 * Supplies the default styles of the feedback components, under the style names that their
 * connections carry. Within an entry, keys with a leading point are variants, component names
 * style the components drawn inside, and records such as `container` or `backdrop` are parts that
 * the component hands out itself. Variables are read when the function is called, so the theme's
 * set must be in place by then.
 */
import { StyleSheet } from 'react-native';
import { NAVIGATION_HEADER_HEIGHT } from '../engine/dimensions';
import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

/**
 * In the empty state, the outer `trellik.ui.View` is the component's root and the nested one
 * matches views within it. The icon's radius of 31 is half of 62, which makes a circle. The
 * navigation bar's `.inline` puts it back into the flow and also sets `isInline`, which makes the
 * component drop the top inset. `navBarText` is spread after `textAlign` and may override it; if
 * undefined, it adds nothing.
 */
export function feedbackTheme(): Style {
  // Serves both as the space above the title and as the padding around the button at the bottom.
  const medium = resolveVariable('mediumGutter');
  return {
    'trellik.ui.EmptyStateView': {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: resolveVariable('largeGutter'),
      'trellik.ui.View': {
        'trellik.ui.Title': { marginTop: medium },
        'trellik.ui.Subtitle': { marginTop: resolveVariable('smallGutter') },
        'trellik.ui.View': {
          '.icon-placeholder': {
            alignItems: 'center',
            justifyContent: 'center',
            width: 62,
            height: 62,
            borderRadius: 31,
            backgroundColor: 'rgba(128, 128, 128, 0.12)',
          },
          '.anchor-bottom': { position: 'absolute', bottom: 0, padding: medium },
        },
      },
    },
    'trellik.ui.ProgressBar': {
      [INCLUDE]: ['guttersMargin'],
      color: resolveVariable('featuredColor'),
      unfilledColor: resolveVariable('lineColor'),
    },
    'trellik.ui.NavigationBar': {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      zIndex: 10,
      '.inline': { position: 'relative', isInline: true },
      '.no-border': { container: { borderBottomWidth: 0 } },
      '.clear': { container: { backgroundColor: 'transparent', borderBottomWidth: 0 } },
      container: {
        backgroundColor: resolveVariable('trellik.navigation.navBarBackground'),
        borderColor: resolveVariable('trellik.navigation.navBarBorderColor'),
        borderBottomWidth: StyleSheet.hairlineWidth,
      },
      componentsContainer: {
        flexDirection: 'row',
        alignItems: 'center',
        height: NAVIGATION_HEADER_HEIGHT,
      },
      leftComponent: { flex: 1, alignItems: 'flex-start' },
      centerComponent: { flex: 3, alignItems: 'center' },
      rightComponent: { flex: 1, alignItems: 'flex-end' },
      title: { textAlign: 'center', ...resolveVariable('trellik.navigation.navBarText') },
      'trellik.ui.Icon': { color: resolveVariable('trellik.navigation.navBarIconsColor') },
    },
    'trellik.ui.ModalLayer': { flex: 1, justifyContent: 'center' },
    'trellik.ui.Lightbox': {
      backdrop: { flex: 1, justifyContent: 'center', backgroundColor: '#000000' },
      'trellik.ui.Image': { '.preview': { width: '100%', height: '100%', resizeMode: 'contain' } },
    },
  };
}

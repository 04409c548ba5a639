/*
 * Builds the style of the navigation bar from theme variables: the plain look, the variants
 * '.clear', '.featured' and '.no-border', and the scroll-driven looks that getHeaderAnimations
 * adds as functions beside them.
 */
import { StyleSheet } from 'react-native';
import { getHeaderAnimations } from './headerAnimations';
import { font, sized, variable } from './helpers';

export function getNavigationBar() {
  // The empty record keeps the reads below from throwing when the theme sets no such font. In the
  // title the later spreads win: font() comes last, so its resolved family, weight and style
  // replace the raw ones of navBarText.
  const navBarText = variable('navBarText') ?? {};
  // Shared by '.featured' and '.no-border'.
  const borderless = { borderBottomWidth: 0, shadowOpacity: 0 };
  return {
    title: {
      color: navBarText.color,
      ...sized(navBarText.fontSize),
      ...navBarText,
      ...font(navBarText),
    },
    icon: { color: variable('navBarIconsColor') },
    statusBar: {
      backgroundColor: variable('statusBarColor'),
      statusBarStyle: variable('statusBarStyle'),
    },
    container: {
      backgroundColor: variable('navBarBackground'),
      borderBottomColor: variable('navBarBorderColor'),
      borderBottomWidth: StyleSheet.hairlineWidth,
    },
    leftContainer: { paddingLeft: variable('mediumGutter') },
    rightContainer: { paddingRight: variable('mediumGutter') },
    '.clear': {
      container: { backgroundColor: 'transparent', borderBottomColor: 'transparent' },
    },
    '.featured': {
      title: { color: variable('featuredNavBarTitleColor') },
      icon: { color: variable('featuredNavBarIconsColor') },
      container: { backgroundColor: variable('featuredColor'), ...borderless },
    },
    '.no-border': { container: borderless },
    ...getHeaderAnimations({
      background: variable('navBarBackground'),
      border: variable('navBarBorderColor'),
      title: navBarText.color,
    }),
  };
}

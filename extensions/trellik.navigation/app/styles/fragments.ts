/*
 * Builds two shared style records, mainNavigation and subNavigation, whose colours come from theme
 * variables. createStyles spreads the result into the top level of the style tree, so the bare
 * keys are what an INCLUDE list has to name: the tab item and the drawer item both pull in
 * mainNavigation that way, and subNavigation does so for its '.main-navigation' variant.
 */
import { INCLUDE } from '~/platform/kit';
import { getColors, variable } from './helpers';

/**
 * The size sits under icon so that the result can serve as a whole variant: iconSize(24) gives {
 * icon: { width: 24, height: 24 } }.
 */
const iconSize = (size: number) => ({ icon: { width: size, height: size } });

/** Styles that other entries take over by name. */
export function getFragments() {
  // Read on each call, so the colours are those of the theme at the time the styles are built.
  const colors = getColors();
  return {
    mainNavigation: {
      item: { backgroundColor: variable('mainNavItemBackground') },
      icon: { tintColor: colors.icon },
      text: { color: colors.text },
      '.selected': {
        item: { backgroundColor: variable('mainNavSelectedItemBackground') },
        icon: { tintColor: colors.selectedIcon },
        text: { color: colors.selectedText },
      },
    },
    subNavigation: {
      '.main-navigation': { [INCLUDE]: ['mainNavigation'] },
      '.text-hidden': {},
      '.small-icon': iconSize(24),
      '.medium-icon': iconSize(36),
      '.large-icon': iconSize(48),
      '.extraLarge-icon': iconSize(60),
      '.xxl-icon': iconSize(70),
      '.xxxl-icon': iconSize(80),
      '.xxxxl-icon': iconSize(90),
      page: { [INCLUDE]: ['alignmentVariants'] },
      item: { backgroundColor: variable('subNavItemBackground') },
      icon: { tintColor: variable('subNavItemColor') },
      text: { color: variable('subNavItemColor') },
      scrollView: { flex: 1, alignSelf: 'stretch' },
      backgroundWrapper: {
        flex: 1,
        alignSelf: 'stretch',
        'trellik.ui.Image': { [INCLUDE]: ['fillParent'] },
      },
    },
  };
}

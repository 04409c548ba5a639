/*
 * Builds the theme entries of the cards, keyed by the full name under which each component looks
 * up its style. Inside an entry, a key with a dot is a variant chosen through styleName, and a
 * nested component name restyles that component where it stands within the outer one. The keys of
 * Badge and Shimmer are read by name in their components, so they have to be renamed in both
 * places.
 */
import { StyleSheet } from 'react-native';
import { changeColorAlpha } from '../engine/colours';
import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';
import { brightTexts, coveringOverlay } from '../pictures/overPictures';

/** A word longer than the line would stand out on both sides. */
const centred = { textAlign: 'center', maxWidth: '100%' };

/**
 * The variables are resolved inside the function, so each call reads them anew and nothing is
 * fixed at load.
 */
export function cardsTheme(): Style {
  const small = resolveVariable('smallGutter');
  const medium = resolveVariable('mediumGutter');
  const paper = resolveVariable('paperColor');
  const line = resolveVariable('lineColor');

  // An Overlay covers its parent, but within a Tile position relative puts it back into the layout
  // as a label. In the Overlay entry the order counts: the background stands after coveringOverlay
  // and replaces any that it brings. A Badge is at least 20 high with a radius of 10, half of
  // that, which makes its ends round. The shine runs through alphas 0, 0.3 and 0, so the light is
  // strongest in its middle and has no hard edge.
  return {
    'trellik.ui.Tile': {
      [INCLUDE]: ['commonVariants', 'guttersPadding'],
      backgroundColor: paper,
      'trellik.ui.Overlay': {
        [INCLUDE]: ['commonVariants'],
        position: 'relative',
        alignSelf: 'flex-start',
        marginTop: small,
        paddingHorizontal: small,
        paddingVertical: 4,
        borderRadius: 4,
      },
      '.text-centric': {
        alignItems: 'center',
        padding: medium,
        'trellik.ui.Heading': centred,
        'trellik.ui.Title': centred,
        'trellik.ui.Subtitle': centred,
        'trellik.ui.Caption': centred,
        'trellik.ui.Text': centred,
        'trellik.ui.Overlay': { alignSelf: 'center' },
      },
    },
    'trellik.ui.Card': {
      [INCLUDE]: ['commonVariants', 'guttersPadding'],
      overflow: 'hidden',
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: line,
      borderRadius: 8,
      backgroundColor: paper,
    },
    'trellik.ui.Overlay': {
      ...coveringOverlay,
      [INCLUDE]: ['fillParent', 'commonVariants', 'guttersPadding'],
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
      ...brightTexts,
    },
    'trellik.ui.Badge': {
      containerStyle: {
        alignSelf: 'flex-start',
        justifyContent: 'center',
        minHeight: 20,
        paddingHorizontal: small,
        borderRadius: 10,
        backgroundColor: resolveVariable('primaryButtonBackgroundColor'),
      },
      textStyle: { color: resolveVariable('primaryButtonText.color') },
    },
    'trellik.ui.Shimmer': {
      height: 15,
      overflow: 'hidden',
      backgroundColor: line,
      shineColors: [0, 0.3, 0].map((alpha) => changeColorAlpha('#ffffff', alpha)),
    },
  };
}

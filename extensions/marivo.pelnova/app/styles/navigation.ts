/*
 * Styles the points, icon and text items of the navigation header from theme variables. Icons and
 * labels take the colour of the bar's own icons, so they blend in with it, while the points item
 * stands out on the featured colour.
 */
import { resolveVariable, type Style } from '~/platform/kit';
import { ext } from '../const';

/** The items that a client can put into every header. */
export function getNavigationStyles(): Style {
  const backgroundColor = resolveVariable('backgroundColor');
  const iconsColor = resolveVariable('trellik.navigation.navBarIconsColor');
  // One object for the text item and for the caption under the icon item's key, so a change here
  // alters both.
  const label = {
    color: iconsColor,
    fontFamily: resolveVariable('text.fontFamily'),
    fontWeight: 'normal',
    fontSize: 12,
  };
  // The points item uses the screen's background colour for text and icon, because its own
  // container is filled with the featured colour.
  return {
    [ext('navigation.PointsNode')]: {
      points: {
        container: { backgroundColor: resolveVariable('featuredColor') },
        pointsText: { color: backgroundColor },
        icon: { tintColor: backgroundColor },
      },
    },
    [ext('navigation.IconNode')]: { text: label, icon: { tintColor: iconsColor } },
    [ext('navigation.TextNode')]: label,
  };
}

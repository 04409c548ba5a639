/*
 * Gives the default styles of the maps and of the parts that browsers draw on them, with colours
 * and relative heights worked out at each call.
 */
import { dimensionRelativeToIphone } from '../engine/dimensions';
import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

/**
 * The location dot is placed by its top left corner, so margins of minus 8, half its 16 points,
 * put its middle on the place; a new size needs new margins. The pin has none, as its marker
 * shifts itself. The callout stands on top of the marker, and moving it back by half its own width
 * centres it, whatever the length of the title.
 */
export const mapsTheme = (): Style => ({
  'trellik.ui.MapView': { [INCLUDE]: ['fillParent'] },
  'trellik.ui.InlineMap': {
    width: '100%',
    height: dimensionRelativeToIphone(150),
    overflow: 'hidden',
    '.medium-tall': { height: dimensionRelativeToIphone(200) },
  },
  // The parts of these two are drawn in the browser only.
  'trellik.ui.PlatformMap': {
    flex: 1,
    overflow: 'hidden',
    userLocation: {
      position: 'absolute',
      width: 16,
      height: 16,
      marginLeft: -8,
      marginTop: -8,
      borderWidth: 2,
      borderColor: '#ffffff',
      borderRadius: 8,
      backgroundColor: '#1a73e8',
      boxShadow: '0 0 0 6px rgba(26, 115, 232, 0.2)',
    },
  },
  'trellik.ui.PlatformMarker': {
    pin: {
      width: 18,
      height: 18,
      borderWidth: 3,
      borderColor: '#ffffff',
      borderRadius: 9,
      backgroundColor: resolveVariable('featuredColor'),
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.4)',
    },
    callout: {
      position: 'absolute',
      bottom: '100%',
      left: '50%',
      width: 'max-content',
      maxWidth: 220,
      marginBottom: 6,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderRadius: 8,
      backgroundColor: resolveVariable('paperColor'),
      boxShadow: '0 1px 6px rgba(0, 0, 0, 0.3)',
      transform: 'translateX(-50%)',
    },
  },
});

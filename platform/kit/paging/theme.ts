/*
 * Holds the default styles of the paging components, keyed by the style name each of them passes
 * to `useResolvedStyle`. Nested entries such as `dot` or `bar` are the parts that those components
 * read from the resolved style.
 */
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

/** Of each page's dot: as much as a finger needs at the least. */
export const DOT_ROOM = 24;

export function pagingTheme(): Style {
  // The overlaid row sits 8 lower than this gutter because a dot of 8 is centred in a room of 24,
  // which leaves (24 - 8) / 2 = 8 empty below it. The dot itself thus ends up exactly one gutter
  // above the edge.
  const medium = resolveVariable('mediumGutter');
  return {
    'trellik.ui.HorizontalPager': { flexGrow: 1, alignSelf: 'stretch', overflow: 'hidden' },
    'trellik.ui.PageIndicators': {
      flexDirection: 'row',
      justifyContent: 'center',
      '.overlay-bottom': {
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: medium - 8,
        dot: {
          backgroundColor: 'rgba(255, 255, 255, 0.75)',
          boxShadow: '0 0 2px rgba(0, 0, 0, 0.5)',
        },
      },
      room: {
        minWidth: DOT_ROOM,
        minHeight: DOT_ROOM,
        alignItems: 'center',
        justifyContent: 'center',
      },
      dot: {
        width: 8,
        height: 8,
        borderRadius: 4,
        backgroundColor: 'rgba(128, 128, 128, 0.45)',
      },
      activeDot: { backgroundColor: resolveVariable('featuredColor') },
    },
    'trellik.ui.Carousel': {
      unloaded: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    },
    'trellik.ui.IntroPager': {
      flex: 1,
      slides: { flex: 1 },
      bar: { flexDirection: 'row', alignItems: 'center', padding: medium },
      // The left side gives way where the right one needs more than its half.
      left: { flexShrink: 1, alignItems: 'flex-start' },
      right: { flexGrow: 1, alignItems: 'flex-end' },
    },
  };
}

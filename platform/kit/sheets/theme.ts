/*
 * Gives the sheets and tab views their default look, under the style names by which the components
 * ask for it. Nested parts such as indicator, label and background are taken out by name there, so
 * a new name is needed in both places.
 */
import { changeColorAlpha } from '../engine/colours';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

export const sheetsTheme = (): Style => ({
  'trellik.ui.Sheet': {
    zIndex: 10,
    background: {
      backgroundColor: resolveVariable('backgroundColor'),
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
    },
  },
  'trellik.ui.SheetHandle': {
    indicator: { width: 36, backgroundColor: changeColorAlpha(resolveVariable('text.color'), 0.3) },
  },
  'trellik.ui.TabView': { flex: 1 },
  'trellik.ui.TabViewBar': {
    backgroundColor: resolveVariable('backgroundColor'),
    activeColor: resolveVariable('featuredColor'),
    inactiveColor: changeColorAlpha(resolveVariable('text.color'), 0.6),
    indicator: { backgroundColor: resolveVariable('featuredColor') },
    label: { fontWeight: 'bold' },
  },
});

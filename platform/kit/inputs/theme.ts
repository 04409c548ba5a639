/*
 * Builds the default look of the text input, form group, switch and check box as one object keyed
 * by style name. Colours, gutters and the font come from theme variables that are looked up when
 * the function is called, not when the module loads.
 */
import { changeColorAlpha } from '../engine/colours';
import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

/**
 * Without a `text` variable the empty fallback keeps the destructuring from throwing; the four
 * font values are then undefined.
 */
export function inputsTheme(): Style {
  const { color, fontSize, fontFamily, fontWeight } = resolveVariable('text') ?? {};
  return {
    'trellik.ui.TextInput': {
      [INCLUDE]: ['guttersMargin'],
      color,
      fontSize,
      fontFamily,
      fontWeight,
      height: 55,
      // Browsers would not let it get narrower than twenty letters.
      minWidth: 0,
      paddingHorizontal: resolveVariable('mediumGutter'),
      backgroundColor: resolveVariable('paperColor'),
      // The caret shows the focus; browsers would add a frame.
      outlineStyle: 'solid',
      outlineWidth: 0,
      placeholderTextColor: changeColorAlpha(color, 0.5),
      selectionColor: changeColorAlpha(color, 0.4),
      underlineColorAndroid: 'transparent',
    },
    'trellik.ui.FormGroup': {
      'trellik.ui.Caption': { marginBottom: 4 },
    },
    'trellik.ui.Switch': {
      [INCLUDE]: ['guttersMargin'],
      tintColor: resolveVariable('lineColor'),
      onTintColor: resolveVariable('featuredColor'),
      thumbColor: '#ffffff',
    },
    'trellik.ui.CheckBox': {
      flexDirection: 'row',
      alignItems: 'center',
      text: { flexShrink: 1, marginRight: resolveVariable('smallGutter') },
    },
  };
}

/*
 * Builds the theme's entries for texts, icons, press areas and buttons from the theme's variables.
 * These are read while `textsTheme` runs, so they have to be set before it is called. Keys with a
 * leading dot are variants chosen by `styleName`, and a component's key within another entry
 * styles that component inside it. `INCLUDE` refers to shared entries by name: those for tight,
 * clear and textual buttons are made here, the gutters and common variants elsewhere.
 */
import { StyleSheet } from 'react-native';
import { calculateLineHeight, WINDOW_WIDTH } from '../engine/dimensions';
import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

const BRIGHT = '#ffffff';
const NARROW = 360;
/**
 * Also the least height of a text link, so both are equally easy to hit.
 */
const BUTTON_HEIGHT = 44;

/** A font record's family at a weight; without one of its own that of the body text. */
const faceOf = (font: Style, fontWeight: string): Style => ({
  fontFamily: font.fontFamily ?? resolveVariable('text.fontFamily'),
  fontWeight,
});

/**
 * The line height follows from the size, so a font record needs none of its own.
 */
const fontOf = (font: Style): Style => ({
  color: font.color,
  fontSize: font.fontSize,
  lineHeight: calculateLineHeight(font.fontSize),
  fontStyle: font.fontStyle,
  ...faceOf(font, font.fontWeight),
});

/**
 * A variable that isn't set counts as an empty record: the family then comes from the body text,
 * and the size stays undefined. `.regular` and `.bold` repeat the family beside the weight, so
 * that the pair names a whole face. `.multiline` spaces lines at 1.6 times the size, as 17 gives
 * 27.2 and so 27; without a size it is left undefined instead of NaN.
 */
function textEntry(variable: string): Style {
  const font = resolveVariable(variable) ?? {};
  return {
    [INCLUDE]: ['guttersMargin'],
    ...fontOf(font),
    '.h-start': { textAlign: 'left' },
    '.h-center': { textAlign: 'center' },
    '.h-end': { textAlign: 'right' },
    '.center': { textAlign: 'center' },
    '.regular': faceOf(font, 'normal'),
    '.bold': faceOf(font, 'bold'),
    '.bright': { color: BRIGHT },
    '.collapsible': { collapsible: true },
    '.line-through': { textDecorationLine: 'line-through' },
    '.multiline': { lineHeight: font.fontSize && Math.round(1.6 * font.fontSize) },
  };
}

export function textsTheme(): Style {
  const textColor = resolveVariable('text.color');
  const buttonText = resolveVariable('primaryButtonText') ?? {};
  const small = resolveVariable('smallGutter');
  const secondary = { color: resolveVariable('secondaryButtonTextColor') };
  // Takes back the fixed height and the side padding of a button. The horizontal and vertical
  // padding are named, too, since they outrank `padding`.
  const tight = {
    height: 'auto',
    padding: 0,
    paddingHorizontal: 0,
    paddingVertical: 0,
    margin: 0,
    // Around an icon, for fingers.
    hitSlop: 10,
  };
  // On a window of exactly 360 the button keeps its usual padding; below that the small gutter
  // replaces it.
  const clear = {
    backgroundColor: 'transparent',
    borderWidth: 0,
    // Two of them fit beside a header's title then.
    ...(WINDOW_WIDTH < NARROW && { paddingHorizontal: small }),
  };

  return {
    tightButton: tight,
    clearButton: clear,
    textualButton: {
      'trellik.ui.Text': { color: textColor },
      'trellik.ui.Icon': { color: textColor },
    },
    'trellik.ui.Heading': textEntry('heading'),
    'trellik.ui.Title': textEntry('title'),
    'trellik.ui.Subtitle': textEntry('subtitle'),
    'trellik.ui.Caption': textEntry('caption'),
    'trellik.ui.Text': textEntry('text'),
    'trellik.ui.Icon': {
      [INCLUDE]: ['guttersMargin'],
      color: textColor,
      '.disabled': { opacity: 0.4 },
      '.disclosure': { fontSize: 20, opacity: 0.5 },
    },
    'trellik.ui.Touchable': {
      [INCLUDE]: ['commonVariants', 'guttersPadding'],
      // A line of text alone is too low for fingers.
      '.text-link': { justifyContent: 'center', minHeight: BUTTON_HEIGHT },
    },
    'trellik.ui.Button': {
      [INCLUDE]: ['commonVariants', 'guttersMargin'],
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      columnGap: small,
      height: BUTTON_HEIGHT,
      paddingHorizontal: resolveVariable('mediumGutter'),
      'trellik.ui.Text': { textAlign: 'center' },
      '.filled': {
        backgroundColor: resolveVariable('primaryButtonBackgroundColor'),
        borderColor: resolveVariable('primaryButtonBorderColor'),
        borderWidth: StyleSheet.hairlineWidth,
        borderRadius: 8,
        'trellik.ui.Text': fontOf(buttonText),
        'trellik.ui.Icon': { color: buttonText.color, fontSize: 20 },
      },
      '.secondary': {
        backgroundColor: resolveVariable('secondaryButtonBackgroundColor'),
        borderColor: resolveVariable('secondaryButtonBorderColor'),
        'trellik.ui.Text': secondary,
        'trellik.ui.Icon': secondary,
      },
      '.clear': { [INCLUDE]: ['clearButton'] },
      '.tight': { [INCLUDE]: ['tightButton'] },
      '.textual': { [INCLUDE]: ['textualButton'] },
      '.stacked': { flexDirection: 'column', rowGap: 4 },
    },
  };
}

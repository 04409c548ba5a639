/*
 * Turns theme values into the styles of a bottom sheet's handle, footer and button. Each entry is
 * keyed by the extension's component name, and the sheet's background is resolved once so that
 * handle, footer and gradient match.
 */
import type { Style } from '~/platform/kit';
import { ext } from '../const';
import type { Resolve } from './controls';
import { face, faded, HAIRLINE, include } from './helpers';

export function bottomSheetStyleResolver(resolve: Resolve): Style {
  const background = resolve('backgroundColor');
  // The empty fallback lets the colour be read below even when the theme has no such text.
  const buttonText = resolve('primaryButtonText') ?? {};
  const buttonBackground = resolve('primaryButtonBackgroundColor');

  // The gradient sits in the 20 points directly above the footer and runs from the transparent
  // background colour to the full one, so content fades out before it reaches the footer. In the
  // button, the included variants are spread first, so the keys written after them win; the text's
  // spacing and padding override the theme's text in the same way.
  return {
    [ext('BottomSheet.Handle')]: {
      wrapper: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
      handle: {
        backgroundColor: background,
        paddingVertical: 10,
        borderTopLeftRadius: 10,
        borderTopRightRadius: 10,
      },
    },
    [ext('BottomSheet.FooterWrapper')]: {
      wrapper: {
        position: 'relative',
        backgroundColor: background,
        paddingTop: 5,
        paddingBottom: resolve('mediumGutter'),
      },
      gradient: {
        style: { position: 'absolute', top: -20, width: '100%', height: 20 },
        colors: [faded(background, 0), background],
      },
    },
    [ext('BottomSheet.Button')]: {
      ...include('commonVariants', 'guttersMargin'),
      '.tight': include('tightButton'),
      '.clear': include('clearButton'),
      '.textual': include('textualButton', 'clearButton', 'tightButton'),
      'trellik.ui.Text': {
        ...buttonText,
        ...face(buttonText),
        letterSpacing: 1,
        paddingVertical: resolve('mediumGutter'),
      },
      'trellik.ui.Icon': { color: buttonText.color, width: 24, height: 24, marginRight: 10 },
      disabledStyle: { opacity: 0.5, backgroundColor: faded(buttonBackground, 0.5) },
      backgroundColor: buttonBackground,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: HAIRLINE,
      borderColor: resolve('primaryButtonBorderColor'),
      borderRadius: resolve('buttonBaseBorderRadius'),
      paddingHorizontal: resolve('mediumGutter'),
      opacity: 1,
    },
  };
}

/*
 * Builds the styles of the button, the icon, the check box and the full-screen spinner from theme
 * variables. A few values are read once at the top and shared, so the parts of a control match: a
 * button's icon and spinner take the colour of its label. Variables are resolved during the call,
 * which therefore has to follow the setting of the theme.
 */
import { type Font, include, plus } from '~/extensions/marivo.core-ui/app/styles/helpers';
import { resolveVariable, type Style } from '~/platform/kit';
import { ext } from '../const';

/** Buttons, icons, check boxes, the spinner and the amount field. */
export function getControlStyles(): Style {
  // An absent font becomes an empty object, so that reading its colour or size yields undefined
  // instead of throwing.
  const text: Font = resolveVariable('text') ?? {};
  const button: Font = resolveVariable('primaryButtonText') ?? {};
  // Derived from the label's size so that icons grow with the text; image icons and font icons
  // share it.
  const buttonIconSize = plus(button.fontSize, 10);
  const navBarIconsColor = resolveVariable('trellik.navigation.navBarIconsColor');

  // The button width prefers the size inside primaryButtonWidth, even when that is 0, and turns to
  // buttonBaseWidth when it is missing. In the spinner's box, the fixed 205 by 205 comes after the
  // included style and overrides its measures.
  return {
    [ext('PelnaButton')]: {
      baseImageIconStyle: {
        height: buttonIconSize,
        width: buttonIconSize,
        marginRight: 10,
        tintColor: button.color,
      },
      baseIconStyle: { fontSize: buttonIconSize, marginRight: 10, color: button.color },
      buttonWidth:
        resolveVariable('primaryButtonWidth.fontSize') ?? resolveVariable('buttonBaseWidth'),
      spinner: { color: button.color, size: 'large' },
      // A loading button fades into the screen, so its spinner must stand out from that.
      loadingColor: text.color,
    },
    [ext('PelnaIcon')]: {
      iconStyle: { color: navBarIconsColor },
      imageIconStyle: {
        flex: 0,
        height: 24,
        marginVertical: 9,
        paddingHorizontal: 12,
        resizeMode: 'contain',
        tintColor: navBarIconsColor,
      },
    },
    [ext('PelnaCheckBox')]: {
      checkBoxColor: resolveVariable('primaryButtonBackgroundColor'),
      checkBoxStyle: { paddingVertical: 18, paddingHorizontal: 15 },
      leftTextStyle: { color: text.color },
    },
    [ext('FullScreenSpinner')]: {
      modalInnerContainer: { ...include('modalInnerContainer'), height: 205, width: 205 },
      modalContainer: include('modalContainer'),
      spinnerColor: resolveVariable('modalHighlightColor'),
    },
  };
}

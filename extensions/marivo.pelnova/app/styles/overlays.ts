/*
 * Builds the styles of the full-screen modal's frame, the terms dialog and the amount field from
 * theme variables. BAR_HEIGHT is settled once when the module loads, but it holds the name of a
 * variable and not a measure, so the height itself is looked up whenever the styles are built. The
 * exported function collects the three entries under their full extension names. As the lookups
 * happen during the call, the theme and its sizes have to be set beforehand.
 */
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import {
  type Font,
  faded,
  HAIRLINE,
  plus,
  times,
} from '~/extensions/marivo.core-ui/app/styles/helpers';
import { hasDynamicIsland } from '~/platform/device/info';
import { os } from '~/platform/device/system';
import { calculateLineHeight, resolveVariable, type Style } from '~/platform/kit';
import { ext } from '../const';

/** On Android the modal layer keeps clear of the status bar, which the other measure includes. */
const BAR_HEIGHT = os() === 'android' ? 'sizes.navHeaderHeight' : 'sizes.navBarHeight';

/** What lies over a screen: the modal's frame, the terms and the amount field in sheets. */
export const getOverlayStyles = (): Style => ({
  [ext('FullScreenModalWrapper')]: getModalWrapper(),
  [ext('TermsComponent')]: getTerms(),
  [ext('AmountPicker')]: getAmountPicker(),
});

/**
 * Navigation bar, margin and background of a modal that fills the screen.
 */
function getModalWrapper(): Style {
  const text: Font = resolveVariable('text') ?? {};
  // A device with a Dynamic Island gets a fixed bar height of 100, and the others use the variable
  // that BAR_HEIGHT names. The shadow is given twice because Android draws elevation, whereas the
  // shadow offset and radius are for iOS. In the title, weight and size follow the spread font and
  // so replace its own.
  return {
    navBar: {
      shadow: {
        shadowColor: '#000000',
        shadowOffset: { width: 0, height: 2 },
        shadowOpacity: 0.2,
        shadowRadius: 1.6,
        elevation: 2,
      },
      container: {},
      componentsContainer: {
        backgroundColor: resolveVariable('trellik.navigation.navBarBackground'),
        flexDirection: 'row',
        alignItems: 'center',
        height: hasDynamicIsland() ? 100 : resolveVariable(BAR_HEIGHT),
      },
      iconColor: resolveVariable('featuredColor'),
      title: {
        ...text,
        ...getFontStyles(text.fontFamily, '700'),
        fontSize: plus(text.fontSize, 1),
        textAlign: 'center',
      },
    },
    modal: { margin: 0 },
    container: { backgroundColor: resolveVariable('backgroundColor'), overflow: 'hidden' },
  };
}

/**
 * The terms dialog: a dimmed layer across the parent and a box in its middle, with text, check box
 * and buttons.
 */
function getTerms(): Style {
  const text: Font = resolveVariable('text') ?? {};
  // Text on the box needs the modal's colour, since the box has its own background and the usual
  // text colour may not stand out from it.
  const color = resolveVariable('modalTextColor');
  // Pinning the overlay to all four edges makes it cover its parent, and centring places the box.
  // The scroll area is limited in proportion to the window's height, so long terms scroll instead
  // of pushing the buttons off the screen. The title takes the line height computed for the body
  // text as its font size, which sets it apart at whatever size the theme picks; without a body
  // size both stay undefined.
  return {
    backgroundOverlay: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      backgroundColor: 'rgba(0, 0, 0, 0.6)',
      alignItems: 'center',
      justifyContent: 'center',
      flex: 1,
    },
    container: {
      backgroundColor: resolveVariable('modalBackgroundColor'),
      width: '80%',
      borderRadius: 15,
      padding: 20,
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 3 },
      shadowOpacity: 0.25,
      shadowRadius: 4,
      elevation: 5,
    },
    scrollContainer: { maxHeight: times(resolveVariable('sizes.window.height'), 0.6) },
    checkBoxContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: resolveVariable('mediumGutter'),
    },
    checkBox: { checkBoxStyle: { padding: 5, paddingLeft: 0 } },
    acceptButton: { width: '80%' },
    buttonText: { fontSize: text.fontSize, margin: 0 },
    closeButton: { marginTop: 10, paddingHorizontal: 20, paddingTop: 5 },
    closeButtonText: { fontSize: 14, color },
    modalText: { ...text, color },
    modalTitle: {
      fontSize: text.fontSize === undefined ? undefined : calculateLineHeight(text.fontSize),
      marginBottom: 10,
    },
  };
}

/**
 * A row with currency symbol, input and a suffix that is pushed to the right edge.
 */
function getAmountPicker(): Style {
  // Shared by the digits and the currency symbol, so that they keep the same size and tint.
  const amount = { fontSize: 22, color: faded(resolveVariable('text.color'), 0.8) };
  // The line under the row is the field's sole border; the input is transparent and has no side
  // padding, so it sits flush beside the symbol. The symbol's right padding of 12 makes the gap
  // between them.
  return {
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      flex: 1,
      paddingBottom: 6,
      borderBottomWidth: HAIRLINE,
      borderBottomColor: faded(resolveVariable('trellik.navigation.navBarBorderColor'), 0.5),
    },
    inputWrapper: { flexDirection: 'row', alignItems: 'center' },
    input: {
      ...getFontStyles(resolveVariable('text.fontFamily'), '700'),
      ...amount,
      // Browsers would give it the width of twenty letters.
      width: 130,
      paddingHorizontal: 0,
      backgroundColor: 'transparent',
    },
    inputPlaceholderColor: '#647A84',
    inputCurrencySymbol: { paddingRight: 12, ...amount },
    suffixComponentWrapper: { flex: 1, alignItems: 'flex-end' },
  };
}

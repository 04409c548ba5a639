/*
 * Builds the styles for the invite code field, the plain and the grouped sign-up screens and the
 * date picker, plus an exported style for a country field. The grouped screen is one entry put
 * together from four builders for inputs, check boxes, page and step buttons. Their keys share one
 * level, so a name used in two of them would let the later builder win. Included styles are spread
 * first wherever an entry changes them, so that its own settings take precedence.
 */
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import {
  face,
  faded,
  HAIRLINE,
  include,
  plus,
} from '~/extensions/marivo.core-ui/app/styles/helpers';
import { resolveVariable, type Style } from '~/platform/kit';
import type { SheetValues } from './values';

/** Sign-up and the inputs that it shares with the profile. */
export const getRegistrationStyles = (values: SheetValues): Style => ({
  'marivo.auth.FriendInviteCode': getFriendInviteCode(values),
  'marivo.auth.RegisterScreen': getRegisterScreen(values),
  'marivo.auth.GroupedRegisterScreen': {
    ...getGroupedInputs(values),
    ...getGroupedCheckBoxes(values),
    ...getGroupedPage(values),
    ...getStepButtons(values),
  },
  'marivo.auth.PelnaDatePicker': getDatePicker(values),
});

/** Over the paddings of a check box, which are set by side. */
const UNPADDED = { paddingVertical: 0, paddingHorizontal: 0 };

function getFriendInviteCode({ featuredColor, lineColor }: SheetValues): Style {
  // Serves as both withBorder and withoutBorder below, so the invite field looks the same in
  // either state.
  const border = { borderWidth: 1, borderColor: lineColor };
  return {
    container: { marginTop: 30, marginBottom: 16 },
    checkbox: {
      wrapper: { flexDirection: 'row', alignItems: 'center', marginBottom: 16 },
      checkBoxStyle: { ...UNPADDED, marginRight: 8, marginLeft: -2 },
      checkboxDescription: { fontSize: 16, color: featuredColor },
    },
    textInputStyle: {
      paddingVertical: 20,
      paddingHorizontal: 15,
      borderRadius: 4,
      withBorder: border,
      withoutBorder: border,
    },
  };
}

/**
 * The included check box style comes first, so that checkBoxColor after it replaces a colour of
 * the same name. The country and shop pickers both take the paper colour and change together with
 * it.
 */
const getRegisterScreen = ({ text, paperColor }: SheetValues): Style => ({
  checkBox: { ...include('tosCheckBoxStyle'), checkBoxColor: text.color },
  textInputStyle: include('textInput'),
  // The screen reads it under this spelling.
  conutryPickerButton: {
    backgroundColor: paperColor,
    height: 55,
    paddingHorizontal: 15,
    paddingVertical: 4,
    alignItems: 'center',
  },
  shopPicker: { container: { backgroundColor: paperColor } },
  switch: include('switch'),
});

/** The country field of forms whose inputs have no line of their own. */
export const countryButton = (fontSize?: number): Style => ({
  borderBottomWidth: 0,
  paddingHorizontal: 15,
  height: plus(fontSize, 40),
  alignItems: 'center',
});

function getGroupedInputs({ text, featuredColor, lineColor }: SheetValues): Style {
  // Clears the border on all sides and then sets the bottom one, which works because a width given
  // for one side beats the general borderWidth. Both states use the same hairline and differ in
  // colour alone, so a field does not move when it switches between them.
  const underline = (borderBottomColor?: string) => ({
    borderWidth: 0,
    borderBottomWidth: HAIRLINE,
    borderBottomColor,
  });
  // The text box is filled with the same variable as the page container in getGroupedPage, so it
  // blends into the page and the underline is what marks the field. Give both the same new
  // variable if that colour is ever replaced.
  return {
    textInputBox: {
      ...include('materialTextInputStyle'),
      backgroundColor: resolveVariable('regScreenContainerBackgroundColor'),
      withBorder: underline(featuredColor),
      withoutBorder: underline(lineColor),
    },
    materialDropDownButton: include('materialDropDownButton'),
    shopPicker: { container: { paddingHorizontal: 0 } },
    switch: include('switch'),
    radioButton: { innerColor: featuredColor, outerColor: featuredColor },
    radioButtonLabel: text,
  };
}

function getGroupedCheckBoxes({ text, featuredColor }: SheetValues): Style {
  // Larger than the box on purpose of the clipping below: inside its border of 1 the 32 point box
  // has 30 points of room, so a centred icon of 40 loses 5 on each side. Both icons share this
  // size, so ticking does not shift anything.
  const icon = { fontSize: 42, width: 40, height: 40 };
  // The unticked icon is drawn in the page's background colour, and the box has no fill of its
  // own, so an unticked box looks empty. If the page colour changes without this one, the icon
  // becomes visible.
  return {
    checkBox: {
      checkBoxColor: text.color,
      checkBoxStyle: {
        alignSelf: 'flex-start',
        width: 32,
        height: 32,
        borderRadius: 8,
        borderWidth: 1,
        borderColor: text.color,
        overflow: 'hidden',
        alignItems: 'center',
        justifyContent: 'center',
        ...UNPADDED,
      },
    },
    checkedIcon: { ...icon, color: text.color },
    uncheckedIcon: { ...icon, color: resolveVariable('regScreenContainerBackgroundColor') },
    checkBoxDescription: { fontSize: 12, lineHeight: 16, color: text.color },
    highlightedText: { color: featuredColor, fontSize: plus(text.fontSize, 1) },
  };
}

/**
 * Needs navBar and button.text to be present, as it reads their fields directly.
 */
function getGroupedPage({
  text,
  caption,
  featuredColor,
  lineColor,
  navBar,
  button,
}: SheetValues): Style {
  // The right navigation item mixes two sources: its colour comes from the navigation bar, its
  // font family and style from the button text, with the weight set to normal. The progress bar
  // rounds its right corners only, so the left end stays square against the edge of its track.
  return {
    navigationBarLeftItem: { icon: { color: navBar.iconsColor } },
    navigationBarRightItem: {
      text: {
        color: navBar.iconsColor,
        ...getFontStyles(button.text.fontFamily, 'normal', button.text.fontStyle),
      },
    },
    container: { backgroundColor: resolveVariable('regScreenContainerBackgroundColor') },
    contentContainer: { marginVertical: 70, paddingHorizontal: 15 },
    // Shares a row, and in a column is as high as its input.
    fieldContainer: { marginTop: 30, flexGrow: 1, flexShrink: 1, width: '100%' },
    divider: { borderColor: lineColor },
    groupTitle: { fontSize: 26, ...face(text, '700'), marginRight: 5 },
    progressBar: {
      container: {
        backgroundColor: resolveVariable('regScreenProgressBackgroundColor'),
        width: '100%',
      },
      progress: {
        backgroundColor: featuredColor,
        height: 8,
        borderTopRightRadius: 8,
        borderBottomRightRadius: 8,
      },
    },
    stepsText: { color: featuredColor, marginBottom: 8, fontSize: caption.fontSize },
  };
}

/**
 * Neutral and active buttons are opposites: page colour with featured text, and featured colour
 * with the button's secondary text colour. The hairline border sits in the shared button style, so
 * switching between the two states changes colours but not size.
 */
const getStepButtons = ({ text, featuredColor, button }: SheetValues): Style => ({
  button: { width: 'auto', borderWidth: HAIRLINE, borderColor: featuredColor },
  buttonNeutral: { backgroundColor: resolveVariable('regScreenContainerBackgroundColor') },
  buttonActive: { backgroundColor: featuredColor },
  buttonText: { margin: 0, paddingHorizontal: 27, ...face(text, '700') },
  buttonActiveText: { color: button.secondaryTextColor },
  buttonNeutralText: { color: featuredColor },
});

function getDatePicker({ text, paperColor }: SheetValues): Style {
  // Date and placeholder use the same size and font, so the text does not jump when a chosen date
  // takes the placeholder's place. They differ only in colour, the placeholder being faded to 0.5.
  const value = { fontSize: text.fontSize, ...getFontStyles(text.fontFamily) };
  // The touchable body sets the height of 55 and the paper background, and the input inside drops
  // its border after the include so that no second frame shows.
  return {
    dateTouchBody: {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      height: 55,
      backgroundColor: paperColor,
    },
    dateInput: {
      ...include('baseTextInputStyle'),
      alignItems: 'flex-start',
      borderWidth: 0,
      width: '100%',
      justifyContent: 'center',
    },
    dateText: { ...value, color: text.color },
    placeholderText: { ...value, color: faded(text.color, 0.5) },
  };
}

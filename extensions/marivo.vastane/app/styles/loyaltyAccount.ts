/*
 * Styles the screens on which members see and change their account: settings, profile forms,
 * password, invitations and the history of activities. The exported function hands the same sheet
 * values to each builder and merges the results into one object keyed by component name. The two
 * edit forms get their keys there, while the other builders return objects that already carry
 * theirs. No builder reads the result of another, so their order would matter only if two returned
 * the same key.
 */
import {
  face,
  HAIRLINE,
  include,
  lineHeight,
  plus,
  times,
} from '~/extensions/marivo.core-ui/app/styles/helpers';
import { resolveFontWeight, type Style } from '~/platform/kit';
import { countryButton } from './registration';
import type { SheetValues } from './values';

/** The member's account, profile, friends and history. */
export const getLoyaltyAccountStyles = (values: SheetValues): Style => ({
  ...getAccountScreens(values),
  'marivo.loyalty.EditProfileScreen': getEditProfile(values),
  'marivo.loyalty.MaterialEditProfileScreen': getMaterialEditProfile(values),
  ...getSmallScreens(values),
  ...getActivities(values),
});

/**
 * A row that pushes its children to both ends. It is spread where it is used, so the keys added
 * there don't reach this shared object.
 */
const apart = { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' };

/**
 * The push notification button is an outline: its fill is transparent, and border and label both
 * take text.color, so they change together with the theme. In the Material list the value grows to
 * fill its line. Together with the right alignment this keeps it at the right edge even after it
 * has wrapped below its label, and minWidth 0 lets it shrink below the width of its longest word.
 */
const getAccountScreens = ({ text }: SheetValues): Style => ({
  'marivo.loyalty.AccountScreen': {
    disclosureIconStyle: include('disclosureIconStyle'),
    disclosureItemIcon: include('disclosureItemIcon'),
    disclosureItemIconStyle: include('disclosureItemIconStyle'),
    switch: include('switch'),
    pushNotification: {
      button: {
        width: 'auto',
        borderRadius: 8,
        height: 36,
        backgroundColor: 'transparent',
        borderWidth: 1,
        borderColor: text.color,
      },
      text: {
        fontSize: 15,
        paddingHorizontal: 10,
        margin: 0,
        color: text.color,
        fontWeight: resolveFontWeight('normal'),
        letterSpacing: 0,
      },
    },
  },
  'marivo.loyalty.MaterialAccountScreen': {
    switch: include('switch'),
    // A value that doesn't fit beside its label goes below; browsers would not let it break there.
    itemContainer: { ...apart, flexWrap: 'wrap', marginHorizontal: 15, marginVertical: 20 },
    itemValue: { flexGrow: 1, flexShrink: 1, minWidth: 0, marginLeft: 15, textAlign: 'right' },
    divider: { marginHorizontal: 15 },
  },
});

function getEditProfile({ text, caption, paperColor }: SheetValues): Style {
  // Whatever is chosen stands in a box as high as what is typed.
  const country = countryButton(text.fontSize);
  // The country button sets the measure for the whole form. Typed inputs take it as a fixed
  // height, the shop picker and the menu as a minimum, so a longer choice can still grow. To
  // change the height of the fields, change what countryButton returns for the font size, not one
  // of the boxes here.
  const { height } = country;
  // Order matters in the spreads: paperColor has to follow country to replace a background it may
  // bring, and marginVertical 0 has to follow caption. The shop picker has no vertical padding, so
  // padding can't push its box above the common height.
  return {
    label: { paddingTop: 8 },
    // A custom field's label is markup: it looks like the others.
    markupLabel: {
      ...caption,
      ...face(caption),
      lineHeight: lineHeight(caption),
      marginVertical: 0,
    },
    switch: include('switch'),
    input: { height },
    countryPickerStyle: { button: { ...country, backgroundColor: paperColor } },
    shopPicker: {
      container: {
        backgroundColor: paperColor,
        minHeight: height,
        paddingVertical: 0,
        paddingHorizontal: 15,
      },
    },
    menu: {
      horizontalContainer: { backgroundColor: paperColor },
      selectedOption: {
        width: '100%',
        minHeight: height,
        justifyContent: 'space-between',
        paddingHorizontal: 15,
      },
    },
  };
}

/**
 * Text inputs and the date field are both 40 high, so they match when they stand in one form. In
 * sectionTitle the font size must follow the spread of text, which would otherwise put the plain
 * size back. The drop-down's own keys replace those of the included style whole, since the spread
 * merges only the top level: a padding set deeper in the included selectedOption doesn't survive.
 */
const getMaterialEditProfile = ({
  text,
  featuredColor,
  lineColor,
  button,
}: SheetValues): Style => ({
  switch: include('switch'),
  radioButton: { innerColor: featuredColor, outerColor: featuredColor },
  radioButtonLabel: text,
  componentsWrapper: {},
  sectionWrapper: { marginTop: 35 },
  sectionTitle: { ...text, fontSize: times(text.fontSize, 1.5), marginBottom: 15 },
  fieldContainer: { marginTop: 20, paddingHorizontal: 15 },
  rowFieldContainer: { marginRight: 15 },
  fieldLabel: { padding: 0, margin: 0, marginBottom: 8 },
  textInputBox: { ...include('materialTextInputStyle'), height: 40, padding: 0 },
  fieldInfoText: { ...text, marginBottom: 4 },
  genderWrapper: { marginTop: 8 },
  dateTouchBody: { height: 40, backgroundColor: 'transparent' },
  dateInput: { backgroundColor: 'transparent', paddingHorizontal: 0 },
  divider: { borderColor: lineColor },
  saveButtonWrapper: { marginVertical: 40 },
  saveButton: {},
  saveButtonText: button.text,
  materialDropDownButton: {
    ...include('materialDropDownButton'),
    horizontalContainer: { padding: 0 },
    // A question may take two lines.
    selectedOption: { minHeight: 30, padding: 0, paddingVertical: 3 },
  },
});

/**
 * The Instagram hint scales with the window up to a limit of 18. At a width of 320, 320 / 21.5 is
 * 14.9 and gives 14; at 375 it gives 17; from 387 on it stays at 18. Rounding down keeps the size
 * whole and never larger than the width allows. The invitation text keeps a tenth of the window
 * free on each side, so at 375 it has 300 left.
 */
function getSmallScreens({
  text,
  title,
  backgroundColor,
  featuredColor,
  mediumGutter,
  navBar,
  windowWidth,
}: SheetValues): Style {
  // The password title takes its colour from text, its typeface from title in weight 500 and its
  // size from the 21 set after both. On the invitation button, the shadow keys serve iOS and
  // elevation serves Android, so a change of depth needs both.
  return {
    'marivo.loyalty.PasswordChangeScreen': {
      title: {
        ...text,
        ...face(title, '500'),
        fontSize: 21,
        paddingHorizontal: 15,
        paddingTop: 20,
        paddingBottom: 5,
      },
    },
    'marivo.loyalty.InstagramPostingScreen': {
      textInputStyle: {
        ...include('textInput'),
        // On narrow phones the hint would be cut off.
        style: {
          fontSize: Math.min(18, Math.floor(windowWidth / 21.5)),
          width: '100%',
          paddingLeft: -15,
        },
      },
      usernameTextStyle: { fontSize: 18, marginRight: 10 },
      numberStyle: { color: featuredColor, paddingRight: 20 },
      editTextStyle: { color: featuredColor, textDecorationLine: 'underline' },
      requirementsTextStyle: { fontSize: 12 },
    },
    'marivo.loyalty.FriendInviteScreen': {
      container: { backgroundColor, alignItems: 'center' },
      navBarTitle: { ...navBar.text, ...face(navBar.text, navBar.text.fontWeight) },
      image: { width: 200, height: 200, marginTop: 50 },
      textWrapper: {
        marginTop: 40,
        marginBottom: 25,
        alignItems: 'center',
        paddingHorizontal: 0.1 * windowWidth,
      },
      title: {
        fontSize: times(text.fontSize, 1.1),
        lineHeight: 28,
        textAlign: 'center',
        marginBottom: 5,
      },
      text: { lineHeight: 22, textAlign: 'center' },
      button: {
        buttonStyle: {
          width: 'auto',
          shadowColor: '#000000',
          shadowOffset: { width: 0, height: 1 },
          shadowOpacity: 0.2,
          shadowRadius: 3,
          elevation: 2,
        },
        parentStyle: { marginBottom: 50, paddingHorizontal: mediumGutter },
        textStyle: { paddingHorizontal: 34 },
      },
    },
  };
}

/**
 * The tab bar, icons and highlights share featuredColor, so the active parts of the history change
 * together. Text that isn't highlighted keeps the colour of text.
 */
function getActivities({ text, backgroundColor, featuredColor, lineColor }: SheetValues): Style {
  // The feed component draws a line through the icons of the rows. Its image column stretches to
  // the height of the row, and separators with flex 1 fill what the 40 high image leaves. The
  // vertical padding sits on the content, not on the row, so the column reaches the row's edges
  // and the lines of neighbouring rows can meet. The padding alone makes a row at least 50 high,
  // which leaves 10 or more for the separators.
  return {
    'marivo.loyalty.ActivityFeedScreen': {
      tabBar: {
        indicatorStyle: { backgroundColor: featuredColor },
        style: {
          backgroundColor,
          shadowColor: '#000000',
          shadowOffset: { width: 0, height: 1 },
          shadowOpacity: 0.22,
          shadowRadius: 2.22,
          elevation: 3,
        },
        labelStyle: text,
        activeColor: featuredColor,
        inactiveColor: text.color,
      },
    },
    'marivo.loyalty.ActivityFeed': {
      itemWrapper: {
        flexDirection: 'row',
        alignItems: 'center',
        marginHorizontal: 15,
        paddingVertical: 15,
      },
      touchableIconColor: featuredColor,
      dividerStyle: {
        borderBottomWidth: HAIRLINE,
        borderBottomColor: lineColor,
        marginHorizontal: 15,
      },
      refreshControl: include('refreshControl'),
    },
    'marivo.loyalty.ActivityFeedItem': {
      cardStyle: { marginHorizontal: 16, marginVertical: 8, padding: 8, height: 'auto' },
      verticalContainer: { justifyContent: 'flex-start' },
      touchableIconColor: featuredColor,
    },
    'marivo.loyalty.ActivityFeedComponent': {
      container: { paddingHorizontal: 15 },
      itemContainer: { flexDirection: 'row', alignItems: 'center', flex: 1 },
      imageWrapper: { alignItems: 'center', alignSelf: 'stretch', width: 40, marginRight: 10 },
      imageSeparator: { width: 1.4, flex: 1, backgroundColor: featuredColor },
      image: {
        width: 40,
        height: 40,
        tintColor: featuredColor,
        alignSelf: 'center',
        margin: 0,
        padding: 0,
      },
      contentWrapper: { flex: 1, paddingVertical: 25 },
      pointsText: { ...text, fontSize: plus(text.fontSize, 4), flex: 1 },
      highlightedText: { color: featuredColor },
      dateText: text,
      messageText: { ...text, marginTop: 2 },
    },
  };
}

/*
 * Builds the bundles that other entries pull in by name, such as textInput, refreshControl and
 * modalContainer. getFragments runs five builders on the same values and spreads their results
 * into one flat record. The names are the contract: renaming one means changing each include of
 * it, in other style files and in this one, since commonPlacesListStyles and commonFriendModals
 * include fragments themselves.
 */
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import {
  faded,
  HAIRLINE,
  include,
  lineHeight,
  plus,
} from '~/extensions/marivo.core-ui/app/styles/helpers';
import { os } from '~/platform/device/system';
import { resolveFontWeight, resolveVariable, type Style } from '~/platform/kit';
import type { SheetValues } from './values';

/**
 * Shared by materialTextInputStyle and searchBarTextInput, so a change here reaches both.
 */
const wiggleAnimation = { paddingHorizontal: 0 };

/** Bundles of properties that entries of any extension include by name. */
export const getFragments = (values: SheetValues): Style => ({
  ...getMarks(values),
  ...getAccountIcons(values),
  ...getInputs(values),
  ...getPlaces(values),
  ...getModals(values),
});

/**
 * The status bar is the exception among these marks: its colour and style are read from the
 * navigation variables at the time of the call, not from the values.
 */
function getMarks({ text, backgroundColor, featuredColor, lineColor, button }: SheetValues): Style {
  // Both swiper dots share this size and differ only in colour, so the row doesn't shift when
  // another dot becomes active. With its margins a dot takes up 14.
  const dot = { width: 8, height: 8, borderRadius: 4, margin: 3 };
  // The badge is 8 wide and moved out by 4 on two sides, so its centre sits on the upper right
  // corner of its parent; a new size needs new offsets of half that size. The switch gets a thumb
  // colour on Android only, and undefined leaves the platform's own elsewhere.
  return {
    statusBar: {
      backgroundColor: resolveVariable('trellik.navigation.statusBarColor'),
      statusBarStyle: resolveVariable('trellik.navigation.statusBarStyle'),
    },
    lightboxImage: {
      alignItems: 'center',
      justifyContent: 'center',
      flex: 1,
      resizeMode: 'contain',
    },
    notificationBadge: {
      width: 8,
      height: 8,
      borderRadius: 8,
      backgroundColor: featuredColor,
      position: 'absolute',
      top: -4,
      right: -4,
      zIndex: 99,
    },
    refreshControl: {
      tintColor: text.color,
      colors: text.color,
      progressBackgroundColor: backgroundColor,
    },
    swiperDotStyle: { ...dot, backgroundColor: 'rgba(255,255,255,1)' },
    swiperActiveDotStyle: { ...dot, backgroundColor: featuredColor },
    switch: {
      onTintColor: featuredColor,
      tintColor: lineColor,
      thumbColor: os() === 'android' ? text.color : undefined,
    },
    badgeStyle: {
      containerStyle: { backgroundColor: faded(button.backgroundColor, 0.5) },
      textStyle: { color: button.text.color },
    },
  };
}

function getAccountIcons({ text }: SheetValues): Style {
  // Icons are coloured through color and images through tintColor, so a picture shows in the text
  // colour too. The equal right margin keeps the labels in line whichever of the two is used.
  return {
    disclosureIconStyle: { color: text.color },
    disclosureItemIcon: { height: plus(text.fontSize, 2) },
    disclosureItemIconStyle: {
      iconStyle: { color: text.color, marginRight: 15 },
      imageIconStyle: { tintColor: text.color, marginRight: 15 },
    },
  };
}

function getInputs({ text, backgroundColor, lineColor, modal }: SheetValues): Style {
  const selectionColor = faded(text.color, 0.4);
  const mutedColor = faded(text.color, 0.5);
  // baseTextInputStyle has a fixed height that grows with the font, 55 for a text size of 15,
  // while materialTextInputStyle leaves the height to its line height and paddings. The
  // transparent underlineColorAndroid hides the line Android draws under inputs. tosCheckBoxStyle
  // has the modal's colours, so a use on a page has to set its own, as TOSScreen does for the box.
  return {
    baseTextInputStyle: {
      color: text.color,
      paddingHorizontal: 15,
      height: plus(text.fontSize, 40),
      paddingVertical: 4,
      selectionColor,
    },
    materialTextInputStyle: {
      ...text,
      paddingHorizontal: 0,
      backgroundColor,
      height: 'auto',
      paddingVertical: 10,
      lineHeight: lineHeight(text),
      wiggleAnimation,
      selectionColor,
    },
    materialDropDownButton: {
      horizontalContainer: {
        borderBottomWidth: HAIRLINE,
        borderBottomColor: lineColor,
        alignItems: 'flex-start',
      },
      selectedOption: {
        paddingVertical: 8,
        paddingHorizontal: 0,
        justifyContent: 'space-between',
        width: '100%',
        'trellik.ui.Icon': { color: text.color },
        'trellik.ui.Text': { letterSpacing: 0 },
      },
    },
    textInput: {
      placeholderTextColor: mutedColor,
      selectionColor,
      underlineColorAndroid: 'transparent',
    },
    countryPickerStyle: {
      backgroundColor,
      color: text.color,
      ...getFontStyles(text.fontFamily),
      fontSize: text.fontSize,
      placeholderTextColor: mutedColor,
      dividerColor: mutedColor,
    },
    tosCheckBoxStyle: {
      checkBoxColor: modal.highlightColor,
      checkBoxStyle: { paddingVertical: 18, paddingHorizontal: 5 },
      leftTextStyle: { color: modal.textColor },
    },
  };
}

/**
 * The search field has the navigation bar's ground, so its text, icons and placeholder are drawn
 * in the bar's icon colour rather than the page's text colour. The colour has to follow the spread
 * of text to take effect.
 */
function getPlaces({ text, navBar }: SheetValues): Style {
  const mutedColor = faded(navBar.iconsColor, 0.5);
  const icon = { width: 24, height: 24, color: navBar.iconsColor };
  // In the search field a top of 8 centres the icon of 24 in the height of 40, as (40 - 24) / 2 =
  // 8, and must change with either. In the floating search bar the button is positioned absolutely
  // and takes no room in the row, so the input's right padding of 26 keeps typed text from running
  // under it. The shadow properties work on iOS, and elevation gives the card its shadow on
  // Android.
  return {
    commonPlacesListStyles: {
      navBarText: { ...navBar.text, marginTop: 0, marginBottom: 0 },
      refreshControl: include('refreshControl'),
      searchField: {
        container: {
          height: 40,
          paddingHorizontal: 15,
          backgroundColor: navBar.backgroundColor,
          borderRadius: 0,
        },
        input: {
          ...text,
          height: 40,
          lineHeight: lineHeight(text),
          backgroundColor: navBar.backgroundColor,
          color: navBar.iconsColor,
          placeholderTextColor: mutedColor,
          selectionColor: mutedColor,
        },
        searchIcon: icon,
        clearIcon: icon,
        clearButton: { top: 8, right: 15 },
      },
    },
    // The card floats over the map, which keeps its colours in every theme.
    searchBarContainer: {
      position: 'absolute',
      top: 20,
      left: 15,
      right: 15,
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: 15,
      backgroundColor: '#FFFFFF',
      borderRadius: 8,
      borderWidth: 1,
      borderColor: '#E6E6E6',
      shadowColor: '#000000',
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.18,
      shadowRadius: 1.4,
      elevation: 2,
      zIndex: 9,
    },
    searchBarTextInput: {
      flex: 1,
      backgroundColor: 'transparent',
      fontSize: 14,
      color: '#757575',
      placeholderTextColor: '#979797',
      paddingRight: 26,
      marginLeft: 8,
      paddingVertical: 0,
      wiggleAnimation,
    },
    searchBarButton: {
      position: 'absolute',
      right: 13,
      padding: 0,
      margin: 0,
      marginLeft: 8,
      borderWidth: 0,
      backgroundColor: 'transparent',
    },
  };
}

/**
 * Title and subtitle keep the page's font properties but get the modal's colours, set after the
 * spread because the page's colours are meant for another ground.
 */
function getModals({ title, subtitle, modal }: SheetValues): Style {
  const { backgroundColor, highlightColor, textColor } = modal;
  // The outer container dims the app behind it with half-transparent black, and the inner one is
  // the card on top. Action buttons turn the card's colours round: the highlight colour is their
  // ground and the card's background their text.
  return {
    modalContainer: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: 20,
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
    modalInnerContainer: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      backgroundColor,
      padding: 20,
    },
    modalTitle: { ...title, color: highlightColor, paddingBottom: 4 },
    modalSubtitle: { ...subtitle, color: textColor },
    commonFriendModals: {
      actionButton: { backgroundColor: highlightColor, borderColor: highlightColor },
      actionButtonText: { color: backgroundColor },
      closeButton: {
        alignSelf: 'flex-start',
        marginBottom: 10,
        paddingLeft: 0,
        paddingRight: 0,
        marginRight: 0,
      },
      closeIcon: { color: textColor, fontWeight: resolveFontWeight('bold'), fontSize: 25 },
      divider: { borderColor: highlightColor },
      inviteCode: { color: textColor, backgroundColor: 'transparent' },
      modalInnerContainer: include('modalInnerContainer'),
      modalContainer: include('modalContainer'),
      modalText: { color: textColor },
      modalTitle: { color: highlightColor },
      textInputStyle: include('textInput'),
    },
  };
}

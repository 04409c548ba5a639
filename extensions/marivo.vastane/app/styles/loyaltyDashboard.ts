/*
 * Styles the member's start screen, the generic screens and the components they are made of,
 * merged from four builders into one object keyed by component name. Most values come from the
 * sheet, but the points badge reads theme variables directly while the builder runs, so these must
 * be known before the exported function is called. The file also exports two building blocks:
 * joinedField for a field with a button attached, and navigationBarItem, which locations.ts uses
 * for its map item, so a change to it shows there too.
 */
import { face, include, lineHeight } from '~/extensions/marivo.core-ui/app/styles/helpers';
import { resolveVariable, type Style } from '~/platform/kit';
import type { SheetValues } from './values';

/** The dashboard, the screens built from configuration and what both are made of. */
export const getLoyaltyDashboardStyles = (values: SheetValues): Style => ({
  'marivo.loyalty.LoyaltyScreen': getLoyaltyScreen(values),
  ...getGenericScreens(values),
  ...getComponents(values),
  ...getProfile(values),
});

function getLoyaltyScreen(values: SheetValues): Style {
  const { text, button, paperColor, lineColor, featuredColor } = values;
  // The shares 3 and 2 divide the row: of 300, the field gets 180 and the button 120.
  const { field, fieldButton } = joinedField(button, 3, 2);
  // The text input takes the button's height, because the two only look like one piece when they
  // are equally high.
  return {
    // Scanning is what a member comes for; the other ways to collect points stay in the background.
    quietButton: {
      button: { backgroundColor: paperColor, borderColor: lineColor },
      icon: { color: featuredColor, tintColor: featuredColor },
      text: { color: text.color },
    },
    textInputTextColor: text.color,
    textInputHeight: button.height,
    textInputStyle: { color: text.color, ...field },
    redeemCouponButtonStyle: fieldButton,
    refreshControl: include('refreshControl'),
    dashboardTextStyle: { ...text, ...face(text, '700') },
    underlineStyle: { borderBottomWidth: 2, borderBottomColor: text.color },
  };
}

/** A text field and the button on its right, drawn as one piece. */
export function joinedField(
  { borderless, borderWidth, borderRadius, ...button }: SheetValues['button'],
  fieldFlex: number,
  buttonFlex: number,
): { field: Style; fieldButton: Style } {
  // Only the outer corners are rounded, and the button drops its left border so that the seam
  // shows the field's border alone. Its left corners are set to 0 explicitly, to override a radius
  // from a general button style. If the button is borderless, the field still needs an outline: it
  // gets one of width 2 in the button's background colour. Otherwise it copies the button's
  // border.
  return {
    field: {
      flex: fieldFlex,
      // Narrow phones need the room for the hint.
      paddingRight: 4,
      borderTopLeftRadius: borderRadius,
      borderBottomLeftRadius: borderRadius,
      borderWidth: borderless ? 2 : borderWidth,
      borderColor: borderless ? button.backgroundColor : button.borderColor,
    },
    fieldButton: {
      flex: buttonFlex,
      borderWidth,
      borderLeftWidth: 0,
      borderTopRightRadius: borderRadius,
      borderBottomRightRadius: borderRadius,
      borderTopLeftRadius: 0,
      borderBottomLeftRadius: 0,
    },
  };
}

function getGenericScreens(values: SheetValues): Style {
  const { title, backgroundColor, smallGutter, mediumGutter, largeGutter } = values;
  // flexGrow lets short content fill the scroll view, so the background reaches the bottom, while
  // long content can still grow and scroll. A flex of 1 could hold it to the height of the view.
  const contentContainerStyle = { backgroundColor, flexGrow: 1 };
  return {
    'marivo.loyalty.GenericScreen': { contentContainerStyle },
    'marivo.loyalty.GenericListScreen': {
      contentContainerStyle,
      emptyState: { marginTop: largeGutter },
      notificationBadge: { width: 10, height: 10, top: -1, left: -1, borderWidth: 1 },
      bottomSheet: { container: { marginHorizontal: mediumGutter, marginTop: largeGutter } },
      actionButtonGroup: { paddingBottom: smallGutter, zIndex: 10 },
      buttonGroupText: face(title),
    },
    'marivo.loyalty.GenericTabScreen': { screen: { backgroundColor } },
  };
}

function getComponents({ text, caption, mediumGutter, subNav, windowWidth }: SheetValues): Style {
  // In SubNavigation, itemFont comes last and wins over the text font and its weight 700. The
  // width of the clickable image is the window less a gutter on each side: 375 with a gutter of 15
  // gives 345. A gutter that isn't set counts as 0, which keeps the result from becoming NaN.
  return {
    'marivo.loyalty.RowComponent': { flexDirection: 'row' },
    'marivo.loyalty.HelpSection': {
      container: { paddingVertical: mediumGutter },
      title: { marginHorizontal: mediumGutter },
    },
    'marivo.loyalty.SubNavigation': {
      divider: { borderWidth: 0.5, borderColor: subNav.borderColor, padding: 0, margin: 0 },
      itemContainer: {
        flexDirection: 'row',
        justifyContent: 'space-between',
        alignItems: 'center',
        padding: mediumGutter,
      },
      itemText: { ...text, ...face(text, '700'), ...subNav.itemFont },
    },
    'marivo.loyalty.ClickableImageSections': {
      container: { position: 'relative' },
      sectionsContainer: { position: 'absolute', flex: 1, zIndex: 9 },
      touchableSection: { flex: 1, backgroundColor: 'transparent', opacity: 0 },
      imageWidth: windowWidth - 2 * (mediumGutter ?? 0),
    },
    'marivo.loyalty.PushNotificationsSwitch': { switch: include('switch'), label: face(caption) },
    'marivo.loyalty.RefreshControl': include('refreshControl'),
  };
}

function getProfile(values: SheetValues): Style {
  const { text, backgroundColor, lineColor, featuredColor, profileNumbers, profileText } = values;
  // A theme may leave this out. The empty object keeps the read of fontWeight below from throwing,
  // and face then gets an undefined weight.
  const pointsText = resolveVariable('pointsText') ?? {};
  // The radius may be held under fontSize or as a plain value, and the nested path is tried first.
  // Because of ??, a radius of 0 counts as set and doesn't fall through to the second lookup.
  const pointsBorderRadius =
    resolveVariable('pointsBorderRadius.fontSize') ?? resolveVariable('pointsBorderRadius');
  // The points badge and its icon share one radius, so their curves change together. The icon with
  // its margins needs 22 + 2 + 2 = 26 in height, which sets the least height of the badge. With
  // flex-start the badge is only as wide as its content and doesn't stretch across its parent.
  return {
    'marivo.loyalty.ProfileComponent': {
      points: { color: featuredColor, marginTop: 4 },
      simple: {
        container: { justifyContent: 'center', alignItems: 'center' },
        name: { fontSize: 23, marginTop: -5, textTransform: 'uppercase' },
      },
    },
    'marivo.loyalty.PelnaProfile': {
      overlayColor: backgroundColor,
      viewStyle: {
        flexDirection: 'row',
        alignItems: 'center',
        marginHorizontal: 24,
        marginTop: 20,
        marginBottom: 16,
      },
      numberStyle: { ...profileNumbers, lineHeight: lineHeight(profileNumbers) },
      textStyle: { ...profileText, paddingTop: 2, lineHeight: lineHeight(profileText) },
      dividerStyle: { borderLeftWidth: 1, borderLeftColor: lineColor, marginHorizontal: 16 },
    },
    'marivo.loyalty.LoyaltyPoints': {
      container: {
        flexDirection: 'row',
        backgroundColor: resolveVariable('pointsBackgroundColor'),
        borderRadius: pointsBorderRadius,
        alignItems: 'center',
        alignSelf: 'flex-start',
      },
      icon: {
        width: 22,
        height: 22,
        marginVertical: 2,
        marginLeft: 1,
        borderRadius: pointsBorderRadius,
        tintColor: resolveVariable('pointsIconColor'),
      },
      text,
      pointsText: { ...pointsText, ...face(pointsText, pointsText.fontWeight) },
    },
    'marivo.loyalty.AccountNavigationBarItem': navigationBarItem(values),
  };
}

/** An item of the header with a small label under its icon. */
export const navigationBarItem = ({ text, navBar }: SheetValues): Style => ({
  buttonText: text,
  navButtonText: {
    fontWeight: 'normal',
    fontSize: 10,
    lineHeight: 12,
    marginBottom: 2,
    color: navBar.iconsColor,
    letterSpacing: 0,
  },
});

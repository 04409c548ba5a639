/*
 * Builds the entries for the tab bar, the drawer and the navigation list. Each builder returns the
 * content of a single entry, and the exported function sets its key. Device type, theme variables
 * and the scaled font size are read while the builders run, so the result holds for the device and
 * window at that moment. The tab bar and the list start from an include and then set their own
 * keys after it.
 */
import {
  calculateLineHeight,
  Device,
  dimensionRelativeToIphone,
  getRippleBackground,
  resolveVariable,
  type Style,
} from '~/platform/kit';
import { calculateVisibleContentWidth } from './calculateVisibleContentWidth';
import { face, faded, include, lineHeight } from './helpers';
import type { SheetValues } from './values';

/** Entries that replace those of the navigation extension. */
export const getNavigationStyles = (values: SheetValues): Style => ({
  'trellik.navigation.TabBarItem': getTabBarItem(values),
  'trellik.navigation.Drawer': getDrawer(values),
  'trellik.navigation.List': getList(values),
});

/**
 * Pairs a font size with the line height that belongs to it. An undefined size gives two undefined
 * fields, so calculateLineHeight is not called without a number; a size of 0 does reach it.
 */
const sized = (fontSize?: number) => ({
  fontSize,
  lineHeight: fontSize === undefined ? undefined : calculateLineHeight(fontSize),
});

/**
 * The selected tab has a 2 point line, at the top on notched phones and at the bottom on others.
 * The margin on that side shrinks by the same 2, from 8 to 6 above the icon or from 11 to 9 below
 * the title, so nothing jumps on selection. Change line and margin together.
 */
function getTabBarItem({ mainNav }: SheetValues): Style {
  // One flag decides the side of the marker, the margin that makes up for it and the space for the
  // home indicator, so the three cannot disagree.
  const hasNotch: boolean = Device.select({ iPhoneX: true, iPhoneXR: true, default: false });
  // This is the text of the main navigation, not the general text of the values. The size below is
  // the smaller of the configured and the scaled one: if 10 scales to 8.5 it becomes 8.5, and if
  // it scales to 11 it stays 10. A missing size stays undefined.
  const { text } = mainNav;
  // Five titles stand side by side on narrow phones, too.
  const fontSize =
    text.fontSize && Math.min(text.fontSize, dimensionRelativeToIphone(text.fontSize));
  return {
    ...include('mainNavigation'),
    '.icon-and-text': {
      icon: { marginTop: 8 },
      text: { marginBottom: 11, ...sized(fontSize), ...face(text) },
      // The marker's line takes room; icon and title stay where they are.
      '.selected': hasNotch ? { icon: { marginTop: 6 } } : { text: { marginBottom: 9 } },
    },
    '.icon-only': { item: { justifyContent: 'center' } },
    '.text-only': { text: { fontSize }, item: { justifyContent: 'center' } },
    '.selected': {
      item: {
        [hasNotch ? 'borderTopWidth' : 'borderBottomWidth']: 2,
        [hasNotch ? 'borderTopColor' : 'borderBottomColor']: mainNav.selectedBorderColor,
      },
    },
    item: {
      height: resolveVariable('sizes.tabBarItemHeight'),
      marginBottom: hasNotch ? resolveVariable('sizes.iphone.X.homeIndicatorPadding') : 0,
      flexDirection: 'column',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderWidth: 0,
      borderRadius: 0,
      borderColor: 'transparent',
      // On narrow phones the titles of five tabs need the whole width.
      paddingHorizontal: 1,
      touchableOpacity: { activeOpacity: 0.5 },
      touchableNativeFeedback: {
        background: getRippleBackground(faded(mainNav.iconColor, 0.3) as string),
      },
    },
    icon: { height: 24, padding: 12, width: null, flex: 0, resizeMode: 'contain' },
    text: { flex: -1, margin: 0, ...face(text), color: text.color },
    notificationBadge: include('notificationBadge'),
  };
}

/**
 * The menu covers four fifths of the window, so 300 of 375 points. visibleContentWidth comes from
 * a call that is passed neither the window width nor this 0.8, so a change to the factor does not
 * reach it from here. The shadow colour already carries its alpha of 0.12, which is why the
 * stack's opacity is 1; the card's own shadow is off, so it does not add a second one.
 */
const getDrawer = ({ mainNav, windowWidth }: SheetValues): Style => ({
  menu: { backgroundColor: mainNav.backgroundColor, width: 0.8 * windowWidth },
  screenStack: {
    cardStack: { shadowColor: 'rgba(0, 0, 0, 0.12)', shadowOpacity: 1, shadowRadius: 12 },
    card: { shadowOpacity: 0 },
  },
  visibleContentWidth: calculateVisibleContentWidth(),
});

function getList({ text, mainNav, subNav, mediumGutter }: SheetValues): Style {
  // Keys without a dot give the base look, taken from the sub navigation, and .main-navigation
  // swaps the border and chevron colours. Text keeps a left margin of one gutter, so when
  // .icon-hidden removes the container's padding the title starts one gutter in, where the icon
  // would have started. The page margin of -1 matches the row's top border of 1. Font settings in
  // itemFont come last and win over the computed line height.
  return {
    ...include('subNavigation'),
    '.main-navigation': {
      item: { borderColor: mainNav.borderColor },
      chevron: { color: faded(mainNav.iconColor, 0.5) },
    },
    '.in-item-alignment-left': { iconAndTextContainer: { justifyContent: 'flex-start' } },
    '.in-item-alignment-center': { iconAndTextContainer: { justifyContent: 'center' } },
    '.in-item-alignment-right': {
      iconAndTextContainer: { justifyContent: 'flex-end', paddingRight: mediumGutter },
    },
    '.large-icon': { item: { height: 80 } },
    '.text-hidden': {},
    '.icon-hidden': { iconAndTextContainer: { paddingLeft: 0 } },
    // The first row's line hides under the header's when the list starts there.
    page: { flexDirection: 'column', marginTop: -1 },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 65,
      borderTopWidth: 1,
      borderColor: subNav.borderColor,
    },
    iconAndTextContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      flex: 1,
      paddingLeft: mediumGutter,
    },
    icon: { flex: 0 },
    text: { marginLeft: mediumGutter, lineHeight: lineHeight(text), ...subNav.itemFont },
    chevronContainer: {
      width: 24,
      height: 24,
      marginRight: 7,
      alignItems: 'center',
      justifyContent: 'center',
    },
    chevron: { color: faded(subNav.itemColor, 0.5) },
    'small-text': sized(15),
    'medium-text': sized(25),
    'large-text': sized(40),
    notificationBadge: include('notificationBadge'),
  };
}

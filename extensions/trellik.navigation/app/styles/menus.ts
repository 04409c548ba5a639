/*
 * Builds the styles of the two main menus, the tab bar and the drawer, each with its container and
 * its items. The items of both include the mainNavigation fragment and add their own measures,
 * fonts and press feedback on top. Theme variables are read while the functions run, so the result
 * reflects the theme at that moment and has to be rebuilt to follow another one.
 */
import { dimensionRelativeToIphone, INCLUDE } from '~/platform/kit';
import { ext } from '../const';
import { calculateVisibleContentWidth } from './calculateVisibleContentWidth';
import { font, getColors, isNotchedIphone, pressFeedback, sized, variable } from './helpers';

/**
 * The bar's minHeight and the item's height read the same variable, sizes.tabBarItemHeight; give
 * either its own value and the two no longer match.
 */
export function getTabBar() {
  const colors = getColors();
  return {
    [ext('TabBar')]: {
      activeTintColor: colors.selectedIcon,
      inactiveTintColor: colors.icon,
      activeBackgroundColor: variable('mainNavSelectedItemBackground'),
      inactiveBackgroundColor: variable('mainNavItemBackground'),
      container: {
        borderTopWidth: 1,
        borderTopColor: variable('mainNavBorderColor'),
        backgroundColor: variable('mainNavBackground'),
        minHeight: variable('sizes.tabBarItemHeight'),
      },
    },
    [ext('TabBarItem')]: getTabBarItem(),
  };
}

function getTabBarItem() {
  // Without this record in the theme, the size below stays undefined and sized() then yields no
  // line height. With one, Math.min lets the scaled size only shrink the title: a theme size of 12
  // that scales to 14 stays 12, one that scales to 10 becomes 10.
  const text = variable('tabbarItemText') ?? {};
  const hasNotch = isNotchedIphone();
  // Becomes the start of two style keys: with a notch borderTopWidth and borderTopColor, otherwise
  // borderBottomWidth and borderBottomColor.
  const marker = hasNotch ? 'borderTop' : 'borderBottom';
  // Five titles stand side by side on narrow phones, too.
  const fontSize =
    text.fontSize && Math.min(text.fontSize, dimensionRelativeToIphone(text.fontSize));
  // The selected margins depend on the marker's width of 2: with a notch 2 + 6 equals the icon's
  // usual 8, otherwise 2 + 9 equals the title's usual 11. Change the width and those margins must
  // change with it. The base text entry has no size of its own, since font() returns only family,
  // weight and style; the variants with text supply it.
  return {
    [INCLUDE]: ['mainNavigation'],
    '.icon-and-text': {
      icon: { marginTop: 8 },
      text: { marginBottom: 11, ...sized(fontSize), ...font(text) },
      // The marker's line takes room; icon and title stay where they are.
      '.selected': hasNotch ? { icon: { marginTop: 6 } } : { text: { marginBottom: 9 } },
    },
    '.icon-only': { item: { justifyContent: 'center' } },
    '.text-only': { text: { fontSize }, item: { justifyContent: 'center' } },
    '.selected': {
      item: {
        [`${marker}Width`]: 2,
        [`${marker}Color`]: variable('mainNavSelectedItemBorderColor'),
      },
    },
    item: {
      height: variable('sizes.tabBarItemHeight'),
      marginBottom: hasNotch ? variable('sizes.iphone.X.homeIndicatorPadding') : 0,
      flexDirection: 'column',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderWidth: 0,
      borderRadius: 0,
      borderColor: 'transparent',
      // On narrow phones the titles of five tabs need the whole width.
      paddingHorizontal: 1,
      ...pressFeedback(getColors().icon, 0.3),
    },
    icon: { height: 24, padding: 12, width: null, flex: 0, resizeMode: 'contain' },
    text: { flex: -1, margin: 0, ...font(text), color: text.color },
    notificationBadge: { [INCLUDE]: ['notificationBadge'] },
  };
}

/**
 * The menu takes 80 percent of the window, so a width of 400 gives 320.
 */
export function getDrawer() {
  // Unlike the tab titles, the drawer's keep the theme's font size unscaled and get no line height
  // here.
  const text = variable('drawerItemText') ?? {};
  return {
    [ext('Drawer')]: {
      menu: {
        backgroundColor: variable('mainNavBackground'),
        width: 0.8 * variable('sizes.window.width'),
      },
      visibleContentWidth: calculateVisibleContentWidth(),
    },
    [ext('DrawerItem')]: {
      [INCLUDE]: ['mainNavigation'],
      item: {
        height: 64,
        marginBottom: variable('mediumGutter'),
        borderWidth: 0,
        borderRadius: 0,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'flex-start',
        alignSelf: 'stretch',
        padding: 0,
        paddingLeft: variable('largeGutter'),
        paddingRight: 2 * variable('smallGutter'),
        ...pressFeedback(getColors().icon, 0.2),
      },
      icon: {
        height: 24,
        padding: 12,
        resizeMode: 'contain',
        marginRight: variable('largeGutter'),
      },
      text: {
        textAlign: 'left',
        margin: 0,
        ...font(text),
        color: text.color,
        fontSize: text.fontSize,
      },
    },
  };
}

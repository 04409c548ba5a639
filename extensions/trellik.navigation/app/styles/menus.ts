import { INCLUDE } from '~/platform/kit';
import { ext } from '../const';
import { font, getColors, isNotchedIphone, pressFeedback, variable } from './helpers';

export function getTabBar() {
  const colors = getColors();
  const text = variable('tabbarItemText') ?? {};
  const marker = isNotchedIphone() ? 'Top' : 'Bottom';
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
    [ext('TabBarItem')]: {
      [INCLUDE]: ['mainNavigation'],
      '.icon-and-text': {
        icon: { marginTop: 8 },
        text: { marginBottom: 8, fontSize: text.fontSize },
      },
      '.icon-only': { item: { justifyContent: 'center' } },
      '.text-only': { text: { fontSize: text.fontSize }, item: { justifyContent: 'center' } },
      '.selected': {
        item: {
          [`border${marker}Width`]: 2,
          borderColor: variable('mainNavSelectedItemBorderColor'),
        },
      },
      item: {
        height: variable('sizes.tabBarItemHeight'),
        marginBottom: isNotchedIphone() ? variable('sizes.iphone.X.homeIndicatorPadding') : 0,
        flexDirection: 'column',
        alignItems: 'center',
        justifyContent: 'space-between',
        borderWidth: 0,
        borderRadius: 0,
        borderColor: 'transparent',
        paddingHorizontal: variable('smallGutter'),
        ...pressFeedback(colors.icon, 0.3),
      },
      icon: { height: 24, padding: 12, resizeMode: 'contain' },
      text: { flex: -1, margin: 0, ...font(text), color: text.color },
    },
  };
}

export function getDrawer() {
  const text = variable('drawerItemText') ?? {};
  return {
    [ext('Drawer')]: {
      menu: {
        backgroundColor: variable('mainNavBackground'),
        width: 0.8 * variable('sizes.window.width'),
      },
      screenStack: {
        cardStack: { shadowColor: 'rgba(0, 0, 0, 0.12)', shadowOpacity: 1, shadowRadius: 12 },
        card: { shadowOpacity: 0 },
      },
      visibleContentWidth: 54,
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

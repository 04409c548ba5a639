import { StyleSheet } from 'react-native';
import {
  calculateLineHeight,
  changeColorAlpha,
  createScopedResolver,
  Device,
  dimensionRelativeToIphone,
  getRippleBackground,
  INCLUDE,
  resolveFontFamily,
  resolveFontStyle,
  resolveFontWeight,
  type Style,
} from '~/platform/kit';
import { ext } from './const';
import { getHeaderAnimations } from './headerAnimations';

const variable = createScopedResolver(ext());

const sized = (fontSize?: number) => ({
  fontSize,
  lineHeight: fontSize === undefined ? undefined : calculateLineHeight(fontSize),
});

/** The face that a font record of the theme names. */
const font = (record: Record<string, any> = {}) => ({
  fontFamily: resolveFontFamily(record.fontFamily, record.fontWeight, record.fontStyle),
  fontWeight: resolveFontWeight(record.fontWeight),
  fontStyle: resolveFontStyle(record.fontStyle),
});

const iconSize = (size: number) => ({ icon: { width: size, height: size } });

const largeIconText = (marginTop: number, paddingTop: number, bottom: number, size: number) => ({
  text: { height: 'auto', marginTop, paddingTop, paddingBottom: bottom, fontSize: size },
});

/** A title on a picture keeps clear of its edges. */
const pictureText = (gutter: number) => ({
  marginLeft: gutter,
  marginRight: gutter,
  marginVertical: variable('smallGutter'),
  color: variable('subNavItemColor'),
});

/** Sizes of the titles of a list, its cards or tiles. */
const menuTextSizes = () => ({
  'small-text': sized(15),
  'medium-text': sized(25),
  'large-text': sized(40),
});

const pressFeedback = (color: string, alpha: number) => ({
  touchableOpacity: { activeOpacity: 0.5 },
  touchableNativeFeedback: { background: getRippleBackground(changeColorAlpha(color, alpha)) },
});

const isNotchedIphone = (): boolean =>
  Device.select({ iPhoneX: true, iPhoneXR: true, default: false });

const getColors = () => ({
  icon: variable('mainNavItemIconColor') || variable('mainNavItemColor'),
  text: variable('mainNavItemTextColor') || variable('mainNavItemColor'),
  selectedIcon: variable('mainNavSelectedItemIconColor') || variable('mainNavSelectedItemColor'),
  selectedText: variable('mainNavSelectedItemTextColor') || variable('mainNavSelectedItemColor'),
});

function getFragments() {
  const colors = getColors();
  return {
    mainNavigation: {
      item: { backgroundColor: variable('mainNavItemBackground') },
      icon: { tintColor: colors.icon },
      text: { color: colors.text },
      '.selected': {
        item: { backgroundColor: variable('mainNavSelectedItemBackground') },
        icon: { tintColor: colors.selectedIcon },
        text: { color: colors.selectedText },
      },
    },
    subNavigation: {
      '.main-navigation': { [INCLUDE]: ['mainNavigation'] },
      '.text-hidden': {},
      '.small-icon': iconSize(24),
      '.medium-icon': iconSize(36),
      '.large-icon': iconSize(48),
      '.extraLarge-icon': iconSize(60),
      '.xxl-icon': iconSize(70),
      '.xxxl-icon': iconSize(80),
      '.xxxxl-icon': iconSize(90),
      page: { [INCLUDE]: ['alignmentVariants'] },
      item: { backgroundColor: variable('subNavItemBackground') },
      icon: { tintColor: variable('subNavItemColor') },
      text: { color: variable('subNavItemColor') },
      scrollView: { flex: 1, alignSelf: 'stretch' },
      backgroundWrapper: {
        flex: 1,
        alignSelf: 'stretch',
        'trellik.ui.Image': { [INCLUDE]: ['fillParent'] },
      },
    },
  };
}

function getNavigationBar() {
  const navBarText = variable('navBarText') ?? {};
  const borderless = { borderBottomWidth: 0, shadowOpacity: 0 };
  return {
    title: {
      color: navBarText.color,
      ...sized(navBarText.fontSize),
      ...navBarText,
      ...font(navBarText),
    },
    icon: { color: variable('navBarIconsColor') },
    statusBar: {
      backgroundColor: variable('statusBarColor'),
      statusBarStyle: variable('statusBarStyle'),
    },
    container: {
      backgroundColor: variable('navBarBackground'),
      borderBottomColor: variable('navBarBorderColor'),
      borderBottomWidth: StyleSheet.hairlineWidth,
    },
    leftContainer: { paddingLeft: variable('mediumGutter') },
    rightContainer: { paddingRight: variable('mediumGutter') },
    '.clear': {
      container: { backgroundColor: 'transparent', borderBottomColor: 'transparent' },
    },
    '.featured': {
      title: { color: variable('featuredNavBarTitleColor') },
      icon: { color: variable('featuredNavBarIconsColor') },
      container: { backgroundColor: variable('featuredColor'), ...borderless },
    },
    '.no-border': { container: borderless },
    ...getHeaderAnimations({
      background: variable('navBarBackground'),
      border: variable('navBarBorderColor'),
      title: navBarText.color,
    }),
  };
}

function getTabBar() {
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

function getDrawer() {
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

function getIconGrid() {
  const vertical = variable('gridItemVerticalGutter');
  const horizontal = variable('gridItemHorizontalGutter');
  const dense = { page: { paddingTop: vertical }, row: { paddingRight: horizontal } };
  return {
    [INCLUDE]: ['subNavigation'],
    '.text-hidden': { item: { marginBottom: 44 } },
    '.comfortable': {
      page: { paddingTop: 48 },
      row: { paddingRight: 48 },
      '.2-rows': { item: { marginBottom: 24 } },
      '.3-rows': { item: { marginBottom: 24 } },
      '.4-rows': { item: { marginBottom: 24 } },
      '.5-rows': { item: { marginBottom: 12 } },
      '.6-rows': dense,
      '.2-columns': { item: { marginLeft: 48 } },
      '.3-columns': { item: { marginLeft: 36 } },
      '.4-columns': dense,
    },
    '.extraLarge-icon': largeIconText(6, 4, 4, 11),
    '.xxl-icon': largeIconText(8, 6, 6, 12),
    '.xxxl-icon': largeIconText(12, 8, 8, 13),
    '.xxxxl-icon': largeIconText(16, 8, 10, 14),
    page: { paddingTop: vertical, paddingHorizontal: 1 },
    row: {
      flexDirection: 'row',
      paddingRight: horizontal,
      '.left-alignment': {},
      '.center-alignment': {},
      '.right-alignment': { justifyContent: 'flex-end' },
    },
    item: {
      flexDirection: 'column',
      alignItems: 'center',
      justifyContent: 'center',
      width: 72,
      marginLeft: horizontal,
      marginBottom: 0,
    },
    iconContainer: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
    icon: {},
    text: { marginBottom: 12, maxWidth: 72, flex: -1 },
    'small-text': { ...sized(11), paddingTop: Device.isTablet() ? 8 : undefined },
    'medium-text': sized(15),
    'large-text': sized(20),
  };
}

function getList() {
  return {
    [INCLUDE]: ['subNavigation'],
    '.main-navigation': {
      item: { borderColor: variable('mainNavBorderColor') },
      chevron: { color: changeColorAlpha(getColors().icon, 0.5) },
    },
    '.in-item-alignment-left': { iconAndTextContainer: { justifyContent: 'flex-start' } },
    '.in-item-alignment-center': { iconAndTextContainer: { justifyContent: 'center' } },
    '.in-item-alignment-right': {
      iconAndTextContainer: {
        justifyContent: 'flex-end',
        paddingRight: variable('mediumGutter'),
      },
    },
    '.large-icon': { item: { height: 80 } },
    '.text-hidden': {},
    '.icon-hidden': { iconAndTextContainer: { paddingLeft: 0 } },
    page: { flexDirection: 'column' },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      borderTopWidth: 1,
      borderColor: variable('subNavListBorderColor'),
      height: 65,
    },
    iconAndTextContainer: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: variable('mediumGutter'),
    },
    text: { marginLeft: variable('mediumGutter') },
    chevronContainer: {
      width: 24,
      height: 24,
      marginRight: 7,
      alignItems: 'center',
      justifyContent: 'center',
    },
    chevron: { color: changeColorAlpha(variable('subNavItemColor'), 0.5) },
    ...menuTextSizes(),
  };
}

function getTileGrid() {
  const page = (padding: number) => ({ paddingTop: padding, paddingHorizontal: padding });
  const item = (margin: number, height: number) => ({
    margin,
    height: dimensionRelativeToIphone(height),
  });
  return {
    [INCLUDE]: ['subNavigation'],
    gridRow: { padding: 0, margin: 0 },
    page: {
      '.small-gutter': page(2),
      '.medium-gutter': page(4),
      '.large-gutter': page(8),
      '.no-gutter': { padding: 0, margin: 0 },
    },
    item: {
      [INCLUDE]: ['alignmentVariants'],
      width: dimensionRelativeToIphone(188),
      backgroundColor: variable('subNavItemBackground'),
      '.small-gutter': item(2, 179),
      '.medium-gutter': item(4, 173),
      '.large-gutter': item(8, 161),
      '.no-gutter': item(0, 188),
    },
    text: pictureText(variable('smallGutter')),
    backgroundImage: { flex: 1, resizeMode: 'cover' },
    ...menuTextSizes(),
  };
}

function getCardList() {
  const page = (padding: number) => ({ paddingTop: padding, paddingHorizontal: padding });
  return {
    [INCLUDE]: ['subNavigation'],
    page: {
      flexDirection: 'column',
      '.small-gutter': page(8),
      '.medium-gutter': page(16),
      '.large-gutter': page(24),
      '.full-width': { paddingHorizontal: 0 },
      '.no-gutter': {},
    },
    item: {
      [INCLUDE]: ['alignmentVariants'],
      backgroundColor: variable('subNavItemBackground'),
      '.small-gutter': { marginBottom: 8 },
      '.medium-gutter': { marginBottom: 16 },
      '.large-gutter': { marginBottom: 24 },
      '.no-gutter': {},
      heights: { small: 0.33, medium: 0.5, large: 0.625 },
    },
    text: pictureText(variable('mediumGutter')),
    ...menuTextSizes(),
  };
}

/** The navigation's part of the app's style tree. */
export const createStyles = (): Style => ({
  ...getFragments(),
  [ext('NavigationBar')]: getNavigationBar(),
  ...getTabBar(),
  ...getDrawer(),
  [ext('IconGrid')]: getIconGrid(),
  [ext('List')]: getList(),
  [ext('TileGrid')]: getTileGrid(),
  [ext('CardList')]: getCardList(),
});

/*
 * Draws the main layout as a bar of tabs. createChildNavigators turns the root's children into tab
 * routes with their own stacks, and the list is cut to what the bar holds. Named stacks are added
 * as routes without a tab, so they can be opened while the bar stays. The bar's height is worked
 * out here from the theme and the device's bottom inset.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { connectStyle, Device, IPHONE_X_HOME_INDICATOR_PADDING, type Style } from '~/platform/kit';
import { TabScene } from '../components/TabScene';
import { TAB_BAR } from '../const';
import { NoScreens } from '../screens/NoScreens';
import { createChildNavigators } from './createChildNavigators';
import { createCustomStackNavigators } from './customStacks';
import { getStartingRoute, type LayoutProps } from './layout';
import { tabBarRule, tabBarStackRule } from './screenOptions';

const MOST_TABS = 5;

/**
 * Made once at module level, so that the tabs keep their state between renders.
 */
const Tabs = createBottomTabNavigator();

/**
 * The library knows the height of its own buttons only. On iPhones with a home indicator the items
 * keep clear of it themselves.
 */
function getBarStyle({ container = {} }: Style, bottomInset: number) {
  const { minHeight = 0, borderTopWidth = 0 } = container;
  const homeIndicator = Device.select({
    iPhoneX: IPHONE_X_HOME_INDICATOR_PADDING,
    iPhoneXR: IPHONE_X_HOME_INDICATOR_PADDING,
    default: 0,
  });
  // The inset becomes padding only where there is no home indicator; otherwise the items keep the
  // distance and padding would double it.
  const paddingBottom = homeIndicator ? 0 : bottomInset;
  // With a minHeight of 50, a border of 1 and an inset of 24, the height is 75 with 24 of padding.
  // With a home indicator padding of 30 it is 81 with no padding, and the inset isn't added.
  const height = minHeight + borderTopWidth + (homeIndicator || bottomInset);
  return { ...container, height, paddingBottom };
}

const WITHOUT_HEADER = { headerShown: false };
/**
 * The button draws nothing, and the hidden item keeps its place from taking up width in the bar.
 */
const WITHOUT_TAB = {
  ...WITHOUT_HEADER,
  tabBarButton: () => null,
  tabBarItemStyle: { display: 'none' },
};

export const TabBarNavigator = connectStyle(TAB_BAR)(
  ({ parentShortcut, hiddenShortcuts, screens, style }: LayoutProps & { style: Style }) => {
    const { bottom } = useSafeAreaInsets();
    // Cut after hidden and empty children were filtered out, so those don't use up a tab.
    // WITHOUT_HEADER overrides the header that the false would switch on. The starting route below
    // is chosen from the cut list.
    const tabs = createChildNavigators(
      parentShortcut,
      Tabs,
      tabBarRule,
      false,
      hiddenShortcuts,
      screens,
      WITHOUT_HEADER,
    ).slice(0, MOST_TABS);
    // Checks the tabs alone: the named stacks have no button, so a bar with only them would be
    // empty.
    if (tabs.length === 0) return <NoScreens />;

    return (
      <Tabs.Navigator
        backBehavior="firstRoute"
        initialRouteName={getStartingRoute(parentShortcut, tabs)}
        screenLayout={({ children }) => <TabScene>{children}</TabScene>}
        screenOptions={{
          tabBarActiveTintColor: style.activeTintColor,
          tabBarInactiveTintColor: style.inactiveTintColor,
          tabBarActiveBackgroundColor: style.activeBackgroundColor,
          tabBarInactiveBackgroundColor: style.inactiveBackgroundColor,
          tabBarStyle: getBarStyle(style, bottom),
        }}
      >
        {tabs}
        {createCustomStackNavigators(Tabs, { screenOptions: tabBarStackRule }, WITHOUT_TAB)}
      </Tabs.Navigator>
    );
  },
);

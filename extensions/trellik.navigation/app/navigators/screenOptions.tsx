import { DrawerActions } from '@react-navigation/native';
import { TransitionPresets } from '@react-navigation/stack';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { HeaderBackButton } from '../components/header/HeaderBackButton';
import { HeaderIconButton } from '../components/header/HeaderIconButton';
import { HeaderTitle } from '../components/header/HeaderTitle';
import { getRouteParams, goBack } from '../services/navigation';
import type { HeaderItemProps, Navigation, Route, ScreenHeaderOptions, ScreenRule } from '../types';

type DrawSide = NonNullable<ScreenHeaderOptions['headerLeft']>;
type DrawTitle = Extract<ScreenHeaderOptions['headerTitle'], (...props: never) => unknown>;

/** The library gives no press where the screen to go back to lies further out than the next stack. */
export const drawBackButton = (props: HeaderItemProps) => (
  <HeaderBackButton {...props} onPress={props.onPress ?? goBack} />
);

const drawNothing = () => null;

/** Where no menu is in reach from a named stack. */
export function getWayBack({ params }: Route): DrawSide {
  const { onBack, canGoBack } = params ?? {};
  if (onBack) return (props) => <HeaderBackButton tintColor={props.tintColor} onPress={onBack} />;
  return canGoBack === false ? drawNothing : drawBackButton;
}

const drawDrawerButton =
  (navigation: Navigation): DrawSide =>
  (props) => (
    <HeaderIconButton
      tintColor={props.tintColor}
      iconName="sidebar"
      onPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
    />
  );

/** The shortcut's title, until the screen sets its own. */
export const drawShortcutTitle =
  (shortcut: Shortcut): DrawTitle =>
  (props) => <HeaderTitle style={props.style} title={props.children} shortcut={shortcut} />;

/** A screen without a title shows none instead of its route's name. */
export const drawOwnTitle =
  (route: Route): DrawTitle =>
  (props) => (
    <HeaderTitle style={props.style} title={props.children === route.name ? '' : props.children} />
  );

export const tabBarRule: ScreenRule = ({ route }) => ({
  headerTitleAlign: 'center',
  headerLeft: route.params?.isFirstScreen ? drawNothing : drawBackButton,
});

export const drawerRule: ScreenRule = ({ route, navigation }) => ({
  headerTitleAlign: 'center',
  headerLeft: route.params?.isFirstScreen ? drawDrawerButton(navigation) : drawBackButton,
});

/** For the one stack of the none layout. */
export const plainRule: ScreenRule = () => ({
  headerTitleAlign: 'center',
  headerLeft: (props) => (props.canGoBack ? drawBackButton(props) : null),
});

/** For stacks inside other stacks. */
export const nestedRule: ScreenRule = () => ({
  ...TransitionPresets.SlideFromRightIOS,
  headerTitleAlign: 'center',
  headerLeft: drawBackButton,
});

/**
 * Whether a named stack was opened from a screen that stands first in the main layout: the entry
 * screen of a tab or drawer item, or one that no other screen had opened.
 */
function isOpenedFromTop(
  layoutType: 'tab' | 'drawer',
  { route, navigation }: Parameters<ScreenRule>[0],
) {
  const previous = route.params?.previousRoute;
  if (!previous?.params?.previousRoute) return true;
  const layout = navigation.getParent()?.getState();
  return (
    layout?.type === layoutType &&
    layout.routes.some((item) => getRouteParams({ route: item }).screen === previous.name)
  );
}

/** For the named stacks that stand in the tab bar or drawer. */
const createNamedStackRule =
  (layoutType: 'tab' | 'drawer', drawAtTop: (navigation: Navigation) => DrawSide): ScreenRule =>
  (screen) => {
    const { route, navigation } = screen;
    const { isFirstScreen, canGoBack } = route.params ?? {};
    const isAtTop = canGoBack === false || (isFirstScreen && isOpenedFromTop(layoutType, screen));
    const goBack = () => (route.params?.onBack ?? navigation.goBack)();
    return {
      headerTitleAlign: 'center',
      headerLeft: isAtTop
        ? drawAtTop(navigation)
        : (props) => <HeaderBackButton tintColor={props.tintColor} onPress={goBack} />,
    };
  };

export const tabBarStackRule = createNamedStackRule('tab', () => drawNothing);
export const drawerStackRule = createNamedStackRule('drawer', drawDrawerButton);

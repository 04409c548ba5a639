import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import type { ComponentProps, ComponentType, FunctionComponent, ReactElement } from 'react';
import { Platform } from 'react-native';
import { ScreenBoundary } from '../components/ScreenBoundary';
import type {
  RouteParams,
  ScreenComponent,
  ScreenHeaderOptions,
  ScreenProps,
  ScreenRule,
} from '../types';
import { StackHeader } from './StackHeader';

const stack = createStackNavigator();

// In a browser, a screen as large as the page would grow with its content for the page to scroll.
// Ours doesn't scroll: the screen has to keep its height, and scroll inside.
const cardStyle = { flex: 1, overflow: 'hidden' } as const;

interface RouteDeclaration {
  name: string;
  options?: object;
}

/** All the library's navigators declare their routes alike. */
export interface RouteDeclarer {
  Screen: FunctionComponent<RouteDeclaration & { children: () => ReactElement }>;
}

interface StackScreenProps extends RouteDeclaration {
  component?: ScreenComponent;
  getComponent?: () => ScreenComponent;
  children?: () => ReactElement;
  initialParams?: RouteParams;
  getId?: (screen: { params?: RouteParams }) => string | undefined;
}

const Screen = stack.Screen as FunctionComponent<StackScreenProps>;

type Props = Omit<ComponentProps<typeof stack.Navigator>, 'screenOptions'> & {
  screenOptions?: ScreenHeaderOptions | ScreenRule;
};

const evaluate = (options: Props['screenOptions'], screen: ScreenProps) =>
  typeof options === 'function' ? options(screen) : options;

/** The library only hands the tint on, so that ours may be a record. */
const LibraryNavigator = stack.Navigator as ComponentType<Props>;

const LayoutNavigator = ({ screenOptions, ...props }: Props) => (
  <LibraryNavigator
    {...props}
    screenOptions={(screen) => ({ cardStyle, ...evaluate(screenOptions, screen) })}
  />
);

/** Where the header isn't the library's own, it forgets that iPhones have one for the whole stack. */
const header = {
  header: (props: StackHeaderProps) => <StackHeader {...props} />,
  ...(Platform.OS === 'ios' && { headerMode: 'float' as const }),
};

const Navigator = ({ screenLayout, screenOptions, ...props }: Props) => (
  <LayoutNavigator
    {...props}
    screenLayout={(screen) => (
      <ScreenBoundary>{screenLayout?.(screen) ?? screen.children}</ScreenBoundary>
    )}
    screenOptions={(screen) => ({ ...header, ...evaluate(screenOptions, screen) })}
  />
);

/**
 * The one stack navigator that all stacks draw with. A navigator made while rendering would be a
 * new component each time, and its screens would lose their state.
 */
export const Stack = { Navigator, Screen };

/** For whole layouts: when one fails, nothing is left to go back to, and the app has to say so. */
export const LayoutStack = { Navigator: LayoutNavigator, Screen };

/*
 * Draws stacks that were registered by name, each as one route of the navigator around it.
 * placeStacks reads the registrations, picks those for the wanted place and wraps each in a
 * CustomStack. The two exported functions differ in the place: beside the main layout or inside
 * it. A layout may pass options for the screens within, through the parent config, and separately
 * options for the route that holds the stack.
 */
import { Fragment } from 'react';
import { transitionListeners } from '~/platform/device/interactions';
import { AboveSystemBar } from '../components/AboveSystemBar';
import { HeaderStyles } from '../services/HeaderStyles';
import {
  getRegisteredStacks,
  type RegisteredStack,
  type ScreenOptions,
} from '../services/NavigationStacks';
import type { ScreenProps } from '../types';
import { keepInitialParams } from './initialParams';
import { type RouteDeclarer, Stack } from './Stack';
import { drawOwnTitle, getWayBack } from './screenOptions';

/** What the layout around a named stack adds to it. */
interface ParentStackConfig {
  /**
   * Applied last to each screen, so these win over the stack's own options.
   */
  screenOptions?: ScreenOptions;
  /**
   * Weaker than the stack's own navigatorOptions, which are spread after them.
   */
  navigatorOptions?: object;
}

interface CustomStackProps {
  stackConfig?: RegisteredStack;
  parentStackConfig?: ParentStackConfig;
}

/**
 * Options may be a record or a function of the screen; undefined passes through, and spreading it
 * adds nothing.
 */
const evaluate = (options: ScreenOptions | undefined, screen: ScreenProps) =>
  typeof options === 'function' ? options(screen) : options;

/** A named stack with the screens it was registered with; they get no screen decorators. */
export function CustomStack({ stackConfig, parentStackConfig = {} }: CustomStackProps) {
  // Covers a missing registration, one without a stack and an empty list of screens. Below this
  // line screens[0] exists.
  if (!stackConfig?.stack?.screens.length) return null;
  const {
    NavigationStack = Stack,
    screens,
    screenOptions,
    navigatorOptions,
    getId,
  } = stackConfig.stack;
  // The registered initial route, or else the first screen. It decides which screen gets
  // isFirstScreen in its initial parameters.
  const firstScreen = navigatorOptions?.initialRouteName ?? screens[0].name;

  // The screen options are layered from weak to strong: title and way back, the app's header
  // style, the stack's own options, then those of the layout. The registration owns the initial
  // parameters, so they stay the same between renders.
  return (
    <NavigationStack.Navigator
      {...parentStackConfig.navigatorOptions}
      {...navigatorOptions}
      screenListeners={transitionListeners}
      screenOptions={(screen: ScreenProps) => ({
        headerTitle: drawOwnTitle(screen.route),
        headerTitleAlign: 'center',
        headerLeft: getWayBack(screen.route),
        ...HeaderStyles.default,
        ...evaluate(screenOptions, screen),
        ...evaluate(parentStackConfig.screenOptions, screen),
      })}
    >
      {screens.map((screen) => (
        <NavigationStack.Screen
          key={screen.name}
          name={screen.name}
          getComponent={() => screen.component}
          getId={getId}
          initialParams={keepInitialParams(stackConfig, screen.name, () => ({
            isFirstScreen: screen.name === firstScreen,
          }))}
        />
      ))}
    </NavigationStack.Navigator>
  );
}

function placeStacks(
  isRootStack: boolean,
  Navigator: RouteDeclarer,
  parentStackConfig?: ParentStackConfig,
  options?: object,
) {
  const stacks = getRegisteredStacks();
  // Stacks beside the main layout have no frame around them and need their own; those inside it
  // stand within whatever the layout already provides.
  const Frame = isRootStack ? AboveSystemBar : Fragment;
  // The first registration of a name wins, and the search covers both places. If name x is
  // registered first as a root stack and then as an inner one, the second is left out everywhere,
  // so no name leads to two routes.
  return stacks
    .filter((stack) => stack.isRootStack === isRootStack)
    .filter((stack) => stacks.find(({ name }) => name === stack.name) === stack)
    .map((stack) => (
      <Navigator.Screen key={stack.name} name={stack.name} options={options}>
        {() => (
          <Frame>
            <CustomStack stackConfig={stack} parentStackConfig={parentStackConfig} />
          </Frame>
        )}
      </Navigator.Screen>
    ));
}

/** The named stacks that stand beside the main layout. */
export const createRootCustomStackNavigators = (Navigator: RouteDeclarer, options?: object) =>
  placeStacks(true, Navigator, undefined, options);

/** The named stacks that stand inside the main layout. */
export const createCustomStackNavigators = (
  Navigator: RouteDeclarer,
  parentStackConfig?: ParentStackConfig,
  options?: object,
) => placeStacks(false, Navigator, parentStackConfig, options);

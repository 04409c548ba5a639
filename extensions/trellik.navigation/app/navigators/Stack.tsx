import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps } from 'react';

const stack = createStackNavigator();

// In a browser, a screen as large as the page would grow with its content for the page to scroll.
// Ours doesn't scroll: the screen has to keep its height, and scroll inside.
const cardStyle = { flex: 1, overflow: 'hidden' } as const;

const Navigator = ({ screenOptions, ...props }: ComponentProps<typeof stack.Navigator>) => (
  <stack.Navigator
    {...props}
    screenOptions={(screen) => ({
      cardStyle,
      ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
    })}
  />
);

/**
 * The one stack navigator that all stacks draw with. A navigator made while rendering would be a
 * new component each time, and its screens would lose their state.
 */
export const Stack = { ...stack, Navigator };

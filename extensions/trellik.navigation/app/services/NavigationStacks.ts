import type { ComponentType } from 'react';
import { MODAL } from '../const';
import type { Route, RouteParams, ScreenComponent } from '../types';
import { focusRoute, getCurrentRoute, navigateTo } from './navigation';

export type ScreenOptions = object | ((screen: { route: Route; navigation: any }) => object);

export interface StackRegistration {
  name: string;
  /** The navigator to draw with, as `createStackNavigator()` gives it; a new one when absent. */
  NavigationStack?: { Navigator: ComponentType<any>; Screen: ComponentType<any> };
  screens: { name: string; component: ScreenComponent }[];
  screenOptions?: ScreenOptions;
  navigatorOptions?: { initialRouteName?: string; [option: string]: unknown };
  /** Beside the main layout (the default) or, with false, inside it. */
  rootStack?: boolean;
}

export interface RegisteredStack {
  name: string;
  isRootStack: boolean;
  stack: Omit<StackRegistration, 'name' | 'rootStack'>;
}

interface OpenStack {
  name: string;
  previousRoute?: Route;
}

const stacks: RegisteredStack[] = [];
const openStacks: OpenStack[] = [];

export const getRegisteredStacks = () => stacks;

export function registerNavigationStack({ name, rootStack = true, ...stack }: StackRegistration) {
  stacks.push({ name, isRootStack: rootStack, stack });
}

export function removeNavigationStack(name: string) {
  const kept = stacks.filter((stack) => stack.name !== name);
  stacks.splice(0, stacks.length, ...kept);
}

/** Opens a named stack at the given screen, else at its first one. */
export function openStack(name: string, params: RouteParams = {}, screen?: string) {
  const entry = stacks.find((stack) => stack.name === name);
  if (!entry && name !== MODAL) throw new Error(`Stack with name ${name} is not registered`);

  if (!openStacks.some((stack) => stack.name === name)) {
    openStacks.push({ name, previousRoute: getCurrentRoute() });
  }
  const target =
    screen ?? entry?.stack.navigatorOptions?.initialRouteName ?? entry?.stack.screens[0]?.name;
  navigateTo(name, { screen: target, params });
}

/** Closes a named stack: back to the screen it was opened from, or wherever `onClose` goes. */
export function closeStack(name: string, onClose?: () => void) {
  const index = openStacks.findIndex((stack) => stack.name === name);
  if (index < 0) {
    console.warn('Unable to find matching stack to close. Ignoring');
    return;
  }
  const [{ previousRoute }] = openStacks.splice(index, 1);
  if (onClose) onClose();
  else if (previousRoute) focusRoute(previousRoute.key, previousRoute.params);
}

/** Stacks that are opened and closed by name from anywhere. */
export const NavigationStacks = {
  registerNavigationStack,
  removeNavigationStack,
  getRegisteredStacks,
  openStack,
  closeStack,
};

import type { NavigationState } from '@react-navigation/native';
import type { AnyComponent } from '~/platform/app-builder';
import { MODAL } from '../const';
import type { Navigation, Route, RouteParams, ScreenComponent } from '../types';
import { isLed } from './leadTo';
import { focusRoute, getCurrentRoute, getLayer, navigateTo, navigationRef } from './navigation';

export type ScreenOptions = object | ((screen: { route: Route; navigation: Navigation }) => object);

export interface StackRegistration {
  name: string;
  /** The navigator to draw with, as `createStackNavigator()` gives it; a new one when absent. */
  NavigationStack?: { Navigator: AnyComponent; Screen: AnyComponent };
  screens: { name: string; component: ScreenComponent }[];
  screenOptions?: ScreenOptions;
  navigatorOptions?: { initialRouteName?: string; [option: string]: unknown };
  /** What a route is opened for: asked for something else, the screen opens once more. */
  getId?: (screen: { params?: RouteParams }) => string | undefined;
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
  /** The stack may be open once more, above the modal screens. */
  layer: string;
  previousRoute?: Route;
  previousState?: NavigationState;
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

interface AnyState {
  type?: string;
  index?: number;
  routes: readonly { name: string; state?: AnyState }[];
}

/**
 * A stack can also be left by its header, the hardware back button or another tab, without being
 * closed. It stays in the list of its tab bar all the same, hence the look at what is selected.
 */
function holdsStack(state: AnyState | undefined, name: string): boolean {
  return Boolean(
    state?.routes.some(
      (route, index) =>
        (state.type === 'stack' || index === state.index) &&
        (route.name === name || holdsStack(route.state, name)),
    ),
  );
}

const getState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);
export const isStackOpen = (name: string) => holdsStack(getState(), name);

/**
 * Opens a named stack at the given screen, else at its first one. With `pop: false` what lies above
 * a screen that is already open there stays, below it.
 */
export function openStack(
  name: string,
  params: RouteParams = {},
  screen?: string,
  { pop = !isLed() } = {},
) {
  const entry = stacks.find((stack) => stack.name === name);
  if (!entry && name !== MODAL) throw new Error(`Stack with name ${name} is not registered`);
  // The stack would open at its first screen instead.
  if (screen && entry && !entry.stack.screens.some((known) => known.name === screen)) {
    console.warn(`There is no screen ${screen} in ${name}`);
    return;
  }

  const opening = { name, previousRoute: getCurrentRoute(), previousState: getState() };
  const target =
    screen ?? entry?.stack.navigatorOptions?.initialRouteName ?? entry?.stack.screens[0]?.name;
  if (navigateTo(name, { screen: target, params }, { pop }) === null) return;

  const layer = getLayer()?.key ?? '';
  const before = opening.previousState?.routes.filter(({ key }) => key === layer) ?? [];
  const wasOpen = holdsStack({ type: 'stack', routes: before }, name);
  const isSame = (stack: OpenStack) => stack.name === name && stack.layer === layer;
  if (wasOpen && openStacks.some(isSame)) return;

  const layers = getState()?.routes.map(({ key }) => key) ?? [];
  const others = openStacks.filter((stack) => !isSame(stack) && layers.includes(stack.layer));
  openStacks.splice(0, openStacks.length, ...others, { ...opening, layer });
}

/** Closes a named stack: back to the screen it was opened from, or wherever `onClose` goes. */
export function closeStack(name: string, onClose?: () => void) {
  const layer = getLayer()?.key;
  const opening =
    openStacks.findLast((stack) => stack.name === name && stack.layer === layer) ??
    openStacks.findLast((stack) => stack.name === name);
  if (opening) openStacks.splice(openStacks.indexOf(opening), 1);
  if (!opening || !isStackOpen(name)) {
    console.warn('Unable to find matching stack to close. Ignoring');
    return;
  }
  const { previousRoute, previousState } = opening;
  if (onClose) {
    onClose();
  } else if (previousRoute && !focusRoute(previousRoute.key, previousRoute.params)) {
    // Opening a stack inside the main layout removes what lay above the layout.
    navigationRef.resetRoot(previousState);
  }
}

/** Stacks that are opened and closed by name from anywhere. */
export const NavigationStacks = {
  registerNavigationStack,
  removeNavigationStack,
  getRegisteredStacks,
  openStack,
  closeStack,
};

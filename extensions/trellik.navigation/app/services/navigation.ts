import {
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { MODAL, NAV_APP_SCREENS_STACK, ROOT_STACK } from '../const';
import type { Navigation, Route, RouteParams } from '../types';
import { appScreens } from './appScreens';

const REPEAT_LIMIT = 400;
const REMEMBERED_ROUTES = 5;

/** The root container; every move outside a screen's own navigator goes through it. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The deepest focused route; nothing while no container is mounted. */
export function getCurrentRoute(): Route | undefined {
  return navigationRef.isReady() ? (navigationRef.getCurrentRoute() as Route) : undefined;
}

/** What a screen was opened with; it says what it takes beside the parameters of all. */
export function getRouteParams<Own = unknown>(props: { route?: { params?: object } } = {}) {
  return (props.route?.params ?? {}) as RouteParams & Own;
}

/** Every route remembers the one before, so without an end the chain would grow with each move. */
function cutHistory(route: Route | undefined, length = REMEMBERED_ROUTES): Route | undefined {
  if (!route?.params) return route;
  const { previousRoute, ...params } = route.params;
  if (previousRoute && length > 1) params.previousRoute = cutHistory(previousRoute, length - 1);
  return { ...route, params };
}

function resolveMove(canonicalType: string, params?: RouteParams | null | false) {
  const previousRoute = cutHistory(getCurrentRoute());
  const shortcut = previousRoute?.params?.shortcut ?? (params || undefined)?.shortcut;
  const screen = shortcut?.screens?.find((entry) => entry.canonicalType === canonicalType);
  const target = screen?.canonicalName ?? canonicalType;

  if (!params) return { target, params: { previousRoute } };
  if ('params' in params) {
    return { target, params: { ...params, params: { ...params.params, previousRoute } } };
  }
  const screenSettings = screen?.settings || params.screenSettings || {};
  return { target, params: { ...params, previousRoute, screenSettings } };
}

let lastMove: { type: string; time: number } | undefined;
/** Another one after each move. */
export const getLastMove = () => lastMove;

/** A second tap must not open a second screen: the same type counts once within 400 ms. */
function unlessRepeated(canonicalType: string, move: () => void): boolean {
  const time = Date.now();
  const passed = time - (lastMove?.time ?? 0);
  if (lastMove?.type === canonicalType && passed >= 0 && passed <= REPEAT_LIMIT) return false;
  lastMove = { type: canonicalType, time };
  move();
  return true;
}

type State = NavigationState | PartialState<NavigationState>;

/** The navigators around the current screen, from the outside in. */
function getNavigators(): State[] {
  const states: State[] = [];
  let state: State | undefined = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  while (state) {
    states.push(state);
    state = state.routes[state.index ?? state.routes.length - 1].state;
  }
  return states;
}

interface OpenRoute extends Partial<Route> {
  state?: { routes: OpenRoute[] };
}

/** The route of that name in one of the navigators around the current screen. */
export const findRoute = (name: string) =>
  getNavigators()
    .flatMap(({ routes }) => routes as OpenRoute[])
    .find((route) => route.name === name);

const hasRoute = (state: State, name: string): boolean =>
  Boolean(state.routeNames?.includes(name)) ||
  state.routes.some((route) => route.state && hasRoute(route.state, name));

/** Whether no navigator that is drawn, also behind the current screen, has a route of that name. */
export const isRouteMissing = (name: string) =>
  navigationRef.isReady() && !hasRoute(getNavigators()[0], name);

/**
 * Whether only another tab holds the screen, or none: there it would open away from the screen
 * that asked for it, and the way back would lead elsewhere.
 */
function isOutOfReach(screen: string) {
  if (!Object.hasOwn(appScreens, screen)) return false;
  return !getNavigators().some(({ routeNames }) => routeNames?.includes(screen));
}

/** The outermost route in front: the main layout with its root stacks, or the modal screens. */
export function getLayer(): Route | undefined {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return root?.routes[root.index] as Route | undefined;
}

/**
 * Opens a route, or goes back to it if it is already open and `pop` says so. Modal screens that the
 * member can go back to, such as a form half filled in, stay open below what opens above them.
 */
function open(name: string, params: RouteParams, pop: boolean) {
  const isModalKept = () =>
    getLayer()?.name === MODAL && getCurrentRoute()?.params?.canGoBack !== false;
  if (name === MODAL) navigationRef.navigate(MODAL, params);
  else if (name === NAV_APP_SCREENS_STACK && isModalKept()) {
    navigationRef.navigate(ROOT_STACK, { screen: name, params });
  } else navigationRef.navigate(name, params, { pop: pop || 'params' in params });
}

/**
 * Opens a screen by its type or canonical name, or a navigator by its route name with
 * `{ screen, params }`. A screen that no navigator around the current one has opens above all of
 * them. Gives null when the move was dropped: as a repeat, or before there is a navigator.
 *
 * A screen that is already open comes back instead of opening twice, and what lies above it closes;
 * with `pop: false` the screen opens anew, above what the member has begun.
 */
export function navigateTo(
  canonicalType: string,
  params?: RouteParams | null | false,
  { pop = true } = {},
) {
  if (!navigationRef.isReady()) return null;
  const move = resolveMove(canonicalType, params);
  // A navigator hands it on to its screens.
  const target = 'params' in move.params ? { ...move.params, pop } : move.params;
  const moved = unlessRepeated(canonicalType, () => {
    if (isOutOfReach(move.target)) {
      open(NAV_APP_SCREENS_STACK, { screen: move.target, params: move.params, pop }, pop);
    } else open(move.target, target, pop);
  });
  return moved ? undefined : null;
}

/**
 * Back to a navigator as it was left, at the given screen. Where the member came from is written
 * into the screen's parameters: for new ones the screen and its stack would be drawn again.
 */
export function returnTo(navigator: string, { key, params }: Partial<Route>) {
  const previousRoute = getCurrentRoute();
  if (previousRoute?.key === key) return undefined;
  const moved = unlessRepeated(navigator, () => {
    Object.assign(params ?? {}, { previousRoute: cutHistory(previousRoute) });
    navigationRef.navigate(navigator, undefined, { merge: true, pop: true });
  });
  return moved ? undefined : null;
}

function moveInStack(
  operation: 'push' | 'replace',
  navigation: Navigation | undefined,
  canonicalType: string,
  params?: RouteParams | null | false,
) {
  if (!navigation || typeof navigation !== 'object') {
    console.warn("'navigation' param is missing.");
    return undefined;
  }
  if (!navigation.replace) {
    console.warn('You are trying to use replace function on non-stack navigator');
    return undefined;
  }
  const move = resolveMove(canonicalType, params);
  const moved = unlessRepeated(canonicalType, () =>
    navigation[operation](move.target, move.params),
  );
  return moved ? undefined : null;
}

export const push = (
  navigation: Navigation | undefined,
  canonicalType: string,
  params?: RouteParams | null | false,
) => moveInStack('push', navigation, canonicalType, params);

export const replace = (
  navigation: Navigation | undefined,
  canonicalType: string,
  params?: RouteParams | null | false,
) => moveInStack('replace', navigation, canonicalType, params);

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Back to a screen of the given name in the screen's own navigator, which keeps its parameters. */
export function goBackTo(navigation: Pick<Navigation, 'navigate'>, name: string, params?: object) {
  navigation.navigate(name, params, { pop: true, merge: true });
}

/** The state with the route of the given key in front; nothing when the route is gone. */
function withRouteInFront(
  state: NavigationState,
  key: string,
  params?: object,
): NavigationState | undefined {
  for (const [index, route] of state.routes.entries()) {
    const found = route.key === key;
    // Only the state of a navigator that isn't drawn yet is partial, and its routes have no keys.
    const below = route.state as NavigationState | undefined;
    const inner = !found && below ? withRouteInFront(below, key, params) : undefined;
    if (!found && !inner) continue;

    const next = inner ? { ...route, state: inner } : params ? { ...route, params } : route;
    if (state.type === 'stack') {
      return { ...state, index, routes: [...state.routes.slice(0, index), next] };
    }
    // A tab bar or drawer goes back to its first item.
    const keys = [...new Set([state.routes[0].key, next.key])];
    const history = [
      ...(state.history ?? []).filter((entry) => (entry as { type: string }).type !== 'route'),
      ...keys.map((routeKey) => ({ type: 'route', key: routeKey })),
    ];
    const routes = state.routes.map((other, i) => (i === index ? next : other));
    return { ...state, index, history, routes };
  }
  return undefined;
}

/** Brings the very route of that key to the front and drops what lies above; false when it is gone. */
export function focusRoute(key: string, params?: object): boolean {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const state = root && withRouteInFront(root, key, params);
  if (state) navigationRef.resetRoot(state);
  return Boolean(state);
}

/*
 * Runs analytics actions through a real Redux store, made of the extension's middleware and a test
 * consumer, and checks what the consumer receives. Spies replace the navigation, so `showRoute`
 * decides which route is in front. Two further tests need no such store run: one calls a screen
 * view middleware by hand, the other checks which payloads are refused.
 */
import { applyMiddleware, createStore } from 'redux';
import { navigationRef } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { prioritizeItems, setPriority } from '~/platform/app-builder';
import { ANALYTICS_OUT_MIDDLEWARE_PRIORITY } from './const';
import { middleware } from './index';
import {
  createEventsMiddleware,
  createScreenViewMiddleware,
} from './services/createAnalyticsMiddleware';
import { triggerEvent, triggerScreenView } from './state/actions';

const seen: unknown[] = [];
/**
 * Keeps a copy of the payload as it arrives, so later changes to the action can't alter what a
 * test compares.
 */
const consumer = setPriority(
  createEventsMiddleware((action) => seen.push({ ...action.payload })),
  ANALYTICS_OUT_MIDDLEWARE_PRIORITY,
);
/**
 * The consumer is listed first, yet its priority lies after that of the context middleware, so it
 * sees the completed payload.
 */
const store = createStore(
  () => ({}),
  applyMiddleware(...prioritizeItems([consumer, ...middleware])),
);

/**
 * Without a route the navigation also reports that it isn't ready.
 */
function showRoute(route?: Partial<Route>) {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(Boolean(route));
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(route as never);
}

beforeEach(() => {
  // Emptied in place, because the consumer holds on to this very array.
  seen.length = 0;
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test('an event reaches its consumer with the context of the app, and the route has the last word', () => {
  showRoute({
    name: 'trellik.events.EventsScreen',
    params: {
      shortcut: { id: 's1' } as never,
      previousRoute: { key: 'k', name: 'Mehr' },
      analyticsPayload: { appId: 'own', stand: 'Graz' },
    },
  });
  // The given screen 'x' is overwritten by the route's name, while the label survives. `appId`
  // ends as 'own' because the route's `analyticsPayload` is spread last, and the extension is the
  // first two parts of the screen's name.
  store.dispatch(triggerEvent('Event', 'Add to calendar', { label: 'Backkurs', screen: 'x' }));
  expect(seen).toEqual([
    {
      label: 'Backkurs',
      appId: 'own',
      extension: 'trellik.events',
      screen: 'trellik.events.EventsScreen',
      shortcutId: 's1',
      previousRouteName: 'Mehr',
      stand: 'Graz',
    },
  ]);
});

test('without a route in front an event still gets through', () => {
  showRoute();
  store.dispatch(triggerEvent('Event', 'Add to calendar'));
  // What would come from the route turns into empty strings rather than undefined; the app id
  // doesn't depend on the route.
  expect(seen).toEqual([
    { appId: '101', extension: '', screen: '', shortcutId: '', previousRouteName: '' },
  ]);
});

test('a consumer of screen views sees no events', () => {
  const track = jest.fn();
  const next = jest.fn((action) => action);
  // Applied by hand in the order Redux uses: the store, then `next`, then the action.
  const dispatch = createScreenViewMiddleware(track)(store)(next);
  dispatch(triggerEvent('Event', 'Add to calendar'));
  expect(track).not.toHaveBeenCalled();
  const view = triggerScreenView('News');
  // The same object comes back, so tracking neither swallows nor replaces the action.
  expect(dispatch(view)).toBe(view);
  expect(track).toHaveBeenCalledTimes(1);
});

test.each([
  [null, 'object'],
  [[], 'object'],
  [new Date(), 'object'],
  ['text', 'string'],
])('a payload of %p is refused', (payload, kind) => {
  // The error comes while the action is created, before any dispatch. Null, arrays and dates are
  // called 'object' in the message because that is their `typeof`, though they are refused all the
  // same.
  expect(() => triggerScreenView('News', payload as never)).toThrow(
    `Analytics action payload must be object, ${kind} provided. Action: {"type":"trellik.analytics`,
  );
});

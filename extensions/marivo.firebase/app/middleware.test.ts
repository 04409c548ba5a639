/*
 * Sends actions through the real middleware and reducer to show when a waiting push or link opens,
 * and that it does so once. The login, the network and the navigator are replaced by mocks, and
 * the opening itself is only recorded. Actions play the events, while changes to the shared mock
 * member play the login and the return of the network.
 */
import { applyMiddleware, combineReducers, createStore, type UnknownAction } from 'redux';
import { resolveDeepLinkNavigation } from '~/extensions/marivo.pelnova/app/services/links/resolveDeepLinkNavigation';
import { SCREEN_VIEW } from '~/extensions/trellik.analytics/app/state/actions';
import { ext } from './const';
import { middleware } from './middleware';
import { pushNotificationClicked, setDynamicLinkReceived } from './state/actions';
import { reducer } from './state/reducer';
import { getReceivedDynamicLink } from './state/selectors';

/**
 * Jest lifts the mocks above the other code and lets them use outer variables only if their names
 * start with "mock". The fields are read at each call, so a test can change them midway.
 */
const mockMember = { isIn: false, isOnline: true };
jest.mock('~/extensions/marivo.auth/app/state/selectors', () => ({
  ...jest.requireActual('~/extensions/marivo.auth/app/state/selectors'),
  isAdmitted: () => mockMember.isIn,
}));
jest.mock('~/extensions/marivo.pelnova/app/state/selectors', () => ({
  ...jest.requireActual('~/extensions/marivo.pelnova/app/state/selectors'),
  getIsInternetAvailable: () => mockMember.isOnline,
}));
jest.mock('~/extensions/trellik.navigation/app/state/selectors', () => ({
  getNavInitialized: () => true,
}));
jest.mock('~/extensions/marivo.pelnova/app/services/links/resolveDeepLinkNavigation', () => ({
  resolveDeepLinkNavigation: jest.fn(),
}));

const poll = (poll_id: string) => ({ open_type: 'poll_details', poll_id });
/** What opens waits for the phone's storage. */
async function findOpened() {
  await new Promise(setImmediate);
  return (resolveDeepLinkNavigation as jest.Mock).mock.calls.map(([{ props }]) => props.pollId);
}

function start() {
  // The mock is shared by the tests; without this the calls of one would show up in the next.
  (resolveDeepLinkNavigation as jest.Mock).mockClear();
  return createStore(combineReducers({ [ext()]: reducer }), applyMiddleware(...middleware));
}
const link = `https://l.example/l?data=${encodeURIComponent(JSON.stringify(poll('3')))}`;
const somethingElse: UnknownAction = { type: 'SOMETHING_ELSE' };

test('the last tapped push or link waits for the end of the login and the network, and opens once', async () => {
  Object.assign(mockMember, { isIn: false, isOnline: false });
  const store = start();
  store.dispatch(pushNotificationClicked(poll('1')));
  store.dispatch(setDynamicLinkReceived(link));
  // Replaces poll 1 and also clears the link to poll 3 from the state.
  store.dispatch(pushNotificationClicked(poll('2')));
  mockMember.isIn = true;
  // Whatever the action, openTappedPush looks again at what waits; here the network is still
  // missing.
  store.dispatch(somethingElse);
  expect(await findOpened()).toEqual([]);
  mockMember.isOnline = true;
  store.dispatch(somethingElse);
  store.dispatch(somethingElse);
  expect(await findOpened()).toEqual(['2']);
});

test("a guest's last link opens at the first screen after the login, and then is forgotten", async () => {
  Object.assign(mockMember, { isIn: false, isOnline: true });
  const store = start();
  store.dispatch(pushNotificationClicked(poll('2')));
  // A link with a readable target makes the waiting push to poll 2 void.
  store.dispatch(setDynamicLinkReceived(link));
  store.dispatch({ type: SCREEN_VIEW });
  expect(await findOpened()).toEqual([]);
  expect(getReceivedDynamicLink(store.getState())).toBe(link);

  mockMember.isIn = true;
  store.dispatch({ type: SCREEN_VIEW });
  // The first view has emptied the link in the state, so this one finds nothing to open.
  store.dispatch({ type: SCREEN_VIEW });
  expect(await findOpened()).toEqual(['3']);
  expect(getReceivedDynamicLink(store.getState())).toBe('');
});

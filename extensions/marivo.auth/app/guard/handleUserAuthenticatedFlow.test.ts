/*
 * Drives the flow through several calls, running the callbacks that the opened screens would run,
 * and checks which screens open and when the login stack closes. Skipped steps live in module
 * variables and admission in the store, so `startRun` renews both.
 */
import type { Situation } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
// Loaded ahead of the tests, whose time is limited; each of them starts a run of its own.
import '~/extensions/marivo.loyalty/app/testing/createAppStore';
import './handleUserAuthenticatedFlow';

const mockOpened: [screen: string, params: any][] = [];
const mockClose = jest.fn();
jest.mock('~/extensions/trellik.navigation/app/services/NavigationStacks', () => ({
  NavigationStacks: {
    openStack: (_stack: string, params: object, screen: string) =>
      mockOpened.push([screen.replace('marivo.auth.', ''), params]),
    // Wrapped in a function because the factory runs during the imports, before `mockClose` has
    // its value.
    closeStack: () => mockClose(),
  },
}));

/**
 * Meets the email check and the terms version 2 that `startRun` sets; tests override single fields
 * to make one step due.
 */
const DONE = { notificationpreferences: { is_email_verified: true }, accepted_tos_version: 2 };
const requestPushPermission = jest.fn(() => ({ type: 'ask for push messages' }));

function startRun(user: object, auth: object = {}) {
  jest.resetModules();
  mockOpened.length = 0;
  // Clears the recorded calls but keeps the implementations, so `requestPushPermission` still
  // returns its action.
  jest.clearAllMocks();
  const { createAppStore } = require('~/extensions/marivo.loyalty/app/testing/createAppStore');
  const situation: Situation = {
    settings: { auth: { require_email_verification: true, current_tos_version: 2, ...auth } },
    appSettings: { client: '7' },
    token: 'a',
    user: { id: 'anna', ...user },
    extensions: { 'marivo.messaging-center': { requestPushPermission } },
  };
  createAppStore(situation);
  const flow = require('./handleUserAuthenticatedFlow');
  return flow.handleUserAuthenticatedFlow as (skipLoginDone?: boolean) => void;
}

const getScreens = () => mockOpened.map(([screen]) => screen);
/**
 * Reads the newest screen at each call, so after a callback it gives the params of the screen
 * which that callback opened.
 */
const getParams = () => mockOpened.at(-1)![1];

test('each call opens the next thing that the account needs, until nothing is left', () => {
  const continueFlow = startRun({ is_mergeable: true }, { enable_account_merging: true });
  continueFlow(true);
  // Skipping runs the flow again. The terms were never accepted, so registration comes next, and
  // the merge has to wait behind it.
  getParams().onEmailVerificationSkipped();
  expect(getScreens()).toEqual(['EmailVerificationScreen', 'RegisterScreen']);
  expect(getParams()).toMatchObject({ needsTos: true, signupMode: false, canGoBack: false });
  expect(mockClose).not.toHaveBeenCalled();
});

test('a skipped merge is not offered again, and ends the flow as after a login', () => {
  const continueFlow = startRun({ ...DONE, is_mergeable: true }, { enable_account_merging: true });
  continueFlow(true);
  // The callback goes on without the flag, so push messages are requested although the flow began
  // at a focus. The call after it finds the member admitted and returns at once, which keeps both
  // counts at one.
  getParams().onMergeSkip();
  continueFlow();
  expect(getScreens()).toEqual(['UserMergeScreen']);
  expect(mockClose).toHaveBeenCalledTimes(1);
  expect(requestPushPermission).toHaveBeenCalledTimes(1);
});

test('a member with nothing to do is asked for push messages after a login, not at a focus', () => {
  startRun(DONE)(true);
  expect(requestPushPermission).not.toHaveBeenCalled();
  startRun(DONE)();
  expect(requestPushPermission).toHaveBeenCalledTimes(1);
  expect(getScreens()).toEqual([]);
});

test('a member who accepted older terms is asked for the new ones', () => {
  startRun({ ...DONE, accepted_tos_version: 1 })();
  expect(getScreens()).toEqual(['RegisterScreen']);
  expect(getParams()).toMatchObject({ needsTos: true });
});

test('a blocked account gets no further, however often it tries', () => {
  const continueFlow = startRun({ fraud_status: 'confirmed' });
  continueFlow();
  continueFlow(true);
  // The block is checked before the email and terms that are also due here, and its screen gets no
  // callback to go on.
  expect(getScreens()).toEqual(['FraudScreen', 'FraudScreen']);
  expect(getParams().fraudStatus).toBe('confirmed');
});

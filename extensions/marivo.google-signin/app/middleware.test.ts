/*
 * Runs the logout middleware by hand with a fake store and a mocked `next`, and checks when `next`
 * is reached and what Google's state is by then.
 */
import { LOGOUT } from '~/extensions/marivo.auth/app/state/actionTypes';
import * as google from '~/platform/device/google';
import { logoutMiddleware } from './middleware';

const next = jest.fn();
const dispatch = (type: string) =>
  logoutMiddleware({ getState: () => ({}), dispatch: jest.fn() })(next)({ type });

beforeEach(() => next.mockReset());
afterEach(() => jest.restoreAllMocks());

test('a logout goes on once the Google session is closed, any other action at once', async () => {
  await google.signIn();
  // `next` reports the session as it stands at the moment it runs, so `false` for the logout
  // proves that the sign-out was finished before.
  next.mockImplementation(async () => google.isSignedIn());
  dispatch('other');
  expect(next).toHaveBeenCalledTimes(1);
  expect(await dispatch(LOGOUT)).toBe(false);
});

test('a logout goes on when Google gives no answer', async () => {
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  jest.spyOn(google, 'isSignedIn').mockRejectedValue(new Error('no answer'));
  await dispatch(LOGOUT);
  expect(next).toHaveBeenCalledWith({ type: LOGOUT });
});

/*
 * Checks what the member is told about a verification mail and who may run an action that needs a
 * verified account. Only `request` is replaced, so `callBackend` and the judging of the status run
 * for real. `Alert.alert` is a spy, through which the tests read titles and press buttons.
 */
import { request } from '~/platform/http';
import { Alert } from '~/platform/kit';
import { sendVerificationEmail, verifyEmailAddress } from './emailVerification';

// The rest of the module stays real, since `callBackend` also imports `withoutNull` from it.
jest.mock('~/platform/http', () => ({
  ...jest.requireActual('~/platform/http'),
  request: jest.fn(),
}));

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const ok = { status: 200 };
const refused = { status: 400 };
const noNetwork = new Error('offline');

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test.each([
  [ok, 'verificationSentTitle'],
  [refused, 'verificationErrorTitle'],
  [noNetwork, 'verificationErrorTitle'],
])('gives %j back and tells it with the title %s', async (outcome, title) => {
  jest.mocked(request).mockImplementation(async () => {
    if (outcome instanceof Error) throw outcome;
    return outcome as Response;
  });
  // `toBe` asks for the very same object: a caught error is returned, not thrown or wrapped.
  expect(await sendVerificationEmail('token', 'a@b.example')).toBe(outcome);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(alert.mock.lastCall![0]).toContain(title);
});

test('runs an action for a verified member only, and offers the mail to others', async () => {
  const action = jest.fn();
  await verifyEmailAddress('token', {} as never, action);
  expect(action).not.toHaveBeenCalled();
  // Button 0 cancels, button 1 sends the mail.
  alert.mock.lastCall![2]![1].onPress!();
  expect(request).toHaveBeenCalledTimes(1);

  // A verified phone number is enough; no address is needed here.
  const notificationpreferences = { is_phone_number_verified: true };
  await verifyEmailAddress('token', { notificationpreferences } as never, action);
  expect(action).toHaveBeenCalledTimes(1);
});

/*
 * Drives `RegisterScreen` through its rendered inputs, with `fetch` replaced by the shared mock
 * `send`, and checks the alerts, the step on show and the requests. `open` builds a store and
 * renders the screen; then helpers fill in fields and `next` presses the button with the clock
 * moved on. Tests that reach a request wait for `settle` before they look at `send`. The cases run
 * from refused input and double presses to failed requests and a signed-in member who completes an
 * account.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  createAppStore,
  type Situation,
} from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { answer } from '~/platform/http/testing/answer';
import { Alert } from '~/platform/kit';
import { middleware } from '../middleware';
import { RegisterScreen } from './RegisterScreen';

const send = jest.fn();
const navigation = { setOptions: jest.fn(), goBack: jest.fn() };
/**
 * Gives the default set-up a birthday picker, which shows up once the first step is left. The
 * tests use it to tell the steps apart.
 */
const FIELDS = { birthday: { ask_after_login: true } };

/**
 * Settings passed in are spread over the default, so an `auth` entry replaces the default one
 * whole, and `FIELDS` with it.
 */
function open(params: object, { settings, ...situation }: Situation = {}) {
  const store = createAppStore({
    settings: { auth: { attributes: FIELDS }, ...settings },
    appSettings: { client: '7' },
    ...situation,
  });
  require('../registerResources').registerResources();
  render(<RegisterScreen navigation={navigation} route={{ key: 'r', name: 'r', params }} />, {
    wrapper: withStore(store),
  });
}

const type = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(id), text);
const press = () => fireEvent.press(screen.getByTestId('button.next'));
let secondsPassed = 0;
/**
 * Moves the mocked `performance.now` on by a second before the press, so the step no longer counts
 * as new. A bare `press` leaves the clock nearly still, which is what a double press needs. The
 * counter is never set back between tests; only differences matter.
 */
function next() {
  secondsPassed += 1;
  press();
}
/**
 * Waits 30 ms of real time inside `act`, so that answered requests and the state updates after
 * them are done before the next check.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 30)));
const getAlerts = () => jest.mocked(Alert.alert).mock.calls.map(([, text]) => text);
/**
 * Takes the first request with a body whose path has this ending, with the query cut off. Without
 * such a request the destructuring throws and the test fails.
 */
const getBody = (end: string) => {
  const [, { body }] = send.mock.calls.find(
    ([url, options]) => url.split('?')[0].endsWith(end) && options.body,
  );
  return JSON.parse(body).data.attributes;
};

function fillFirstStep(
  entries: { email?: string; repeat?: string; password?: string; name?: string } = {},
) {
  // The repeated address follows the address unless a test gives its own, so a bad address fails
  // for its form and not for a mismatch. Defaults replace only undefined: an empty password stays
  // empty.
  const { email = 'nina@tesmar.example', repeat = email, password = 'Kipferl1' } = entries;
  type('auth.input.email', email);
  fireEvent.changeText(screen.getByPlaceholderText('Email wiederholen'), repeat);
  type('auth.input.firstName', entries.name ?? 'Nina');
  type('auth.input.lastName', 'Neu');
  type('auth.input.password', password);
}

function pickBirthday(date: Date) {
  fireEvent.press(screen.getByTestId('auth.picker.birthday'));
  // On Android the picker is opened by a call and not rendered, so the test takes the callback
  // from the latest call and hands it a date itself.
  const [{ onValueChange }] = jest.mocked(DateTimePickerAndroid.open).mock.calls.at(-1) as any;
  act(() => onValueChange({}, date));
}

function acceptTerms() {
  fireEvent.press(screen.getByTestId('tosModal.checkbox'));
  fireEvent.press(screen.getByTestId('button.tosModalAccept'));
}

beforeEach(() => {
  // Real time still runs; `next` adds whole seconds on top.
  jest.spyOn(performance, 'now').mockImplementation(() => Date.now() + 1000 * secondsPassed);
  jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  globalThis.fetch = send;
  send.mockReset();
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['an empty field', { password: '' }, 'Bitte füllen Sie alle Felder korrekt aus.'],
  ['half a name', { name: ' ' }, 'Bitte füllen Sie alle Felder korrekt aus.'],
  ['half an address', { email: 'nina@tesmar' }, 'Bitte verwende eine gültige E-Mail Adresse'],
  ['another case', { repeat: 'Nina@tesmar.example' }, 'Die Email Adressen stimmen nicht überein'],
  ['seven letters', { password: 'Kipferl' }, 'Das Passwort muss mindestens 8 Zeichen lang sein'],
])('the first step is not left with %s', (_what, entries, message) => {
  // Each row spoils one entry and leaves the rest valid, so exactly one alert is expected.
  // "Kipferl" has 7 characters where 8 are needed. The missing birthday picker shows that the
  // first step is still open.
  open({});
  fillFirstStep(entries);
  next();
  expect(getAlerts()).toEqual([message]);
  expect(screen.queryByTestId('auth.picker.birthday')).toBeNull();
});

test('a double press passes over no step', () => {
  open({});
  fillFirstStep();
  // Two presses at practically the same time: the first leaves the step, the second must not leave
  // the next one.
  press();
  press();
  expect(screen.getByTestId('auth.picker.birthday')).toBeTruthy();
  expect(screen.queryByTestId('button.tosModalAccept')).toBeNull();
  next();
  expect(screen.getByTestId('button.tosModalAccept')).toBeTruthy();
});

test('a refused address leads back to it, with everything still filled in', async () => {
  send.mockImplementation(
    async () => new Response('{"code":"USER_ALREADY_EXISTS"}', { status: 400 }),
  );
  open({});
  fillFirstStep();
  next();
  // Months count from 0, so this is 5 March 2001. Noon keeps the day from tipping over in most
  // time zones.
  pickBirthday(new Date(2001, 2, 5, 12));
  next();
  acceptTerms();
  await settle();
  expect(getBody('/users/create/')).toMatchObject({
    email: 'nina@tesmar.example',
    first_name: 'Nina',
    last_name: 'Neu',
    password: 'Kipferl1',
    birthday: '2001-03-05',
    locale: 'de',
  });
  expect(getAlerts()).toHaveLength(1);
  expect(screen.getByTestId('auth.input.email').props.value).toBe('nina@tesmar.example');
});

test('an account that has been created is not created again when a load after it fails', async () => {
  const created = { data: { attributes: { access_token: 'new' } } };
  send.mockImplementation(async (url: string) =>
    url.includes('/users/create/') ? answer(created) : answer({}, 500),
  );
  open({});
  fillFirstStep();
  next();
  next();
  acceptTerms();
  await settle();
  const count = (end: string) => send.mock.calls.filter(([url]) => url.includes(end)).length;
  expect(count('/users/token/')).toBe(1);
  next();
  acceptTerms();
  await settle();
  // The second attempt asks for the token again but sends no second creation.
  expect([count('/users/create/'), count('/users/token/')]).toEqual([1, 2]);
});

test('a consent is sent as its switch shows it', async () => {
  const requirements = { email: {} };
  // `hasMissingCustomUserFields` passes over `bool` fields, so a required switch that is off
  // doesn't hold the member up.
  const newsletter = { key: 'news', name: 'News', type: 'bool', required: true };
  const customUserFields = [{ ...newsletter, metadata: { default: true, requirements } }];
  send.mockImplementation(async () => answer({}, 500));
  const situation = { customUserFields, user: { id: 'bernd' }, token: 'a', middleware };
  open({ signupMode: false }, situation as Situation);
  next();
  next();
  await settle();
  expect(getBody('/users/profile/').custom_fields).toEqual([{ key: 'news', value: false }]);
});

test('a rule for the postcode holds at the sign-up too', () => {
  const validators = { min_length: 4, error_message: 'Vier Stellen' };
  open({}, { settings: { auth: { attributes: { city_code: { required: true, validators } } } } });
  fillFirstStep();
  // Two characters are fewer than the four of `min_length`, so the configured message appears.
  type('auth.input.cityCode', '10');
  next();
  expect(getAlerts()).toEqual(['Vier Stellen']);
});

test('a member accepts the terms and gives what is missing, then goes on', async () => {
  const user = { id: 'bernd', first_name: 'Bernd', last_name: 'Hofer', email: 'b@c.d' };
  const data = { type: 'marivo.auth.user-profile', id: 'bernd', attributes: user };
  send.mockImplementation(async () => answer({ data }));
  const onVerificationSuccess = jest.fn();
  const settings = { auth: { attributes: { phone: { required: true } } } };
  open(
    { signupMode: false, needsTos: true, onVerificationSuccess },
    { settings, user, token: 'a', middleware },
  );
  // The space fails the phone pattern. "+43100000" below passes with its 9 characters, of which 8
  // are needed.
  type('auth.input.phone', '+43 1');
  next();
  expect(getAlerts()).toEqual(['Telefonnummer ist nicht gültig']);
  type('auth.input.phone', '+43100000');
  next();
  // The press before this one leaves the phone number behind; this one stops at the unchecked
  // terms and brings the second alert.
  next();
  expect(getAlerts()).toHaveLength(2);
  fireEvent.press(screen.getByTestId('auth.tos.checkbox'));
  next();
  await settle();
  // An exact match: the profile request carries the phone number alone, and the acceptance goes
  // out as a request of its own.
  expect(getBody('/users/profile/')).toEqual({ phone_number: '+43100000' });
  const [, acceptance] = send.mock.calls.find(([url]) => url.includes('/users/accept-tos/'));
  expect(acceptance.method).toBe('POST');
  expect(onVerificationSuccess).toHaveBeenCalledTimes(1);
});

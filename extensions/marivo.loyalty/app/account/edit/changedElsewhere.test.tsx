/*
 * Renders the profile forms against a fake backend and checks what a save sends when the account
 * has changed on another device in the meantime. open puts ANNA into a store and replaces fetch: a
 * GET of the profile answers with stored, while another method records its attributes in sent and
 * merges them into stored. The tests assign stored to play the other phone, queue delays or
 * failures in loads, and await settle so that requests can finish. These variables are shared, so
 * beforeEach resets them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { middleware } from '~/extensions/marivo.auth/app/middleware';
import { memberAdmitted } from '~/extensions/marivo.auth/app/state/actions';
import type { CustomUserField, UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { answer } from '~/platform/http/testing/answer';
import { ActionSheetProvider, Alert } from '~/platform/kit';
import { createAppStore } from '../../testing/createAppStore';
import { EditProfileScreen } from './EditProfileScreen';
import { MaterialEditProfileScreen } from './MaterialEditProfileScreen';

/**
 * Jest moves jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The inner function reads this one when the hook is called, by which
 * time it is set.
 */
const mockLeave = jest.fn();
jest.mock('~/extensions/trellik.navigation/app/services/leaveScreen', () => ({
  useLeaveScreen: () => mockLeave,
}));

const editable = { editable: true };
const attributes = { street: editable, city: editable, city_code: editable, country: editable };
const field = { editable: true, show_in_app: true };
const customUserFields = [
  { ...field, key: 'newsletter', name: 'Newsletter', type: 'bool' },
  { ...field, key: 'bread', name: 'Brot', type: 'text' },
] as CustomUserField[];
const ANNA = {
  id: 'anna',
  email: 'anna@tesmar.example',
  can_edit_email: true,
  first_name: 'Anna',
  last_name: 'Berger',
  address: { street: 'Mühlgasse 12', city: 'Graz', city_code: '8020', country: 'AT' },
  custom_fields: [
    { key: 'newsletter', value: true },
    { key: 'bread', value: 'Roggen' },
  ],
} as UserRecord;
/** What has become of the account on the member's other phone. */
const MOVED = {
  ...ANNA,
  email: 'anna@neu.example',
  address: { street: 'Ringweg 5', city: 'Wien', city_code: '1010', country: 'DE' },
  custom_fields: [
    { key: 'newsletter', value: false },
    { key: 'bread', value: 'Dinkel' },
  ],
} as UserRecord;

/**
 * Waits 30 ms of real time within act, so that answers arrive and their state updates are applied
 * before the next check.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 30)));
const type = (name: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`input.${name}`), text);
/**
 * Accepts either of two test IDs, so the same helper can press the save button of both forms.
 */
const save = () => fireEvent.press(screen.getByTestId(/^(button|profile)\.save$/));

let stored: UserRecord;
let sent: Record<string, any>[];
let loads: (() => unknown)[];

/** A form on a phone; `loads` answer what it asks for before the account itself does. */
async function open(Form = MaterialEditProfileScreen) {
  const navigation = { setOptions: jest.fn(), goBack: jest.fn(), dispatch: jest.fn() };
  globalThis.fetch = jest.fn(async (url: string, { method = 'GET', body = '' } = {}) => {
    // Requests for anything but the profile get an empty answer and leave stored and sent alone.
    if (!url.includes('/users/profile/')) return answer({});
    // Each GET takes one function off the queue and waits for it: an open promise delays the
    // answer, a rejected one fails the request, and an empty queue answers at once. stored is read
    // only after the wait, so the answer holds its latest state.
    if (method === 'GET') await loads.shift()?.();
    else {
      sent.push(JSON.parse(body).data.attributes);
      // The merge is shallow: a sent address replaces the stored one as a whole.
      stored = { ...stored, ...sent.at(-1) };
    }
    return answer({ data: { type: 'marivo.auth.user-profile', id: 'anna', attributes: stored } });
  }) as never;
  const store = createAppStore({
    settings: { auth: { attributes } },
    appSettings: { client: '7' },
    customUserFields,
    token: 'a',
    user: ANNA,
    middleware,
  });
  store.dispatch(memberAdmitted());
  render(
    <ActionSheetProvider>
      <Form {...{ navigation, route: { key: 'r', name: 'r', params: {} } }} />
    </ActionSheetProvider>,
    { wrapper: withStore(store) },
  );
  await settle();
}

beforeEach(() => {
  stored = ANNA;
  sent = [];
  loads = [];
  jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  mockLeave.mockClear();
});

const shown = (name: string) => screen.getByTestId(`input.${name}`).props.value;

test.each([
  ['configured', MaterialEditProfileScreen],
  ['classic', EditProfileScreen],
])('the %s form changes only what was entered in it', async (_name, Form) => {
  await open(Form);
  type('first_name', 'Anne');
  type('bread', '');
  // The form was filled from ANNA, but the backend now holds MOVED. The entered first name and the
  // emptied bread must win, while the untouched newsletter has to go out as false although the
  // form started with true.
  stored = MOVED;
  save();
  await settle();
  const { email, address } = MOVED;
  expect(sent).toEqual([
    expect.objectContaining({
      first_name: 'Anne',
      last_name: 'Berger',
      email,
      address,
      custom_fields: [
        { key: 'newsletter', value: false },
        { key: 'bread', value: '' },
      ],
    }),
  ]);
});

test('the record that comes later fills in what the member has not entered', async () => {
  // Receives the promise's resolve, which holds the first profile request back until the test
  // calls arrive, after the street has been typed.
  let arrive: () => void = jest.fn();
  loads = [() => new Promise<void>((resolve) => (arrive = resolve))];
  stored = MOVED;
  await open();
  type('street', 'Sporgasse 3');
  arrive();
  await settle();
  expect([shown('street'), shown('city'), shown('bread')]).toEqual([
    'Sporgasse 3',
    'Wien',
    'Dinkel',
  ]);
});

test('a record that cannot be loaded keeps the form from being sent, and loses nothing', async () => {
  await open();
  type('first_name', 'Anne');
  // Queued after open, so that the failure hits the request made by the save and not the one that
  // fills the form.
  loads = [() => Promise.reject(new Error('offline'))];
  save();
  await settle();
  expect(sent).toEqual([]);
  expect(Alert.alert).toHaveBeenCalledTimes(1);
  expect(mockLeave).not.toHaveBeenCalled();
  expect(shown('first_name')).toBe('Anne');

  // Both presses fall into one act, before the first save can finish; still only one update may go
  // out.
  act(() => {
    save();
    save();
  });
  await settle();
  expect(sent.map(({ first_name }) => first_name)).toEqual(['Anne']);
});

test('a form that stays open after a save does not send the same change again', async () => {
  await open();
  type('first_name', 'Anne');
  save();
  await settle();
  // The other device renames the member after the first save. If the form still counted "Anne" as
  // entered, the second save would overwrite "Annika".
  stored = { ...stored, first_name: 'Annika' };
  type('last_name', 'Huber');
  save();
  await settle();
  expect(sent.at(-1)).toMatchObject({ first_name: 'Annika', last_name: 'Huber' });
});

test('a new address whose answer was lost is still to be confirmed', async () => {
  await open();
  type('email', MOVED.email as string);
  // The backend already has the new address, as after a save whose answer never came. Although the
  // typed and the stored address are now equal, the form must show the alert and send nothing
  // before that.
  stored = MOVED;
  save();
  await settle();
  expect(sent).toEqual([]);
  expect(jest.mocked(Alert.alert).mock.lastCall?.[1]).toContain('changedEmailAlertText');
});

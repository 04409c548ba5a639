/*
 * Checks what an account still lacks according to getMissingAuthData, with a store that holds
 * settings, custom fields and a user. Most cases go through getMissing, which builds a fresh store
 * for each call. The test that asks once keeps a store of its own, because it dispatches between
 * two looks at the same state, and the last one leaves the settings out.
 */
import { setAskedAfterLoginData } from '~/extensions/marivo.auth/app/services/profile';
import {
  createAppStore,
  type Situation,
} from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import type { CustomUserField } from '../state/types';
import { getMissingAuthData } from './getMissingAuthData';

const HOBBY: CustomUserField = { key: 'hobby', name: 'Hobby', type: 'text' };
const USER = { id: 'anna', email: 'a@b.c', first_name: 'Anna', last_name: 'Berger' };

const getMissing = (
  attributes: object,
  user: Situation['user'] = USER,
  fields: CustomUserField[] = [],
  signupMode = false,
) => {
  // With this flag on, a user who can't be reached is asked for an email even where `attributes`
  // is empty.
  const settings = { auth: { attributes, user_verification_field_required: true } };
  // App settings have to be there, or the result is {} whatever else is missing.
  const store = createAppStore({
    settings,
    appSettings: { client: '7' },
    customUserFields: fields,
    user,
  });
  return getMissingAuthData(store.getState(), signupMode);
};

const REQUIRED = { required: true };
const ASKED = { ask_after_login: true };
/**
 * The key's prefix tells where the value is looked up: in the account ("user.") or among its
 * custom fields ("custom_user_field.").
 */
const onlyFor = (key: string, ...allowed_values: unknown[]) => ({
  required_conditions: [{ key, allowed_values }],
});

// Each row holds a title, the attribute settings, the user and the expected keys. The order comes
// from MEMBER_ATTRIBUTES and not from the settings, so gender precedes city although city is set
// first.
test.each<[string, object, Situation['user'], string[] | undefined]>([
  ['nothing when all is there', { name: REQUIRED, email: REQUIRED }, USER, undefined],
  [
    'what is required or asked for, in its order',
    { city: REQUIRED, gender: ASKED },
    USER,
    ['gender', 'city'],
  ],
  ['half a name', { name: REQUIRED }, { ...USER, last_name: '' }, ['name']],
  [
    'a number in place of a text',
    { customer_id: REQUIRED },
    { ...USER, customer_id: 900100 as never },
    ['customer_id'],
  ],
  ['a way to reach the member', {}, { ...USER, email: ' ', phone_number: '' }, undefined],
  ['an address when there is no way to reach the member', {}, { ...USER, email: '' }, ['email']],
  [
    'what a condition on the account asks for',
    { phone: onlyFor('user.first_name', 'Anna') },
    USER,
    ['phone'],
  ],
  [
    'what a condition on a missing field asks for',
    { phone: onlyFor('custom_user_field.x', '') },
    USER,
    ['phone'],
  ],
  [
    'no house number that was typed with the street',
    { street_number: REQUIRED },
    { ...USER, address: { street: 'Sporgasse 3', street_number: '' } },
    undefined,
  ],
  [
    'the house number in a street whose name has one',
    { street_number: REQUIRED },
    { ...USER, address: { street: 'Straße des 12. Februar', street_number: '' } },
    ['street_number'],
  ],
])('asks for %s', (_what, attributes, user, expected) => {
  expect(getMissing(attributes, user).userAttributes).toEqual(expected);
});

test('a condition that does not hold is for the sign-up alone', () => {
  // USER is called Anna, so the condition fails after a login. At sign-up the mere presence of
  // conditions lists the attribute.
  const attributes = { phone: onlyFor('user.first_name', 'Berta') };
  expect(getMissing(attributes)).toEqual({});
  expect(getMissing(attributes, USER, [], true)).toEqual({ userAttributes: ['phone'] });
});

test('asks once for custom fields that are optional, and always for required ones', () => {
  const fields = [
    { ...HOBBY, ask_after_login: true },
    { ...HOBBY, key: 'size', required: true },
    { ...HOBBY, key: 'children', required: true },
  ];
  // The 0 is an answer, so "children" isn't missing although it is required.
  const user = { ...USER, custom_fields: [{ key: 'children', value: 0 }] };
  const store = createAppStore({
    settings: { auth: {} },
    appSettings: { client: '7' },
    customUserFields: fields,
    user,
  });
  const missing = getMissingAuthData(store.getState());
  expect(missing).toEqual({ customUserFields: ['hobby', 'size'] });
  // Notes both keys as asked for this user. That settles "hobby", which is only asked for after a
  // login, while "size" is required and stays until it has a value.
  store.dispatch(setAskedAfterLoginData(missing, user) as never);
  expect(getMissingAuthData(store.getState())).toEqual({ customUserFields: ['size'] });
});

test('asks only for custom fields that can be answered', () => {
  const required = (key: string, rest: object) =>
    ({ key, name: key, required: true, ...rest }) as CustomUserField;
  // All six are required and empty, so whether a field can be answered alone decides which remain.
  const fields = [
    required('shop of no category', { type: 'location' }),
    required('no choice', { type: 'select', metadata: { choices: [{ value: 'placeholder' }] } }),
    required('no list', { type: 'select', metadata: { choices: {} as never } }),
    required('new kind', { type: 'signature' }),
    required('choice', { type: 'select', metadata: { choices: [{ value: 1 }] } }),
    required('day', { type: 'date' }),
  ];
  expect(getMissing({}, USER, fields)).toEqual({ customUserFields: ['choice', 'day'] });
});

test('knows of nothing missing before the settings have loaded', () => {
  // Here {} means that nothing can be told yet, although the user is already known.
  expect(getMissingAuthData(createAppStore({ user: USER }).getState())).toEqual({});
});

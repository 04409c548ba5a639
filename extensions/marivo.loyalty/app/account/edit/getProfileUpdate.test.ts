/*
 * Checks on plain data, without rendering, how the form's values become an update and how open
 * required fields are found. The tests of the update start from unchanged, which matches the
 * stored user, and hand only their differences to getUpdate, so a result can be traced to the
 * change that caused it.
 */
import type { CustomUserField, UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { findMissingCustomField, getInitialCustomFieldValues } from './customFields';
import { getProfileUpdate } from './getProfileUpdate';
import { findMissingAttribute } from './profileChecks';
import type { ProfileValues } from './types';

const address = { street: 'Mühlgasse', city: 'Graz', city_code: '8020', country: 'AT' };
const choices = [
  { value: 'placeholder', title: 'Choose' },
  { value: 'rye', title: 'Rye bread' },
];
const fields = [
  { key: 'bread', name: 'Bread', type: 'select', required: true, metadata: { choices } },
  { key: 'shop', name: 'Shop', type: 'location' },
] as CustomUserField[];
const user = {
  id: '1',
  email: 'anna@tesmar.example',
  first_name: 'Anna',
  address,
  custom_fields: [{ key: 'bread', value: 'rye' }],
} as UserRecord;
/**
 * Bread starts as the whole choice object for "rye", because a select is looked up among its
 * choices; the shop has no stored value and starts as ''.
 */
const initialCustomFields = getInitialCustomFieldValues(fields, user);
/**
 * The form keeps the country as an object or null and the other parts of the address as plain
 * texts, so the stored code is split off.
 */
const { country: _, ...street } = address;
/** As the form holds them when the app has no name for the country. */
const unchanged: ProfileValues = {
  email: user.email,
  first_name: 'Anna',
  ...street,
  country: null,
  customUserFields: initialCustomFields,
};

/**
 * The email counts as locked unless a test passes true.
 */
const getUpdate = (changes: Partial<ProfileValues>, canChangeEmail = false) =>
  getProfileUpdate({
    values: { ...unchanged, ...changes },
    keys: ['email', 'first_name', 'address'],
    user,
    initialCustomFields,
    canChangeEmail,
  });

test('nothing is sent when nothing has changed', () => {
  expect(getUpdate({})).toBeUndefined();
});

test('a new street goes with the rest of the address, the stored country too', () => {
  // The form's country is null here, yet the stored "AT" must remain in the address, or a new
  // street would cost the member the country.
  expect(getUpdate({ street: 'Ringweg' })?.address).toEqual({ ...address, street: 'Ringweg' });
});

test('an address that the member may not change stays out of the update', () => {
  const changes = { first_name: 'Anne', email: 'anne@tesmar.example' };
  expect(getUpdate(changes)).not.toHaveProperty('email');
  expect(getUpdate(changes, true)).toMatchObject(changes);
});

test('of a choice its value is sent, of a shop its id', () => {
  // The first choice is the placeholder, so bread must go out as '' and not as the word itself.
  // The shop's id and value are both "7".
  const shop = { id: '7', name: 'Hauptplatz', value: '7' };
  const update = getUpdate({ customUserFields: { bread: choices[0], shop } });
  expect(update?.custom_fields).toEqual([
    { key: 'bread', value: '' },
    { key: 'shop', value: '7' },
  ]);
});

test('a required choice must be more than the placeholder', () => {
  // The empty shop is passed over because it isn't required; bread is, and the placeholder doesn't
  // count as an answer.
  expect(findMissingCustomField(fields, { bread: choices[0], shop: '' })?.key).toBe('bread');
  expect(findMissingCustomField(fields, { bread: choices[1], shop: '' })).toBeUndefined();
});

test('the first required attribute without a value is asked for', () => {
  const attributes = { city: { required: true }, state: { required: true } };
  const authSettings = { attributes };
  // A single blank counts as empty, so the city is asked for ahead of the state. With "Graz"
  // filled in, the state is the next gap, and without settings for the attributes nothing is
  // required.
  const values = { ...unchanged, city: ' ' };
  expect(findMissingAttribute({ values, authSettings, user })).toBe('cityMissingText');
  expect(findMissingAttribute({ values: unchanged, authSettings, user })).toBe('stateMissingText');
  expect(findMissingAttribute({ values, authSettings: {}, user })).toBeUndefined();
});

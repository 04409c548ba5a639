import type { CustomUserField } from '../state/types';
import { createSignupPlan } from './signupPlan';
import type { RegisterProps } from './types';

const BREAD: CustomUserField = { key: 'bread', name: 'Bread', type: 'select' };
const PETS: CustomUserField = { key: 'pets', name: 'Pets', type: 'number', required: true };

const plan = (props: object, missing = {}) =>
  createSignupPlan(
    { signupMode: true, customUserFields: [BREAD, PETS], ...props } as RegisterProps,
    missing,
  );

/** The keys of each step, by group. */
const getKeys = (...given: Parameters<typeof plan>) =>
  plan(...given).signupSteps.map(({ groups }) =>
    groups.map(({ attributes }) => attributes.map(({ key }) => key).join(' ')),
  );
const settings = (attributes: object, rest = {}) => ({
  authExtensionSettings: { attributes, ...rest },
});
const steps = (...groups: string[][]) => [
  { groups: groups.map((keys) => ({ attributes: keys.map((key) => ({ key })) })) },
];

const ACCOUNT = 'email emailRepeat name password';
const ASKED = { ask_after_login: true };

test.each<[string, object, string[][]]>([
  ['needs an address, a name and a password', {}, [[ACCOUNT]]],
  [
    'asks for optional data in a second step',
    settings({ birthday: ASKED }),
    [[ACCOUNT], ['birthday']],
  ],
  [
    'takes the app settings where the group is silent',
    { appSettings: { registration_require_city: true } },
    [[`${ACCOUNT} city`]],
  ],
  [
    'prefers the group to the app settings',
    {
      ...settings({ city: { required: false } }),
      appSettings: { registration_require_city: true },
    },
    [[ACCOUNT]],
  ],
  [
    'asks for what a condition on the empty form needs',
    settings({ phone: { required_conditions: [{ key: 'user.lastName', allowed_values: [''] }] } }),
    [[`${ACCOUNT} phone`]],
  ],
  [
    'keeps of configured steps what an account needs',
    settings({}, { signup_steps: steps(['name', 'email'], ['gender']) }),
    [['email']],
  ],
])('a sign-up %s', (_what, props, expected) => {
  expect(getKeys(props)).toEqual(expected);
});

test.each<[string, object, object, string[][]]>([
  ['only the terms', { needsTos: true }, {}, [['terms_and_privacy']]],
  [
    'what the login insists on, although no condition holds',
    settings({ phone: { required: true, required_conditions: [] } }),
    { userAttributes: ['phone'] },
    [['phone']],
  ],
  [
    'an address that may be left out only once',
    settings({ email: { required: false, ...ASKED } }),
    { userAttributes: ['email'] },
    [['email']],
  ],
  [
    'what must be answered, then the rest',
    settings({ gender: ASKED, city: { required: true } }),
    { userAttributes: ['gender', 'city'], customUserFields: ['bread', 'pets'] },
    [['city pets'], ['gender']],
  ],
  [
    'custom fields that no configured step places, at the end',
    settings({}, { signup_steps: steps(['city', 'city_code', 'phone']) }),
    { userAttributes: ['city'], customUserFields: ['bread'] },
    [['city city_code'], ['bread']],
  ],
  [
    'what must be answered and no configured step places, at the end too',
    settings({ phone: { required: true } }, { signup_steps: steps(['city'], ['firstName']) }),
    { userAttributes: ['name', 'phone', 'city', 'email'] },
    [['city', 'firstName'], ['lastName phone email emailRepeat']],
  ],
])('a member is asked for %s', (_what, props, missing, expected) => {
  expect(getKeys({ ...props, signupMode: false }, missing)).toEqual(expected);
});

test('a member without address and phone must give an address where the club insists', () => {
  const props = {
    signupMode: false,
    ...settings({ email: { required: false } }, { user_verification_field_required: true }),
  };
  expect(getKeys({ ...props, user: { phone_number: ' ' } }, { userAttributes: ['email'] })).toEqual(
    [['email emailRepeat']],
  );
  expect(getKeys({ ...props, user: { phone_number: '1' } }, { userAttributes: ['email'] })).toEqual(
    [],
  );
});

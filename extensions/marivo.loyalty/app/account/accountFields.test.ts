/*
 * Checks how settings and user data become the account's pairs of label and value. The table runs
 * one setting at a time through getConfiguredFields, and the last test covers the default fields.
 */
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { en } from '../translations/en';
import { type AccountFieldSetting, getConfiguredFields, getDefaultFields } from './accountFields';

// Labels such as "Birthday" come from the translations, so these must be stored first.
beforeAll(() => I18n.store({ en }));

const data = {
  user: {
    id: '1',
    first_name: 'Anna',
    last_name: 'Berger',
    birthday: '14.03.1988',
    address: { city: 'Graz' },
  } as UserRecord,
  customUserFieldsToShow: [
    { key: 'bread', name: 'Favourite bread', value: 'Rye bread', identifier: 'rye' },
  ],
  country: { cca2: 'AT', name: 'Austria' },
};
/**
 * Requirements are matched against the identifier "rye", not the shown value "Rye bread", as two
 * of the cases prove.
 */
const rye = (allowed_values: unknown) => [{ key: 'custom_user_field.bread', allowed_values }];

// One placeholder without data, like user.gender, drops the whole field.
test.each<[AccountFieldSetting, [label: string, value: string] | undefined]>([
  [{ format: '{user.first_name} {user.last_name}', label: 'Name' }, ['Name', 'Anna Berger']],
  [{ format: '{user.first_name} {user.gender}' }, undefined],
  [{ format: '{custom_user_field.bread}' }, ['Favourite bread', 'Rye bread']],
  [{ format: 'in {country.name}' }, ['Country', 'in Austria']],
  [{ format: '{user.address.city}, {country.cca2}' }, ['', 'Graz, AT']],
  [{ format: 'no field' }, undefined],
  [{ format: '{user.birthday}', requirements: rye(['rye']) }, ['Birthday', '14.03.1988']],
  [{ format: '{user.birthday}', requirements: rye(['Rye bread']) }, undefined],
  [{ format: '{user.birthday}', requirements: rye([]) }, undefined],
  [{ format: '{user.birthday}', requirements: {} }, ['Birthday', '14.03.1988']],
])('%j shows %j', (setting, shown) => {
  const [field] = getConfiguredFields([setting], data);
  expect(field && [field.label, field.value]).toEqual(shown);
});

test('an address with only a city begins with the city', () => {
  // With the name hidden, birthday, address and country remain, and the missing street leaves no
  // separator before "Graz".
  const fields = getDefaultFields(data, { attributes: { name: { show_in_app: false } } });
  expect(fields.map(({ value }) => value)).toEqual(['14.03.1988', 'Graz', 'Austria']);
});

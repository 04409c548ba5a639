/*
 * Checks which custom fields the account page shows, with what text, and which raw value is kept
 * behind it. The table covers one field at a time; the last test separates a missing answer from
 * an open one.
 */
import type { CustomUserField, UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { en } from '../translations/en';
import { getCustomUserFieldsToShow } from './getCustomUserFieldsToShow';

beforeAll(() => I18n.store({ en }));

/**
 * The default stands second, so a lookup that simply took the first choice would fail.
 */
const choices = [
  { value: 'rye', title: 'Rye bread' },
  { value: 'spelt', title: 'Spelt bread', default: true },
];

// Each row holds a definition, the stored value, and the expected text with its identifier; an
// empty list means that the field isn't shown. False is a real answer and appears as "Disagreed",
// while an empty text hides the field instead of bringing back the default.
test.each<[Partial<CustomUserField>, unknown, unknown[]]>([
  [{ type: 'date' }, '2024-03-05', ['05.03.2024', '2024-03-05']],
  [{ type: 'date' }, 'soon', []],
  [{ type: 'location' }, { name: 'Lendmarkt', id: '2' }, ['Lendmarkt', expect.anything()]],
  [{ type: 'location' }, {}, []],
  [{ type: 'select', metadata: { choices } }, 'rye', ['Rye bread', 'rye']],
  [{ type: 'select', metadata: { choices } }, 'wheat', ['wheat', 'wheat']],
  [{ type: 'select', metadata: { choices } }, undefined, ['Spelt bread', 'spelt']],
  [{ type: 'bool' }, false, ['Disagreed', false]],
  [{ type: 'text', metadata: { default: 'none' } }, undefined, ['none', 'none']],
  [{ type: 'text', metadata: { default: 'none' } }, '', []],
  [{ type: 'text', show_in_app: false }, 'hidden', []],
])('the field %j with %j shows %j', (definition, value, [shown, identifier]) => {
  const field = { key: 'k', name: 'Name', show_in_app: true, ...definition } as CustomUserField;
  // Undefined means no entry at all, the case in which a default applies.
  const custom_fields = value === undefined ? [] : [{ key: 'k', value }];
  const fields = getCustomUserFieldsToShow([field], { id: '1', custom_fields } as UserRecord);
  expect(fields).toEqual(shown ? [{ key: 'k', name: 'Name', value: shown, identifier }] : []);
});

test('an answer that the member has left open shows no default', () => {
  const field = { key: 'k', name: 'Newsletter', show_in_app: true, type: 'bool' };
  const definitions = [{ ...field, metadata: { default: true } }] as CustomUserField[];
  const getFields = (custom_fields: UserRecord['custom_fields']) =>
    getCustomUserFieldsToShow(definitions, { id: '1', custom_fields });
  expect(getFields([])).toMatchObject([{ value: 'Agreed' }]);
  // The entry exists without a value, so it counts as open and the default of true must not show
  // as "Agreed".
  expect(getFields([{ key: 'k' }])).toEqual([]);
});

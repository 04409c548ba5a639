/*
 * Checks how entries travel between storage, form and list, and when a requirement keeps a member
 * out. The form tests run getEntryValues first and feed its result, partly changed, into
 * getEntryData, so they cover the round trip. They share the field, option and entry samples
 * below.
 */
import type { CmsModelField, CmsModelInstance } from '../state/types';
import { getEntryData, getEntryValues } from './entryForm';
import { formatDate, getFieldText } from './fieldTexts';
import { findFailedRequirement } from './findFailedRequirement';
import { readModel } from './readModel';

const field = (key: string, draft: Partial<CmsModelField> = {}): CmsModelField => ({
  key,
  name: key,
  type: 'text',
  ...draft,
});
const options = [
  { name: 'Bread', value: 'bread' },
  { name: 'Cake', value: 'cake' },
];
/**
 * Tests pick fields by position, such as fields[1] for the choice and fields[2] for the date, so
 * new ones belong at the end.
 */
const fields = [
  field('title', { required: true }),
  field('kind', { type: 'select', options }),
  field('baked', { type: 'date' }),
  field('photo', { type: 'image' }),
  field('note'),
  field('shared', { type: 'datetime', hide_on_create: true }),
];
const entry: CmsModelInstance = {
  id: '1',
  data: { title: 'Rye', kind: 'cake', baked: '2026-03-28', note: 'Dark', shared: '2026-03-29' },
  images: [{ key: 'photo', image: 'https://a.example/rye.jpg' }],
};

test('a new entry sends what was entered', () => {
  const values = getEntryValues(fields);
  // The required title is still empty, so nothing at all is given, not even the preselected kind.
  expect(getEntryData(fields, values)).toBeUndefined();
  // No option matches the missing kind, so the first one, 'bread', is taken. Photo, note and
  // shared are empty now and were empty before, so their keys are left out.
  expect(getEntryData(fields, { ...values, title: 'Rye', baked: '28.03.2026' })).toEqual({
    title: 'Rye',
    kind: 'bread',
    baked: '2026-03-28',
  });
});

test('an untouched entry is sent as it was stored, and an emptied field as an empty text', () => {
  const values = getEntryValues(fields, entry);
  expect(values).toMatchObject({ baked: '28.03.2026', kind: options[1] });
  const photo = 'https://a.example/rye.jpg';
  // The picture is stored under images, not in data, yet its address is sent under the field's
  // key.
  expect(getEntryData(fields, values, entry)).toEqual({ ...entry.data, photo });
  // The note was 'Dark' and the photo had an address, so both keys go out as empty texts; fields
  // that had been empty from the start would be omitted.
  expect(getEntryData(fields, { ...values, note: '', photo: [] }, entry)).toEqual({
    ...entry.data,
    note: '',
    photo: '',
  });
});

test('numbers count as entered', () => {
  const sizes = [1, 2].map((value) => ({ name: `Size ${value}`, value }));
  const numbers = [
    field('size', { type: 'select', options: sizes, required: true }),
    field('minutes', { type: 'number', required: true }),
  ];
  // The 0 matters: if it were taken for empty, the required field would make the whole result
  // undefined.
  const stored: CmsModelInstance = { id: '1', data: { size: 2, minutes: 0 } };
  expect(getEntryData(numbers, getEntryValues(numbers, stored), stored)).toEqual(stored.data);
});

test('an option without a value leaves the field open, and can be chosen again', () => {
  const sent = field('kind', { type: 'select', options: [...options, { name: 'None' }] });
  const [kind] = readModel({ definition: { fields: [sent] } }).definition.fields;
  const stored = { id: '1', data: { kind: 'cake' } };
  // The missing value and the missing choice both count as an empty text, so 'None' matches before
  // the fallback to the first option, 'Bread', applies.
  expect(getEntryValues([kind]).kind).toEqual({ name: 'None' });
  expect(getEntryData([kind], getEntryValues([kind]))).toEqual({});
  expect(getEntryData([{ ...kind, required: true }], getEntryValues([kind]))).toBeUndefined();
  // The entry held 'cake' before, so choosing 'None' has to send an empty text rather than no key.
  expect(getEntryData([kind], { kind: { name: 'None' } }, stored)).toEqual({ kind: '' });
  expect(getEntryValues([kind], { id: '1', data: { kind: '' } }).kind).toEqual({ name: 'None' });
});

test('a date with a time shows its day, and is stored anew only when it was changed', () => {
  // Noon UTC falls on 1 May in time zones from UTC-12 to just below UTC+12, so the day shown
  // hardly depends on where the test runs.
  const stored = { id: '1', data: { baked: '2024-05-01T12:00:00Z' } };
  const values = getEntryValues([fields[2]], stored);
  expect(values).toEqual({ baked: '01.05.2024' });
  expect(getEntryData([fields[2]], values, stored)).toEqual(stored.data);
  // A changed day replaces the stored text entirely, and the time of 12:00 is gone.
  expect(getEntryData([fields[2]], { baked: '02.05.2024' }, stored)).toEqual({
    baked: '2024-05-02',
  });
});

// The times carry no offset and are read as local, so the results hold in any time zone. Text in
// another form and values that aren't text come back untouched.
test.each([
  ['2023-03-28', 'date', '28.03.2023'],
  ['2023-03-28T14:05:09', 'datetime', '28.03.2023 14:05:09'],
  ['28.03.2023', 'date', '28.03.2023'],
  [5, 'date', 5],
])('%j as a %s reads %j', (value, type, text) => {
  expect(formatDate(value, type)).toBe(text);
});

test('a choice is shown by its name, and a missing one as nothing', () => {
  expect(getFieldText(fields[1], entry)).toBe('Cake');
  const unknown = { ...entry, data: { kind: 'pie' } };
  // The placeholder is taken from an entry without data, so the test doesn't depend on its
  // wording.
  const none = getFieldText(fields[0], { id: '1', data: {} });
  expect(getFieldText(fields[1], unknown)).toBe(none);
  expect(getFieldText(fields[0], { id: '1', data: { title: '' } })).toBe(none);
});

test.each([
  ['data.level', 3, undefined],
  ['data.level', 'Guest', 'data.level'],
  ['data.other', 3, 'data.other'],
  ['', 'Guest', undefined],
])('an entry that asks for %j, holding %j, fails at %j', (key, level, failed) => {
  const requirement = { source: 'user_status', key };
  // The name is what counts, not the id: level 3 is turned into '3' and matches, while 'Guest' and
  // the absent data.other don't. A requirement with an empty key is skipped.
  const member = [{ id: 7, name: '3' }];
  const found = findFailedRequirement({ id: '1', data: { level } }, [requirement], member);
  expect(found?.key).toBe(failed);
});

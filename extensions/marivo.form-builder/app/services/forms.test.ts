/*
 * Checks the services behind a form with plain data: start values, required fields, the two ways
 * to build a request body, and the text of a stored answer. The tables give drafts of fields,
 * which the helpers below complete and wrap into a definition with a single section.
 */
import { Alert } from '~/platform/kit';
import type { FormField } from '../state/types';
import { getSubmissionBody, prepareDataForSubmission } from './formBody';
import { getInitialFormData } from './formValues';
import { getAnswerText } from './getAnswerText';
import { validateFormData } from './validateFormData';

/**
 * A draft that names no key gets 'a', which is why the tables pass data under `a` and the first
 * test reads `.a`.
 */
const field = (draft: Partial<FormField>): FormField => ({
  key: 'a',
  name: 'A',
  type: 'text',
  ...draft,
});
const form = (...fields: Partial<FormField>[]) => ({ sections: [{ fields: fields.map(field) }] });

const sizes = [
  { key: 's', name: 'Small' },
  { key: 'l', name: 'Large' },
];
/**
 * The city is 'l', the key of the second size, so that a nested path can preset a drop-down. The 0
 * in `visits` shows that a falsy value of the record doesn't become a start value.
 */
const user = { id: '1', first_name: 'Anna', address: { city: 'l' }, visits: 0 };

// A drop-down whose path leads to no option key falls back to its first option: 'address.street'
// finds nothing, so sizes[0] is chosen.
test.each([
  [{ type: 'select', options: sizes }, sizes[0]],
  [{ type: 'select', options: sizes, value_type: 'user', value_key: 'address.city' }, sizes[1]],
  [{ type: 'select', options: sizes, value_type: 'user', value_key: 'address.street' }, sizes[0]],
  [{ type: 'select' }, undefined],
  [{ value_type: 'user', value_key: 'first_name' }, 'Anna'],
  [{ value_type: 'user', value_key: 'visits' }, undefined],
  [{ value_key: 'first_name' }, undefined],
  [{ value_type: 'user', value_key: 'address' }, undefined],
  [{ type: 'image', value_type: 'user', value_key: 'first_name' }, undefined],
])('%j starts with %j', (draft, value) => {
  expect(getInitialFormData(form(draft), user as never).a).toEqual(value);
});

// The last row fails although nothing is required, because a field with an empty key can't pass.
test.each([
  [{ required: true }, {}, false],
  [{ required: true }, { a: '0' }, true],
  [{ required: true }, { a: 5 }, true],
  [{ required: true }, { a: '' }, false],
  [{ required: true, type: 'checkbox' }, { a: false }, false],
  [{ required: true, type: 'checkbox' }, { a: true }, true],
  [{ required: true, type: 'image' }, { a: [] }, false],
  [{ required: true, type: 'select' }, { a: sizes[0] }, true],
  [{}, { b: '' }, true],
  [{ key: '' }, { b: 'x' }, false],
])('a field %j with the data %j passes: %p', (draft, data, isValid) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  expect(validateFormData(data, form(draft))).toBe(isValid);
  // Data without entries is refused before the fields are looked at, so no alert is expected
  // there.
  expect(alert).toHaveBeenCalledTimes(isValid || Object.keys(data).length === 0 ? 0 : 1);
  alert.mockRestore();
});

const definition = form(
  { key: 'comment' },
  { key: 'size', type: 'select', options: sizes },
  { key: 'photos', type: 'image' },
  { key: 'consent', type: 'checkbox' },
);
const data = { comment: 'Fine', size: sizes[1], photos: ['data:1', 'data:2'] };

test('a form becomes numbered parts for lists and one part for each field', () => {
  // In this body a list comes twice, as numbered parts and once more joined by String(). `consent`
  // has no value in the data and gets no part.
  expect([...prepareDataForSubmission(data, definition, 'form__').entries()]).toEqual([
    ['form__comment', 'Fine'],
    ['form__size', 'l'],
    ['form__photos_0', 'data:1'],
    ['form__photos_1', 'data:2'],
    ['form__photos', 'data:1,data:2'],
  ]);
  expect([...prepareDataForSubmission(undefined, definition).keys()]).toEqual([]);
});

test('the form screen sends lists only in numbered parts, and no choice as an empty text', () => {
  // The two changed values differ in their path: a drop-down without a choice is still sent, as an
  // empty text, and false is sent because only undefined and null are passed over.
  const body = getSubmissionBody({ ...data, size: undefined, consent: false }, definition);
  expect([...body.entries()]).toEqual([
    ['comment', 'Fine'],
    ['size', ''],
    ['photos_0', 'data:1'],
    ['photos_1', 'data:2'],
    ['consent', 'false'],
  ]);
});

// A stored key that no option has any more is shown as it is, as with 'gone'.
test.each([
  [{ type: 'select', options: sizes }, 'l', 'Large'],
  [{ type: 'select', options: sizes }, 'gone', 'gone'],
  [{ type: 'checkbox' }, 'true', '✓'],
  [{ type: 'date' }, null, ''],
])('%j answered with %j reads %j', (draft, answer, text) => {
  expect(getAnswerText(field(draft), answer)).toBe(text);
});

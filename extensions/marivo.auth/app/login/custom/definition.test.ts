/*
 * Checks the start values of a login screen's inputs and the error code taken from a refused
 * login.
 */
import { getInitialInputs, getRefusalCode } from './definition';

// The carried customer_id is emptied because the screen asks for it, while card stays. 'lost' has
// no state key, and 'Hallo' is a text's content, not a field name, so neither becomes an input.
test('a field that the screen asks for starts empty, another one is carried on', () => {
  const input = (stateKey: string | undefined, value: string, type = 'input') => ({
    type,
    'state-key': stateKey,
    value,
  });
  const components = [
    input('login', 'customer_id'),
    input('login', 'birthday', 'date-picker'),
    input('notes', 'text'),
    input(undefined, 'lost'),
    input('login', 'Hallo', 'text'),
  ];
  expect(getInitialInputs({ components }, { customer_id: '900501', card: '7' })).toEqual({
    login: { customer_id: '', card: '7', birthday: '' },
    notes: { text: '' },
  });
});

// The outer code wins over the one in data; a detail text counts just for a 404.
test.each([
  [{ code: 'A', data: { code: 'B' } }, 'A'],
  [{ data: { code: 'B' } }, 'B'],
  [{ data: { detail: 'Request failed with status code 404.' } }, 'USER_DOES_NOT_EXIST'],
  [{ data: { detail: 'Request failed with status code 500.' } }, undefined],
  [undefined, undefined],
])('%j is refused as %s', (response, code) => {
  expect(getRefusalCode({ payload: { response } })).toBe(code);
});

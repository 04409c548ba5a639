/*
 * Checks which refusal findPasswordError gives, read from the English texts. The table covers the
 * length and the pattern from the settings, the last test the order of the checks.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { en } from '../../translations/en';
import { findPasswordError } from './passwordRules';

// The messages come from I18n, so its texts must be stored first.
beforeAll(() => I18n.store({ en }));

const TOO_SHORT = /at least 8 characters/;
/**
 * Nine characters pass the built-in minimum of 8 but fail this, which shows that the pattern
 * replaces it.
 */
const tenCharacters = { regex: '^.{10,}$' };
const alert = { title: 'Hint', message: 'Ten, please' };

test.each([
  ['12345678', {}, undefined],
  ['1234567', {}, TOO_SHORT],
  ['123456789', { password_validator: tenCharacters }, TOO_SHORT],
  ['123456789', { password_validator: { ...tenCharacters, alert } }, /^Ten, please$/],
  ['123456789', { password_validator: {} }, TOO_SHORT],
  ['1', { password_validator: { alert } }, undefined],
])('of "%s" with the settings %j it says %p', (password, settings, message) => {
  const error = findPasswordError({ newPassword: password, newPasswordRepeat: password }, settings);
  expect(error?.message).toEqual(message ? expect.stringMatching(message) : undefined);
});

test('asks for every field first, and for the same password twice last', () => {
  // Breaks several rules at once, so the message shows which check comes first.
  const passwords = { newPassword: 'short', newPasswordRepeat: 'Short' };
  expect(findPasswordError({ ...passwords, oldPassword: '' })?.message).toMatch(/all/);
  expect(findPasswordError(passwords)?.message).toMatch(TOO_SHORT);
  // Eleven characters pass the length, which leaves only the repeat to fail.
  const long = { newPassword: 'long enough', newPasswordRepeat: 'Long enough' };
  expect(findPasswordError(long)?.message).toMatch(/match/);
});

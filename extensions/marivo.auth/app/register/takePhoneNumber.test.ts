import { takePhoneNumber } from './takePhoneNumber';

afterEach(() => globalThis.device?.set({ os: 'android' }));

test.each([
  ['the own number from the contacts', 'ios', '+43 (0)664 123-45 67', '', '+436641234567'],
  ['one without a country code, whose zero counts', 'ios', '(0)664 / 1234567', '', '06641234567'],
  ['one copied in the contacts', 'ios', '\u202d+43 664\u00a01234567\u202c', '', '+436641234567'],
  ['a blank that the member types', 'ios', '+43 ', '+43', '+43 '],
  ['any text on Android', 'android', '+43 664 1234567', '', '+43 664 1234567'],
] as const)('%s', (_title, os, text, before, taken) => {
  globalThis.device?.set({ os });
  expect(takePhoneNumber(text, before)).toBe(taken);
});

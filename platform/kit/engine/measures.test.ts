/*
 * Checks how readMeasure reads lengths written as text, with the result for Android and for
 * iPhones in each row.
 */
import { readMeasure } from './measures';

test.each([
  ['fontSize', '20', 20, 20],
  ['letterSpacing', '-.5px', -0.5, -0.5],
  ['borderTopWidth', ' 1px ', 1, 1],
  ['lineHeight', '24', 24, 24],
  ['lineHeight', '1.5', undefined, undefined],
  ['fontSize', '1.2em', undefined, '1.2em'],
  ['borderRadius', '50%', 999, '50%'],
  ['borderTopLeftRadius', '10%', undefined, '10%'],
  ['maxWidth', '50%', '50%', '50%'],
  ['color', '333333', '333333', '333333'],
  ['fontWeight', '500', '500', '500'],
])('%s "%s" is %s on Android and %s on iPhones', (name, text, onAndroid, onPhones) => {
  const read = (os: 'android' | 'ios') => {
    // The system is set first because readMeasure asks os() while it runs.
    globalThis.device?.set({ os });
    return readMeasure(name, text);
  };
  expect([read('android'), read('ios')]).toEqual([onAndroid, onPhones]);
});

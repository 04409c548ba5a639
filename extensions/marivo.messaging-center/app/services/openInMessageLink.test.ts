/*
 * Checks which address a tapped number is dialled with: numbers from abroad get a plus in place of
 * a leading 00 or of nothing, and a single leading 0 stays.
 */
import { openURL } from '~/platform/device/links';
import { openInMessageLink } from './openInMessageLink';

// It must return a promise, because the tested code calls catch on the result.
jest.mock('~/platform/device/links', () => ({ openURL: jest.fn(async () => undefined) }));

test.each([
  ['+43316000012', 'tel:+43316000012'],
  ['43316000012', 'tel:+43316000012'],
  ['0043316000012', 'tel:+43316000012'],
  ['06641234567', 'tel:06641234567'],
])('the number %s is dialled as %s', (number, expected) => {
  openInMessageLink(`tel:${number}`, { type: 'phone', text: number }, jest.fn());
  expect(openURL).toHaveBeenLastCalledWith(expected);
});

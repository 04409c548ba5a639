/*
 * Checks splitCountdown below an hour, at a full day and one second before it.
 */
import { splitCountdown } from './useVoucherCountdown';

test.each([
  [90, { days: 0, hours: 0, clock: '01:30' }],
  [86400, { days: 1, hours: 0, clock: '00:00' }],
  [86399, { days: 0, hours: 23, clock: '59:59' }],
])('%p seconds of a voucher read %j', (seconds, parts) => {
  expect(splitCountdown(seconds)).toEqual(parts);
});

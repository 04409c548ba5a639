/*
 * Checks the limits at their edges: 100 of 150 points leaves exactly 50 and passes, 101 leaves 49.
 */
import { findSendPointsError } from './sendPointsErrors';

const limits = { minPointsToSend: 10, minPointsLeft: 50 };

test.each([
  [100, 150, undefined],
  [101, 150, 'NOT_ENOUGH_REMAINING_POINTS'],
  [9, 150, 'BELOW_MINIMUM_REQUIRED'],
  [10, 60, undefined],
])('sending %i of %i points: %s', (amount, balance, error) => {
  expect(findSendPointsError(amount, balance, limits)).toBe(error);
});

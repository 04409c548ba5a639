/*
 * Checks which alerts reach the system, with its alert function replaced by a mock. The tests
 * share the module's memory of the latest text and of an open last word, and the fake clock
 * started in the first, so their order matters.
 */
import { Alert as SystemAlert } from 'react-native';
import type { AlertApi } from './alertTypes';

// The phones' half: without the ending the tests find the browser's.
const { Alert } = jest.requireActual<{ Alert: AlertApi }>('./Alert.tsx');

test('two quick presses ask one question', () => {
  jest.useFakeTimers();
  const show = jest.spyOn(SystemAlert, 'alert').mockImplementation(() => {});
  Alert.alert('Redeem?', 'Costs 100 points');
  Alert.alert('Redeem?', 'Costs 100 points');
  expect(show).toHaveBeenCalledTimes(1);
  Alert.alert('Error', 'Not redeemed');
  jest.advanceTimersByTime(500);
  // Exactly 500 ms later the same text no longer counts as a repeat.
  Alert.alert('Error', 'Not redeemed');
  expect(show).toHaveBeenCalledTimes(3);
  // Repeated at once, but an outcome is shown all the same.
  Alert.alert('Error', 'Not redeemed', [], { isOutcome: true });
  expect(show).toHaveBeenCalledTimes(4);
  show.mock.lastCall![2]![0].onPress!();
});

test('while the last word stands, nothing else is said, and what it has closed stays so', () => {
  const show = jest.spyOn(SystemAlert, 'alert').mockReset();
  Alert.alert('News');
  Alert.alert('Logged out', '', [{ text: 'OK' }], { isLast: true });
  show.mock.calls[0][3]!.onDismiss!(); // Android has only one
  // Dropped while the last word is open, and not remembered as the latest text, so the same alert
  // can follow below.
  Alert.alert('Error', 'Not saved');
  jest.advanceTimersByTime(500);
  // This press ends the last word; without it the module would stay silent in the next test, too.
  show.mock.lastCall![2]![0].onPress!();
  expect(show).toHaveBeenCalledTimes(2);
  Alert.alert('Error', 'Not saved');
  expect(show).toHaveBeenCalledTimes(3);
});

test('what has been paid for is told after the last word, too', () => {
  const show = jest.spyOn(SystemAlert, 'alert').mockReset();
  jest.advanceTimersByTime(500);
  Alert.alert('Redeemed', '', [], { isOutcome: true });
  Alert.alert('Logged out', '', [{ text: 'OK' }], { isLast: true });
  show.mock.calls[0][3]!.onDismiss!();
  jest.advanceTimersByTime(500);
  show.mock.lastCall![2]![0].onPress!();
  // The outcome was dismissed when the last word came, and is shown again once that has been
  // answered.
  expect(show.mock.lastCall![0]).toBe('Redeemed');
});

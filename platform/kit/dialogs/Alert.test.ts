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
  Alert.alert('Error', 'Not redeemed');
  expect(show).toHaveBeenCalledTimes(3);
});

test('while the last word stands, nothing else is said', () => {
  const show = jest.spyOn(SystemAlert, 'alert').mockReset();
  Alert.alert('Logged out', '', [{ text: 'OK' }], { isLast: true });
  Alert.alert('Error', 'Not saved');
  expect(show).toHaveBeenCalledTimes(1);
  show.mock.lastCall![2]![0].onPress!();
  Alert.alert('Error', 'Not saved');
  expect(show).toHaveBeenCalledTimes(2);
});

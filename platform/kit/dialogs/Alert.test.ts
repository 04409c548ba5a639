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

test('after the last alert of a run no other one shows', () => {
  const show = jest.spyOn(SystemAlert, 'alert').mockReset();
  Alert.alert('Session expired', 'Log in again', [], { isLast: true });
  Alert.alert('Error', 'The reward is not valid');
  expect(show.mock.calls.map(([title]) => title)).toEqual(['Session expired']);
});

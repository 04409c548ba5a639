/*
 * Plays failures and returns to the app on a fake clock and follows the count of tries. The waits
 * after a failure stay far below 30 seconds, so the hook's own timer has no part in the result.
 */
import { act, renderHook } from '@testing-library/react-native';
import { device } from '~/platform/device/simulated-device';
import { useTries } from './useTries';

afterEach(() => jest.useRealTimers());

test('a picture that keeps failing is asked for at each return, but ever more rarely', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useTries('https://a.example/dead.jpg'));
  const comeBackAfter = (time: number) =>
    act(() => {
      jest.advanceTimersByTime(time);
      device.appState('background');
      device.appState('active');
    });

  comeBackAfter(5000);
  expect(result.current.attempt).toBe(0);
  act(() => result.current.fail());
  comeBackAfter(1000);
  expect(result.current.attempt).toBe(1);

  // No failure is noted since the last try, so this return changes nothing. After the next failure
  // the pause is 1000 * 2 ** 1 = 2000: one second is too early, two are enough.
  comeBackAfter(5000);
  expect(result.current.attempt).toBe(1);
  act(() => result.current.fail());
  comeBackAfter(1000);
  expect(result.current.attempt).toBe(1);
  comeBackAfter(1000);
  expect(result.current.attempt).toBe(2);
});

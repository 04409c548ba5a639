/*
 * Lets the hook's own timer bring the next try, without any return to the app.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useTries } from './useTries';

afterEach(() => jest.useRealTimers());

test('a picture that stays in view is asked for again by itself, and ever less often', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useTries('https://club.example/icon.png'));
  // Two steps, because an effect sets the timer once the first act ends; only then can the clock
  // run towards it.
  const failAndWait = (seconds: number) => {
    act(() => result.current.fail());
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return result.current.attempt;
  };
  expect(failAndWait(29)).toBe(0);
  expect(failAndWait(31)).toBe(1);
  // Up to here the pause is at most 16 seconds, so the minimum of 30 decides. At attempt 5 it is
  // 32 seconds, and waiting 31 no longer brings a try.
  for (const attempt of [2, 3, 4, 5]) expect(failAndWait(31)).toBe(attempt);
  expect(failAndWait(31)).toBe(5);
});

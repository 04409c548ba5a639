/*
 * Drives the burst filter with a mocked clock.
 */
import { renderHook } from '@testing-library/react-native';
import { useBurstFilter } from './useBurstFilter';

test('only the first read of a burst passes, however long the code stays in view', () => {
  const passed: number[] = [];
  const { result } = renderHook(() => useBurstFilter((time: number) => passed.push(time)));
  // The gaps are 400, 500, 900 and 1100 ms; only the last reaches 1000, so 2900 passes.
  for (const time of [0, 400, 900, 1800, 2900]) {
    jest.spyOn(Date, 'now').mockReturnValue(time);
    result.current(time);
  }
  expect(passed).toEqual([0, 2900]);
});

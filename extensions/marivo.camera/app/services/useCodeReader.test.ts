/*
 * Checks that an open alert blocks further codes and that closing it lets them through again.
 */
import { renderHook } from '@testing-library/react-native';
import { Alert } from '~/platform/kit';
import { useCodeReader } from './useCodeReader';

test('codes that are read below the alert about a wrong one do nothing', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const take = jest.fn((data: unknown) => data === 'good');
  const { result } = renderHook(() => useCodeReader(take, String));
  for (const data of ['bad', 'bad', 'good']) result.current({ data });
  expect(take.mock.calls).toEqual([['bad']]);
  expect(alert).toHaveBeenCalledTimes(1);

  // The third argument of Alert.alert holds the buttons; pressing the first one clears the flag in
  // the hook's ref.
  alert.mock.calls[0][2]?.[0].onPress?.();
  result.current({ data: 'good' });
  expect(take).toHaveBeenLastCalledWith('good');
  expect(alert).toHaveBeenCalledTimes(1);
});

/*
 * Mounts `useRecovery` under a hand-made navigation object and fake timers, so that the test
 * itself decides when the screen gains or loses focus and when time passes.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useRecovery } from './useRecovery';

const listeners: Record<string, () => void> = {};
const isFocused = jest.fn(() => true);
const navigation: any = {
  isFocused,
  addListener(event: string, listener: () => void) {
    listeners[event] = listener;
    return () => delete listeners[event];
  },
};
const retry = jest.fn();
const Failure = () => {
  useRecovery(retry);
  return null;
};
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  jest.useFakeTimers();
  retry.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a failure in view is tried again on return to its screen and now and then, but not behind another', () => {
  const { unmount } = render(
    <NavigationContext.Provider value={navigation}>
      <Failure />
    </NavigationContext.Provider>,
  );
  // A focus without a blur before it is no return, so nothing is tried.
  listeners.focus();
  expect(retry).not.toHaveBeenCalled();
  listeners.blur();
  listeners.focus();
  expect(retry).toHaveBeenCalledTimes(1);

  wait(30_000);
  expect(retry).toHaveBeenCalledTimes(2);
  // Holds for one call: the second tick finds another screen in front and the count stays at 2.
  isFocused.mockReturnValueOnce(false);
  wait(30_000);
  expect(retry).toHaveBeenCalledTimes(2);
  unmount();
  // Two more pauses pass, which proves that unmounting stopped the timer.
  wait(60_000);
  expect(retry).toHaveBeenCalledTimes(2);
});

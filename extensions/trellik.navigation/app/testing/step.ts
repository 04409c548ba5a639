import { act } from '@testing-library/react-native';

/** One step of the member, far enough from the last one for the repeat guard. Needs fake timers. */
export function step(action: () => unknown) {
  act(() => {
    jest.advanceTimersByTime(1000);
    action();
  });
  act(() => jest.runOnlyPendingTimers());
}

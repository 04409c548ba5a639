/*
 * Mounts a component that does nothing but call the hook, over a tiny store and a hand-made
 * navigation object, and counts how often it loads. The tests steer it through what setUp returns:
 * become changes the data's status, focus moves the screen to the front or away. Both end by
 * settling, so the count can be read straight after.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { createStore } from 'redux';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { copyStatus, type LoadStatus } from '~/platform/resource-store';
import { useLoadWhenDue } from './useLoadWhenDue';

const VALID: LoadStatus = { validation: 'valid', busy: false, error: false };
const states = {
  missing: { ...VALID, validation: 'none' },
  valid: VALID,
  expired: { ...VALID, expired: true },
  failed: { ...VALID, error: true, expired: true },
} as const;

function List({ load }: { load(): void }) {
  useLoadWhenDue(
    (state: any) => state.list,
    () => {
      load();
      return { type: 'loading' };
    },
  );
  return null;
}

function setUp(first: keyof typeof states) {
  // An action without a status, such as the "loading" one that List dispatches, puts the list back
  // to its first status. After setUp('valid') a load therefore leaves valid data behind, and the
  // next become is a real change.
  const store = createStore((state: any = {}, action: any) => ({
    list: copyStatus(states[(action.status ?? first) as keyof typeof states], []),
    before: state,
  }));
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    // The event's name is ignored: each listener asks isFocused itself, and the set keeps one that
    // is added for focus and blur only once.
    addListener(_event: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const load = jest.fn();
  render(
    <NavigationContext.Provider value={navigation as any}>
      <List load={load} />
    </NavigationContext.Provider>,
    { wrapper: withStore(store) },
  );
  // The hook puts its load off until interactions are over, so the fake clock has to move before
  // anything is counted.
  const settle = () => act(() => jest.advanceTimersByTime(10));
  settle();
  return {
    load,
    become(status: keyof typeof states) {
      act(() => void store.dispatch({ type: 'changed', status }));
      settle();
    },
    focus(next: boolean) {
      isFocused = next;
      act(() => {
        for (const notify of listeners) notify();
      });
      settle();
    },
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['missing', 1],
  ['valid', 0],
  ['expired', 1],
  ['failed', 1],
] as const)('%s data is loaded %i times when its screen opens', (status, times) => {
  expect(setUp(status).load).toHaveBeenCalledTimes(times);
});

test('data that becomes due waits for its screen; a failure waits for the next visit', () => {
  const { load, become, focus } = setUp('valid');
  focus(false);
  become('expired');
  expect(load).not.toHaveBeenCalled();
  focus(true);
  expect(load).toHaveBeenCalledTimes(1);
  become('failed');
  expect(load).toHaveBeenCalledTimes(1);
  focus(false);
  focus(true);
  expect(load).toHaveBeenCalledTimes(2);
  become('valid');
  become('expired');
  expect(load).toHaveBeenCalledTimes(3);
});

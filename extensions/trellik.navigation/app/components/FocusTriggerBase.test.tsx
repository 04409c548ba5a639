/*
 * Checks when FocusTriggerBase calls handleFocus: at readiness, at a later focus, and no more
 * after unmounting. A small subclass passes the calls to a mock, and a fake navigation fires the
 * focus by hand.
 */
import { render } from '@testing-library/react-native';
import { FocusTriggerBase } from './FocusTriggerBase';

const handleFocus = jest.fn();

class Trigger extends FocusTriggerBase {
  override handleFocus() {
    handleFocus();
  }
  override render() {
    return null;
  }
}

/**
 * The answer of isFocused is fixed for each case; focus() only runs the listeners.
 */
function createNavigation(isFocused: boolean) {
  const listeners = new Set<() => void>();
  return {
    isFocused: () => isFocused,
    focus() {
      for (const listener of listeners) listener();
    },
    addListener(_: 'focus', listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

// The number is the count of calls right after navigation is ready: 1 only if readiness comes
// while the screen is in front.
test.each([
  ['ready at mount', true, true, 0],
  ['readiness while in front', false, true, 1],
  ['readiness while behind others', false, false, 0],
])('%s', (_, navigationReady, isFocused, callsWhenReady) => {
  // The mock is shared, so counts would carry over between cases.
  handleFocus.mockClear();
  const navigation = createNavigation(isFocused);
  const { rerender, unmount } = render(
    <Trigger navigation={navigation} navigationReady={navigationReady} />,
  );
  rerender(<Trigger navigation={navigation} navigationReady />);
  expect(handleFocus).toHaveBeenCalledTimes(callsWhenReady);

  navigation.focus();
  expect(handleFocus).toHaveBeenCalledTimes(callsWhenReady + 1);
  unmount();
  navigation.focus();
  expect(handleFocus).toHaveBeenCalledTimes(callsWhenReady + 1);
});

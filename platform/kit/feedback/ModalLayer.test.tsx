/*
 * Checks that the layer keeps its content through the exit, takes the back button only while
 * drawn, and pads for the system's bars by platform. Fake timers drive the movements, and the
 * clock is advanced inside `act` so that the state set at their end is rendered before the next
 * check.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ModalLayer } from './ModalLayer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Layer = (props: { isVisible: boolean; onBackButtonPress?: () => void }) => (
  <ModalLayer {...props}>
    <Text>content</Text>
  </ModalLayer>
);

test('keeps its content until the exit has ended', () => {
  const { rerender } = render(<Layer isVisible={false} />);
  expect(screen.queryByText('content')).toBeNull();
  rerender(<Layer isVisible />);
  expect(screen.getByText('content')).toBeOnTheScreen();
  // 400 ms outlasts the default 300 ms, so the entrance has finished before the exit starts.
  act(() => jest.advanceTimersByTime(400));

  rerender(<Layer isVisible={false} />);
  // `isVisible` is already false here; the content stays because `isDrawn` falls only in the
  // callback of the finished exit.
  expect(screen.getByText('content')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('content')).toBeNull();
});

test('takes the back button only while it is there', () => {
  const onBackButtonPress = jest.fn();
  const { rerender } = render(<Layer isVisible onBackButtonPress={onBackButtonPress} />);
  expect(device?.back()).toBe(true);
  expect(onBackButtonPress).toHaveBeenCalledTimes(1);
  rerender(<Layer isVisible={false} onBackButtonPress={onBackButtonPress} />);
  // Without this wait the layer would still be drawn and could still take the press.
  act(() => jest.advanceTimersByTime(400));
  expect(device?.back()).toBe(false);
});

test.each([
  ['android', { paddingTop: 24, paddingBottom: 48 }],
  // Here the content's own bar keeps its distance.
  ['ios', undefined],
] as const)("on %s the layer leaves the system's bars free: %o", (os, room) => {
  // The platform is read during rendering, so it must be set before `render`.
  globalThis.device?.set({ os });
  render(
    <SafeAreaInsetsContext.Provider value={{ top: 24, bottom: 48, left: 0, right: 0 }}>
      <Layer isVisible />
    </SafeAreaInsetsContext.Provider>,
  );
  const styles = [];
  // The padding sits on a wrapper further out than the text's direct parent, so the walk collects
  // the style of each ancestor up to the root.
  for (let view = screen.getByText('content').parent; view; view = view.parent) {
    styles.push(StyleSheet.flatten(view.props.style));
  }
  // A `paddingTop` of 0 or none is passed over, so on iOS nothing may be found at all.
  const found = styles.find((style) => style?.paddingTop);
  if (room) expect(found).toMatchObject(room);
  else expect(found).toBeUndefined();
});

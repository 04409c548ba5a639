/*
 * Checks which scroller moves the shared scroll driver, using two simulated screens whose focus
 * the tests switch by hand.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Animated } from 'react-native';
import { Modal } from '../dialogs';
import { ScrollDriverProvider } from './ScrollDriverProvider';
import { ScrollView } from './ScrollView';

/** The part of a screen's navigation that scrollers listen to. */
function createScreen(focused: boolean) {
  // Just these two events exist; listening to another one would throw.
  const listeners: Record<string, Set<() => void>> = { focus: new Set(), blur: new Set() };
  return {
    isFocused: () => focused,
    addListener(event: string, listener: () => void) {
      listeners[event].add(listener);
      return () => listeners[event].delete(listener);
    },
    // `focused` changes before the listeners run, so that isFocused already agrees with the event
    // they hear.
    setFocus(next: boolean) {
      focused = next;
      act(() => {
        for (const listener of listeners[next ? 'focus' : 'blur']) listener();
      });
    },
  };
}

type Screen = ReturnType<typeof createScreen>;

const scroll = (testID: string, y: number) =>
  fireEvent.scroll(screen.getByTestId(testID), { nativeEvent: { contentOffset: { x: 0, y } } });

let driver: Animated.Value;
/**
 * Reads the animated value directly, without a listener; `driver` is set by an effect, so show
 * must have run first.
 */
const offset = () => (driver as unknown as { __getValue(): number }).__getValue();

const show = (list: Screen, details: Screen) =>
  render(
    <ScrollDriverProvider
      onDriverChange={(next) => {
        driver = next;
      }}
    >
      <NavigationContext value={list as never}>
        <ScrollView testID="list">
          <ScrollView testID="inner" />
          <ScrollView testID="row" horizontal />
        </ScrollView>
        <Modal>
          <ScrollView testID="modal" />
        </Modal>
      </NavigationContext>
      <NavigationContext value={details as never}>
        <ScrollView horizontal testID="pages">
          <ScrollView testID="details" />
        </ScrollView>
      </NavigationContext>
    </ScrollDriverProvider>,
  );

test('the driver follows the outermost vertical scroller of the screen in front', () => {
  show(createScreen(true), createScreen(false));
  scroll('list', 40);
  expect(offset()).toBe(40);
  // Each is left out for its own reason: inside a vertical scroller, sideways, in a layer,
  // sideways again, and on a screen without focus.
  for (const other of ['inner', 'row', 'modal', 'pages', 'details']) scroll(other, 99);
  expect(offset()).toBe(40);
});

test('another screen in front brings its own offset', () => {
  const [list, details] = [createScreen(true), createScreen(false)];
  show(list, details);
  scroll('list', 40);

  // The blur sets the driver to 0, and the details then start from their own offset.
  list.setFocus(false);
  expect(offset()).toBe(0);
  details.setFocus(true);
  scroll('details', 70);
  expect(offset()).toBe(70);

  details.setFocus(false);
  list.setFocus(true);
  // The list kept its 40 while it was behind, and its focus puts that back without any scrolling.
  expect(offset()).toBe(40);
});

/*
 * Checks that autoplay follows the focus of the screen. The third-party carousel is mocked, so the
 * test reads the `autoplay` prop it last received. A hand-made navigation object keeps the focus
 * and blur listeners that the pager registers, and `move` changes the focus and calls them.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Carousel } from './Carousel';

const mockPages = jest.fn((_props: { autoplay: boolean }) => null);
jest.mock('react-native-reanimated-carousel', () => ({
  Carousel: (props: { autoplay: boolean }) => mockPages(props),
}));

test('pages turn only while their screen is in front, also when they have changed behind another', () => {
  let isFocused = true;
  const listeners: Record<string, Set<() => void>> = { focus: new Set(), blur: new Set() };
  const navigation = {
    isFocused: () => isFocused,
    addListener(event: string, listener: () => void) {
      listeners[event].add(listener);
      return () => listeners[event].delete(listener);
    },
  };
  const turns = () => mockPages.mock.lastCall?.[0].autoplay;
  const draw = (...data: string[]) => (
    <NavigationContext value={navigation as never}>
      <Carousel data={data} renderItem={(text) => <Text>{text}</Text>} width={300} height={100} />
    </NavigationContext>
  );
  const move = (next: boolean) =>
    act(() => {
      isFocused = next;
      for (const listener of listeners[next ? 'focus' : 'blur']) listener();
    });

  const { rerender } = render(draw('a', 'b'));
  expect(turns()).toBe(true);
  move(false);
  expect(turns()).toBe(false);
  // With one item the pager drops its listeners, so the focus that comes next goes unheard. Once
  // two items are back, it has to ask `isFocused` again.
  rerender(draw('a'));
  move(true);
  rerender(draw('a', 'b'));
  expect(turns()).toBe(true);
});

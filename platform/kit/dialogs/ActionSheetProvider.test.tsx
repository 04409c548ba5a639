/*
 * Opens a sheet through the hook, as a screen would, and checks what the caller is told.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ActionSheetProvider, useActionSheet } from './ActionSheetProvider';

// The sheet comes and goes with animations, so the tests move the time themselves.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Opener({ onSelect }: { onSelect: (index: number) => void }) {
  const { showActionSheetWithOptions } = useActionSheet();
  const options = ['Camera', 'Gallery', 'Cancel'];
  return (
    <Text onPress={() => showActionSheetWithOptions({ options, cancelButtonIndex: 2 }, onSelect)}>
      Open
    </Text>
  );
}

function open() {
  const onSelect = jest.fn();
  render(
    <ActionSheetProvider>
      <Opener onSelect={onSelect} />
    </ActionSheetProvider>,
  );
  fireEvent.press(screen.getByText('Open'));
  // Lets the opening run to its end before a test presses anything.
  act(() => jest.advanceTimersByTime(500));
  return onSelect;
}

test('answers once, however often an option is pressed', () => {
  const onSelect = open();
  const option = screen.getByText('Gallery');
  fireEvent.press(option);
  // The option is still on the screen while the sheet leaves, but the first press has taken the
  // waiting callback away.
  fireEvent.press(option);
  expect(onSelect.mock.calls).toEqual([[1]]);
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText('Gallery')).toBeNull();
});

test('dismissal by the back button is the cancel option', () => {
  const onSelect = open();
  act(() => {
    device?.back();
  });
  // The position of Cancel in the options, given as cancelButtonIndex.
  expect(onSelect.mock.calls).toEqual([[2]]);
});

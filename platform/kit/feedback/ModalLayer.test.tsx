import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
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
  act(() => jest.advanceTimersByTime(400));

  rerender(<Layer isVisible={false} />);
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
  act(() => jest.advanceTimersByTime(400));
  expect(device?.back()).toBe(false);
});

/*
 * Renders the row card and the grid card and checks how optional props change what they draw and
 * whether they react.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '~/platform/kit';
import { RewardCard } from './RewardCard';
import { RewardGridItemCard } from './RewardGridItemCard';

// The first press must pass without a handler. The empty argument list shows that the card keeps
// the press event to itself.
test('a row card takes presses only when somebody handles them', () => {
  const open = jest.fn();
  render(<RewardCard title="Brot" />);
  fireEvent.press(screen.getByText('Brot'));
  screen.rerender(<RewardCard title="Brot" onPress={open} />);
  fireEvent.press(screen.getByText('Brot'));
  expect(open).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledWith();
});

test('a card shows an element in place of its subtitle, and its bar only on request', () => {
  const draw = (showProgressBar: boolean) => (
    <RewardGridItemCard
      subtitle={<Text>zwei Texte</Text>}
      progress={0.5}
      showProgressBar={showProgressBar}
    />
  );
  // Matching by props can find one bar at several levels of the tree, so the test asks for some or
  // none, not for a number.
  const listBars = () => screen.UNSAFE_queryAllByProps({ role: 'progressbar' });
  render(draw(true));
  expect(screen.getByText('zwei Texte')).toBeTruthy();
  expect(listBars()).not.toHaveLength(0);
  screen.rerender(draw(false));
  expect(listBars()).toHaveLength(0);
});

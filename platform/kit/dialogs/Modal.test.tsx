/*
 * Checks how two sibling modals, the first with another nested in it, take turns on each system.
 * On iOS the second sibling waits for the first to leave, while Android opens all of them at once.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Modal } from './Modal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  globalThis.device?.set({ os: 'android' });
});

const Two = ({ first }: { first: boolean }) => (
  <>
    <Modal visible={first}>
      <Text>first</Text>
      <Modal>
        <Text>inner</Text>
      </Modal>
    </Modal>
    <Modal>
      <Text>second</Text>
    </Modal>
  </>
);
const getTexts = () =>
  ['first', 'inner', 'second'].filter((text) => screen.queryByText(text) !== null);

test.each([
  ['ios', ['first', 'inner']],
  ['android', ['first', 'inner', 'second']],
] as const)('two modals over one view on %s: %j are open', (os, open) => {
  globalThis.device?.set({ os });
  const { rerender } = render(<Two first />);
  expect(getTexts()).toEqual(open);
  rerender(<Two first={false} />);
  // The waiting modal is opened by a timer once the first has left, so the clock must run past
  // that delay.
  act(() => jest.advanceTimersByTime(1000));
  expect(getTexts()).toEqual(['second']);
});

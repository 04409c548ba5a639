import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setQrCodeAnimationShowCount } from '~/extensions/marivo.loyalty/app/state/actions';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { ScanExplanation } from './ScanExplanation';

const LottieViewWrapper = () => <Text>animation</Text>;

/**
 * Raises the visit count by one per round before rendering, so `open(3)` stands for the third
 * visit.
 */
function open(visits: number, isVisible = true) {
  const store = createAppStore({ extensions: { 'marivo.animations': { LottieViewWrapper } } });
  for (let visit = 0; visit < visits; visit += 1) store.dispatch(setQrCodeAnimationShowCount());
  render(<ScanExplanation isVisible={isVisible} />, { wrapper: withStore(store) });
  return screen.queryByText('animation');
}

test('the first three visits explain the scan, until the member has understood', () => {
  jest.useFakeTimers();
  // The renders stay mounted side by side; the first two show nothing, so the later search finds
  // just one animation.
  expect(open(4)).toBeNull();
  expect(open(1, false)).toBeNull();
  expect(open(3)).toBeTruthy();
  act(() => jest.advanceTimersByTime(2700));
  fireEvent.press(screen.getByText('animation'));
  expect(screen.queryByText('animation')).toBeNull();
  jest.useRealTimers();
});

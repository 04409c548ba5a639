/*
 * Checks that the bold day moves on at midnight, both for a member who keeps reading and for one
 * who returns the next morning.
 */
import { act, render, screen } from '@testing-library/react-native';
import { device } from '~/platform/device/simulated-device';
import { OpeningHours } from './OpeningHours';

afterEach(() => jest.useRealTimers());

test.each([
  ['reads over midnight', () => jest.advanceTimersByTime(2 * 60_000)],
  [
    'comes back on the next day',
    () => {
      // The clock jumps without running any timers here, so only the return to the front can cause
      // the redraw.
      device.appState('background');
      jest.setSystemTime(new Date(2027, 0, 4, 7));
      device.appState('active');
    },
  ],
])('whoever %s finds that day in bold', (_how, passMidnight) => {
  // 3 January 2027 is a Sunday, so Monday starts out plain and is one minute away.
  jest.useFakeTimers({ now: new Date(2027, 0, 3, 23, 59) });
  render(<OpeningHours open={[{ day: 'mon', from_hour: '08:00', to_hour: '12:00' }]} />);
  const monday = screen.getByText(/monday/);
  expect(monday).not.toHaveStyle({ fontWeight: 'bold' });
  act(passMidnight);
  expect(monday).toHaveStyle({ fontWeight: 'bold' });
});

import { act, render, screen } from '@testing-library/react-native';
import { device } from '~/platform/device/simulated-device';
import { OpeningHours } from './OpeningHours';

afterEach(() => jest.useRealTimers());

test('whoever comes back on the next day finds that day in bold', () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 3, 23) });
  render(<OpeningHours open={[{ day: 'mon', from_hour: '08:00', to_hour: '12:00' }]} />);
  const monday = screen.getByText(/monday/);
  expect(monday).not.toHaveStyle({ fontWeight: 'bold' });
  act(() => device.appState('background'));
  jest.setSystemTime(new Date(2027, 0, 4, 7));
  act(() => device.appState('active'));
  expect(monday).toHaveStyle({ fontWeight: 'bold' });
});

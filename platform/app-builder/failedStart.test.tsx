/*
 * Lets the only extension reject in `appWillMount`, presses "Try again" and checks which restart
 * follows. Both mocked restarts write into one list, so the last comparison also rules out the
 * other restart and a second one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppBuilder } from '.';

/**
 * Jest moves `jest.mock` above the other code and lets a factory use outside variables only if
 * their names begin with `mock`.
 */
const mockCalls: string[] = [];
jest.mock('~/platform/device/updates', () => jest.requireActual('../device/updates.ts'));
jest.mock('expo', () => ({ reloadAppAsync: async () => mockCalls.push('the same script') }));
jest.mock('expo-updates', () => ({
  isEnabled: true,
  // The server calls a script back.
  checkForUpdateAsync: async () => ({ isAvailable: false, isRollBackToEmbedded: true }),
  // `isNew` is false for a rollback, so the restart must not depend on it alone.
  fetchUpdateAsync: async () => ({ isNew: false, isRollBackToEmbedded: true }),
  reloadAsync: async () => mockCalls.push('the newest script'),
}));

test('an app that fails at its start takes the script that cures it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const broken = { appWillMount: () => Promise.reject(new Error('a fault of the script')) };
  const Root = new AppBuilder().setExtensions({ broken }).build();
  render(<Root appId={7} />);
  // Gives the rejected promise time to settle; the button is looked up only after that.
  await act(async () => {});
  await act(async () => fireEvent.press(screen.getByText('Try again')));
  expect(mockCalls).toEqual(['the newest script']);
});

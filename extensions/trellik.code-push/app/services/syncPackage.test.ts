/*
 * Tests that an update waits for open work at two points: before the question is asked, and again
 * before the restart itself.
 */
import { Alert as SystemAlert } from 'react-native';
import { holdRestartWhile } from '~/extensions/trellik.application/app/services/holdRestart';
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import type { App } from '~/platform/app-builder';
import { showAlert } from '~/platform/device/alerts';
import { device } from '~/platform/device/simulated-device';
import { Alert } from '~/platform/kit';
import { codePush } from './codePush';
import { syncPackage } from './syncPackage';

test('a newer script is offered once there is nothing that a restart would forget', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  let isOrderOpen = true;
  holdRestartWhile(() => isOrderOpen);
  device.set({ os: 'android', update: true });
  syncPackage(true);
  // The download goes ahead while the order is open; only the question has to wait.
  await jest.advanceTimersByTimeAsync(5000);
  expect(device.calls).toContainEqual({ service: 'updates', name: 'downloadUpdate', args: [] });
  expect(ask).not.toHaveBeenCalled();

  isOrderOpen = false;
  await jest.advanceTimersByTimeAsync(1000);
  expect(ask).toHaveBeenCalledTimes(1);
});

test('an order that the answer to another alert has begun is not cut off by the newer script', async () => {
  jest.useFakeTimers();
  const dispatch = jest.fn();
  keepApp({ getStore: () => ({ dispatch }) } as unknown as App);
  // The mock shows nothing and only keeps its arguments, so the test can press the button itself.
  const system = jest.spyOn(SystemAlert, 'alert').mockReturnValue(undefined);
  let isOrderOpen = false;
  holdRestartWhile(() => isOrderOpen);
  const order = () => {
    isOrderOpen = true;
  };
  showAlert('Redeem?', '', [{ text: 'Yes', onPress: order }]);
  // Not awaited, because the call has to be pending while the alert below is still unanswered.
  codePush.installNow();
  system.mock.lastCall?.[2]?.[0]?.onPress?.();
  await jest.advanceTimersByTimeAsync(1000);
  expect(dispatch).not.toHaveBeenCalled();

  isOrderOpen = false;
  // A restart that was skipped is not made up for later, so it takes a new call to dispatch it.
  await codePush.installNow();
  expect(dispatch).toHaveBeenCalledTimes(1);
});

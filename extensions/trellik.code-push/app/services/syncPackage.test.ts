import { holdRestartWhile } from '~/extensions/trellik.application/app/services/holdRestart';
import { device } from '~/platform/device/simulated-device';
import { Alert } from '~/platform/kit';
import { syncPackage } from './syncPackage';

test('a newer script is offered once there is nothing that a restart would forget', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  let isOrderOpen = true;
  holdRestartWhile(() => isOrderOpen);
  device.set({ os: 'android', update: true });
  syncPackage(true);
  await jest.advanceTimersByTimeAsync(5000);
  expect(device.calls).toContainEqual({ service: 'updates', name: 'downloadUpdate', args: [] });
  expect(ask).not.toHaveBeenCalled();

  isOrderOpen = false;
  await jest.advanceTimersByTimeAsync(1000);
  expect(ask).toHaveBeenCalledTimes(1);
});

/*
 * Gives the simulated device's position, or rejects where a phone would find none. Permission is
 * checked before the services, so with both missing the error names the permission.
 */
import { device } from '../device/simulated-device';

export const hasServicesEnabled = async () => device.state.locationServices;

export async function getCurrentPosition() {
  const { locationServices, permissions, position } = device.state;
  // `limited` is enough for a position, just as `granted` is.
  if (permissions.location !== 'granted' && permissions.location !== 'limited') {
    throw new Error('No permission to use the position');
  }
  if (!locationServices || !position) throw new Error('No position in time');
  return { coords: position };
}

// Where the phone is (expo-location), and what maps ask beside their views.
import type { Models, Phone } from '../../types';

/**
 * Answers the app's questions about the phone's place from `device.position` and the permission on
 * the disk. Both are looked up at each call, so a change during the run counts from the next call
 * on. A missing permission is told before a missing position, each with its own error code.
 */
export function createPositionModels(phone: Phone): Models {
  const { device } = phone;
  const { granted } = phone.disk;

  const refuse = (message: string, code: string) => Object.assign(new Error(message), { code });
  const findPosition = () => {
    if (!granted.position)
      throw refuse('Not authorized to use location services', 'E_LOCATION_UNAUTHORIZED');
    if (!device.position)
      throw refuse(
        'Current location is unavailable. Make sure that location services are enabled',
        'E_LOCATION_UNAVAILABLE',
      );
    const coords = {
      ...device.position,
      altitude: 171,
      accuracy: 12,
      altitudeAccuracy: 3,
      heading: 0,
      speed: 0,
    };
    return { coords, timestamp: Date.now(), ...(phone.os === 'android' && { mocked: false }) };
  };

  return {
    turbo: {
      RNMapsAirModule: {
        getCamera: () => ({ center: device.position, zoom: 14, heading: 0, pitch: 0, altitude: 0 }),
        getMapBoundaries: () => ({}),
      },
    },
    expo: {
      ExpoLocation: {
        hasServicesEnabledAsync: () => Boolean(device.position),
        getLastKnownPositionAsync() {
          // With the permission but no known position the answer is null. Without the permission
          // the call goes on to `findPosition`, which throws the refusal.
          if (granted.position && !(device.position && device.isPositionKnown)) return null;
          return findPosition();
        },
        getCurrentPositionAsync: findPosition,
      },
    },
  };
}

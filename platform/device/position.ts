import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
} from 'expo-location';
import { inTime } from '../device/in-time';

export interface Position {
  coords: { latitude: number; longitude: number };
}
export interface PositionOptions {
  enableHighAccuracy?: boolean;
  /** Milliseconds until the request fails. */
  timeout?: number;
  /** Milliseconds that a known position may be old. */
  maximumAge?: number;
}

/** Whether the phone's location services are switched on. */
export const hasServicesEnabled = (): Promise<boolean> => hasServicesEnabledAsync();

async function findPosition(accuracy: Accuracy, maxAge: number): Promise<Position> {
  const known = await inTime(getLastKnownPositionAsync({ maxAge })).catch(() => null);
  return known ?? getCurrentPositionAsync({ accuracy });
}

/** One fix. Rejects without permission, without services and after the time-out. */
export function getCurrentPosition(options: PositionOptions = {}): Promise<Position> {
  const { enableHighAccuracy = false, timeout = 15_000, maximumAge = 300_000 } = options;
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
  return inTime(findPosition(accuracy, maximumAge), timeout);
}

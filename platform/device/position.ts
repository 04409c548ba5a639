import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
} from 'expo-location';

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

/** One fix. Rejects without permission, without services and after the time-out. */
export async function getCurrentPosition(options: PositionOptions = {}): Promise<Position> {
  const { enableHighAccuracy = false, timeout = 15_000, maximumAge = 300_000 } = options;
  const known = await getLastKnownPositionAsync({ maxAge: maximumAge });
  if (known) return known;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), timeout);
  });
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
  try {
    return await Promise.race([getCurrentPositionAsync({ accuracy }), late]);
  } finally {
    clearTimeout(timer);
  }
}

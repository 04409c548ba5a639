import { openURL } from '~/platform/device/links';
import { os } from '~/platform/device/system';

/** The link that shows a place in the phone's maps app. */
export const getMapUrl = (
  latitude: number | string,
  longitude: number | string,
  query: string | null = '',
): string =>
  os() === 'ios'
    ? `https://maps.apple.com/?ll=${latitude},${longitude}&q=${query ?? ''}`
    : `geo:${latitude},${longitude}?q=${query ?? ''}`;

interface Place {
  latitude?: number | string | null;
  longitude?: number | string | null;
}

/** Nothing happens for a place without a position. */
export function openMaps(place: Place | null | undefined, query?: string | null) {
  const { latitude, longitude } = place ?? {};
  if (latitude && longitude) {
    openURL(getMapUrl(latitude, longitude, query)).catch(() => undefined);
  }
}

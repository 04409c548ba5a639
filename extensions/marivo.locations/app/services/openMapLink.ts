/*
 * Builds a link from a place's coordinates and address, in the form the platform understands, and
 * opens it.
 */
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import { openURL } from '~/platform/device/links';
import { os } from '~/platform/device/system';
import type { Located } from '../state/types';
import { getLatitude, getLongitude } from './position';

/** Shows the place in the phone's maps app. */
export function openMapLink(place: Located) {
  const [latitude, longitude] = [getLatitude(place), getLongitude(place)];
  // Coordinates may be strings, hence `Number`. If one is missing, not numeric or zero, nothing
  // opens.
  if (!Number(latitude) || !Number(longitude)) return;
  const position = `${latitude},${longitude}`;
  const address = getFormattedAddress(place.address);
  openURL(
    os() === 'ios'
      ? `https://maps.apple.com/?ll=${position}&q=${address}`
      : `geo:${position}?q=${address}`,
  );
}

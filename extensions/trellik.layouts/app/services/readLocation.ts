interface Place {
  latitude?: number | string | null;
  longitude?: number | string | null;
}

/** Coordinates may come as texts. */
export const readLocation = (place: Place | null | undefined) => ({
  latitude: Number.parseFloat(String(place?.latitude)),
  longitude: Number.parseFloat(String(place?.longitude)),
});

/** Phones' maps fail at coordinates that are no numbers. */
export const hasCoordinates = (place: Place | null | undefined): boolean =>
  Object.values(readLocation(place)).every(Boolean);

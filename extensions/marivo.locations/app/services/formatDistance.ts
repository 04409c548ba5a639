/** "2.5 km"; nothing for a place whose distance isn't known. */
export const formatDistance = (kilometres?: number | null): string | undefined =>
  kilometres ? `${(Math.round(kilometres * 10) / 10).toFixed(1)} km` : undefined;

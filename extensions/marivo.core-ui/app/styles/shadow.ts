/*
 * Turns a height above the page into shadow styles: elevation alone on Android, shadow properties
 * elsewhere.
 */
import { os } from '~/platform/device/system';

const SMALL_SHADOWS: Record<number, { height: number; radius: number }> = {
  1: { height: 0.5, radius: 0.75 },
  2: { height: 0.75, radius: 1.5 },
};

/** The shadow under something that lies that high above the page. */
export function shadow(elevation: number) {
  if (os() === 'android') return { elevation };
  if (elevation === 0) return {};
  // Elevation 2 takes 0.75 and 1.5 from the table; 4 isn't listed and gives height 3 and radius 4.
  const { height, radius } = SMALL_SHADOWS[elevation] ?? {
    height: elevation - 1,
    radius: elevation,
  };
  return {
    shadowColor: '#000000',
    shadowOpacity: 0.24,
    shadowOffset: { width: 0, height },
    shadowRadius: radius,
  };
}

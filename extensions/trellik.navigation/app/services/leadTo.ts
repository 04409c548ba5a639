import { afterInteractions } from '~/platform/device/interactions';
import { takeOpenLayers } from '~/platform/kit';
import { getLastMove } from './navigation';

let isMoving = false;
/** Whether the move under way comes from outside the screens. */
export const isLed = () => isMoving;

/**
 * For moves that come from outside the screens, as from a push. What the member has begun stays
 * below what opens; and whoever is led to a screen sees it, so what still lies over it closes.
 */
export function leadTo(open: () => void) {
  const before = getLastMove();
  const closeLayers = takeOpenLayers();
  isMoving = true;
  try {
    open();
  } finally {
    isMoving = false;
  }
  if (getLastMove() !== before) afterInteractions(closeLayers);
}

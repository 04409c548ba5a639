import type { Style } from '~/platform/kit';
import { PHOTO_DETAILS_SCREEN } from './const';

const bright = { color: '#ffffff' };

export const createStyles = (): Style => ({
  // Its header lies on the black ground of the gallery.
  [PHOTO_DETAILS_SCREEN]: { headerIcon: bright, headerTitle: bright },
});

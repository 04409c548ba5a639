import type { PictureSource } from '~/platform/kit';
import { assets } from '../assets';

/** The picture at the address, or the one that says that there is none. */
export const getImageSource = (url?: string | null): PictureSource =>
  url ? { uri: url } : assets.noImagePlaceholder;

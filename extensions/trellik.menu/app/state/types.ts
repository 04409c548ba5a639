import type { Picture } from '~/extensions/trellik.cms/app/state/types';

/** A dish or drink. */
export interface MenuItem {
  id: string;
  name?: string;
  image?: Picture;
  price?: number;
  description?: string;
}

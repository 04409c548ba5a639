import type { Picture } from '~/extensions/trellik.cms/app/state/types';

export interface Book {
  id: string;
  /** The content schema. */
  type: string;
  title?: string;
  author?: string;
  /** Shown as it is. */
  price?: string;
  image?: Picture;
  buyUrl?: string;
  buyLinkTitle?: string;
  description?: string;
}

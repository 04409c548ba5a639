import type { Picture } from '~/extensions/trellik.cms/app/state/types';

export interface Book {
  id: string;
  /** The content schema. */
  type: string;
  title?: string;
  author?: string;
  /** Shown as it is; some clients enter a bare number. */
  price?: string | number;
  image?: Picture;
  buyUrl?: string;
  buyLinkTitle?: string;
  description?: string;
}

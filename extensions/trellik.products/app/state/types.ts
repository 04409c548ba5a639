import type { Picture } from '~/extensions/trellik.cms/app/state/types';

/** Something to buy elsewhere. Prices are texts, shown as they are. */
export interface Product {
  id: string;
  name?: string;
  image?: Picture;
  currentPrice?: string;
  oldPrice?: string;
  link?: string;
  buyTitle?: string;
  description?: string;
}

/*
 * Describes a page record, in which all but the id may be absent.
 */
import type { Picture } from '~/extensions/trellik.cms/app/state/types';

export interface PageItem {
  id: string;
  image?: Picture;
  name?: string;
  subtitle?: string;
  info?: string;
  web?: string;
}

/*
 * Describes one profile record; apart from the id its fields are optional, so readers have to
 * expect gaps.
 */
import type { Picture, Place } from '~/extensions/trellik.cms/app/state/types';

/** What the client says about the business. */
export interface AboutProfile {
  id: string;
  name?: string;
  image?: Picture;
  info?: string;
  location?: Place;
  hours?: string;
  web?: string;
  /**
   * Phone and mail are stored bare; the page adds `tel:` and `mailto:`.
   */
  phone?: string;
  mail?: string;
  twitter?: string;
  linkedin?: string;
  facebook?: string;
  instagram?: string;
}

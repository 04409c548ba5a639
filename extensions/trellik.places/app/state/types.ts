/*
 * Describes a place as the CMS delivers it. Only the id is certain, so readers must cope with
 * gaps.
 */
import type { Picture, Place } from '~/extensions/trellik.cms/app/state/types';

export interface PlaceItem {
  id: string;
  name?: string;
  location?: Place;
  image?: Picture;
  image2?: Picture;
  image3?: Picture;
  image4?: Picture;
  image5?: Picture;
  description?: string;
  openingHours?: string;
  rsvpLink?: string;
  url?: string;
  mail?: string;
  phone?: string;
}

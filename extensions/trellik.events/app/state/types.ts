/*
 * Gives the shape of an event record, in which all but the id may be absent.
 */
import type { Picture, Place } from '~/extensions/trellik.cms/app/state/types';

export interface EventItem {
  id: string;
  name?: string;
  /** ISO 8601 with the zone. */
  startTime?: string;
  endTime?: string;
  image?: Picture;
  location?: Place;
  rsvpLink?: string;
  description?: string;
}

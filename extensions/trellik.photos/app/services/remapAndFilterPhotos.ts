/*
 * Turns content records into the photos that the lists and the gallery show.
 */
import type { Picture } from '~/extensions/trellik.cms/app/state/types';
import { copyStatus } from '~/platform/resource-store';
import type { Photo } from '../state/types';

export interface PhotoRecord {
  id?: string;
  name?: string;
  description?: string;
  image?: Picture;
  timeUpdated?: string;
}

/**
 * Keyed by the array itself, so a new collection is mapped afresh, and an entry can go once its
 * collection is no longer used.
 */
const made = new WeakMap<PhotoRecord[], Photo[]>();

/** The records that have a picture, with the load status of the collection. Made once for each. */
export function remapAndFilterPhotos(collection: PhotoRecord[]): Photo[] {
  const known = made.get(collection);
  if (known) return known;
  // The index counts after the filter. If the first of three records has no picture and the third
  // no id, the third gets 1.
  const photos = collection
    .filter(({ image }) => image?.url)
    .map(
      ({ id, name, description, image, timeUpdated }, index): Photo => ({
        source: { uri: image!.url! },
        title: name,
        description,
        id: id || index,
        timeUpdated,
      }),
    );
  made.set(collection, copyStatus(collection, photos));
  return photos;
}

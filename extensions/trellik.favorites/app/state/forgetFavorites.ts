import storage from '~/platform/device/storage';
import { getFavoriteItems } from './selectors';

/** Removes the marks from the device, for the next member. */
export const forgetFavorites = (state: unknown): Promise<void> =>
  storage.multiRemove(Object.keys(getFavoriteItems(state) ?? {}));

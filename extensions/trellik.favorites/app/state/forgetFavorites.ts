import storage from '~/platform/device/storage';
import { ext } from '../const';

/** Removes the marks from the device, for the next member. */
export const forgetFavorites = (state: any): Promise<void> =>
  storage.multiRemove(Object.keys(state[ext()]?.favoriteItems ?? {}));

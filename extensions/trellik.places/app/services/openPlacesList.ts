import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { ext } from '../const';

/** A menu entry's action: opens the places of the category that the entry names. */
export const openPlacesList = (shortcut?: Shortcut) =>
  navigateTo(ext('PlacesListWithIcons'), { shortcut });

/*
 * Exposes the screens and the reducer, and registers the details screen as a modal.
 */
import { ModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { PHOTO_DETAILS_SCREEN } from './const';

export * as screens from './screens';
export { reducer } from './state/reducer';

ModalScreens.registerModalScreens([PHOTO_DETAILS_SCREEN]);

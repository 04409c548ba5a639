/*
 * Exposes the screens and reducer, and registers the details as a modal on import.
 */
import { ModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { VIDEO_DETAILS_SCREEN } from './const';

export * as screens from './screens';
export { reducer } from './state/reducer';

ModalScreens.registerModalScreens([VIDEO_DETAILS_SCREEN]);

/*
 * Makes the action, without payload, that marks navigation as initialized.
 */
import { SET_NAVIGATION_INITIALIZED } from '~/extensions/trellik.application/app/state/actions';

export const setNavigationInitialized = () => ({ type: SET_NAVIGATION_INITIALIZED });

/** Opened over the whole app. */

export { SetupScreen } from '../country/SetupScreen';
export { MagicLinkModal } from '../login/MagicLinkModal';
export { AppOutOfDateScreen } from '../start/AppOutOfDateScreen';
export { MaintenanceModeScreen } from '../start/MaintenanceModeScreen';

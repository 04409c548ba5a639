/** Opened over the whole app. */
export { AppOutOfDateScreen } from './AppOutOfDateScreen';
export { MagicLinkModal } from './MagicLinkModal';
export { MaintenanceModeScreen } from './MaintenanceModeScreen';
export { SetupScreen } from './SetupScreen';

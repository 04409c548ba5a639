/*
 * Registers the offline screen as a modal under this extension's name, wrapped in
 * withDisabledBackButton. Nothing happens until the exported function is called.
 */
import { withDisabledBackButton } from '~/extensions/marivo.auth/app/components/withDisabledBackButton';
import { ModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { ext } from './const';
import { OfflineModeScreen } from './screens/OfflineModeScreen';

export const registerModalScreens = () =>
  ModalScreens.registerModalScreens([
    { name: ext('OfflineModeScreen'), component: withDisabledBackButton(OfflineModeScreen) },
  ]);

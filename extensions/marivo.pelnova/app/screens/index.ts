import { withDisabledBackButton } from '~/extensions/marivo.auth/app/components/withDisabledBackButton';
import { ModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { PelnaIntroSlider } from '../components/PelnaIntroSlider';
import { ext } from '../const';
import { OfflineModeScreen } from './OfflineModeScreen';

export const screens = { OfflineModeScreen, PelnaIntroSlider };

export const registerModalScreens = () =>
  ModalScreens.registerModalScreens([
    { name: ext('OfflineModeScreen'), component: withDisabledBackButton(OfflineModeScreen) },
  ]);

export { PelnaIntroSlider } from '../components/PelnaIntroSlider';
export { OfflineModeScreen } from './OfflineModeScreen';

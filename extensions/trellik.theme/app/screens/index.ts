export { ThemePickerScreen } from './ThemePickerScreen';

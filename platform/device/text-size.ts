import { PixelRatio } from 'react-native';

/** How large texts are, as the phone's owner asks for them: 1 is the usual size. */
export const getTextSize = (): number => PixelRatio.getFontScale();

/** By how much the app itself enlarges its texts: phones do it for us. */
export const getOwnTextScale = (): number => 1;

import { type BackgroundPropType, TouchableNativeFeedback } from 'react-native';
import { os } from '~/platform/device/system';

/** The touch feedback of an Android phone in that colour; false where there is none. */
export const getRippleBackground = (colour: string): BackgroundPropType | false =>
  os() === 'android' ? TouchableNativeFeedback.Ripple(colour, false) : false;

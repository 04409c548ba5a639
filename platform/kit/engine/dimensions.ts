import { Dimensions, StatusBar } from 'react-native';
import { os } from '~/platform/device/system';

const IPHONE_WIDTH = 375;
const { width, height } = Dimensions.get('window');

export const WINDOW_WIDTH = width;
export const NAVIGATION_HEADER_HEIGHT = os() === 'ios' ? 64 : 56;
export const IPHONE_X_HOME_INDICATOR_PADDING = 34;
export const IPHONE_X_NOTCH_PADDING = 24;
export const IPHONE_XR_NOTCH_PADDING = 28;

/** Scales a length given for a phone 375 points wide to the window as it is now. */
export const dimensionRelativeToIphone = (points: number): number =>
  (points * Dimensions.get('window').width) / IPHONE_WIDTH;

/** The height of a line of text; a theme that gives no font size leaves it unset. */
export function calculateLineHeight(fontSize: number): number;
export function calculateLineHeight(fontSize: number | undefined): number | undefined;
export function calculateLineHeight(fontSize: number | undefined) {
  return Number.isFinite(fontSize) ? Math.round(1.4 * fontSize!) : undefined;
}

const shorter = Math.min(width, height);
const longer = Math.max(width, height);
const isTablet = shorter >= 600;
const isIphoneXR = os() === 'ios' && shorter === 414 && longer === 896;
const isIphoneX = os() === 'ios' && !isIphoneXR && !isTablet && longer >= 812;
const isNotchedAndroid = os() === 'android' && (StatusBar.currentHeight ?? 0) > 24;

/** The class of device, fixed when the app starts. */
export const Device = {
  /** The value for this class of iPhone, else the default. */
  select<Value>(values: { iPhoneX?: Value; iPhoneXR?: Value; default: Value }): Value {
    if (isIphoneX && 'iPhoneX' in values) return values.iPhoneX as Value;
    if (isIphoneXR && 'iPhoneXR' in values) return values.iPhoneXR as Value;
    return values.default;
  },
  isIphoneX: () => isIphoneX,
  isIphoneXR: () => isIphoneXR,
  isNotchedAndroid: () => isNotchedAndroid,
  isTablet: () => isTablet,
};

/*
 * Measures the phone once, when the module loads, and joins those sizes with the kit's defaults
 * into the object that resolveThemeStyle lays under a theme's own variables. The kit's defaults
 * are spread last, so a top-level key of theirs wins over the same key here.
 */
import { Dimensions, StatusBar } from 'react-native';
import {
  Device,
  defaultThemeVariables,
  IPHONE_X_HOME_INDICATOR_PADDING,
  IPHONE_X_NOTCH_PADDING,
  IPHONE_XR_NOTCH_PADDING,
  NAVIGATION_HEADER_HEIGHT,
  type Style,
} from '~/platform/kit';
import { TAB_BAR_ITEM_HEIGHT } from '../const';

/**
 * Only the default branch of navBarHeight adds this. A phone that isn't a notched Android, or
 * reports no height, counts 0.
 */
const statusBarInHeader = Device.isNotchedAndroid() ? (StatusBar.currentHeight ?? 0) : 0;
/**
 * Both iPhone branches of tabBarHeight use this sum, while tabBarItemHeight stays without the
 * padding.
 */
const tabBarHeightWithIndicator = TAB_BAR_ITEM_HEIGHT + IPHONE_X_HOME_INDICATOR_PADDING;

/** What every theme starts from: the measures of this phone and the kit's defaults. */
export const commonThemeVariables: Style = {
  sizes: {
    navBarHeight:
      NAVIGATION_HEADER_HEIGHT +
      Device.select({
        iPhoneX: IPHONE_X_NOTCH_PADDING,
        iPhoneXR: IPHONE_XR_NOTCH_PADDING,
        default: statusBarInHeader,
      }),
    navHeaderHeight: NAVIGATION_HEADER_HEIGHT,
    tabBarHeight: Device.select({
      iPhoneX: tabBarHeightWithIndicator,
      iPhoneXR: tabBarHeightWithIndicator,
      default: TAB_BAR_ITEM_HEIGHT,
    }),
    tabBarItemHeight: TAB_BAR_ITEM_HEIGHT,
    window: Dimensions.get('window'),
    iphone: {
      X: {
        homeIndicatorPadding: IPHONE_X_HOME_INDICATOR_PADDING,
        notchPadding: IPHONE_X_NOTCH_PADDING,
      },
      XR: { notchPadding: IPHONE_XR_NOTCH_PADDING },
    },
  },
  ...defaultThemeVariables,
};

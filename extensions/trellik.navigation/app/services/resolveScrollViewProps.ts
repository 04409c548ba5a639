import { Device, IPHONE_X_HOME_INDICATOR_PADDING, type Style } from '~/platform/kit';

/** Space that the home indicator takes from a folder; above a tab bar there is none. */
export const getHomeIndicatorInset = (isTabBar?: boolean): number =>
  isTabBar
    ? 0
    : Device.select({
        iPhoneX: IPHONE_X_HOME_INDICATOR_PADDING,
        iPhoneXR: IPHONE_X_HOME_INDICATOR_PADDING,
        default: 0,
      });

export const resolveScrollViewProps = (props: { style: Style; isTabBar?: boolean }) => ({
  style: { ...props.style.scrollView },
  contentContainerStyle: { paddingBottom: getHomeIndicatorInset(props.isTabBar) },
});

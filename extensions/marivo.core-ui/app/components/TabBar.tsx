/*
 * Fits the kit's tab bar to the theme: one style object is split into the bar, the indicator, the
 * label and the two colours.
 */
import { memo } from 'react';
import {
  connectStyle,
  type Style,
  type TabLabel,
  TabViewBar,
  type TabViewBarProps,
  Text,
} from '~/platform/kit';
import { ext } from '../const';
import { shadow as getShadow } from '../styles/shadow';

interface Props extends Omit<TabViewBarProps, 'style'> {
  /** Lifts the bar above the page. */
  shadow?: boolean;
  style: Style;
}

/**
 * The caller's props come first, so the theme's styles and the label drawing win over them. The
 * memo compares props shallowly, `style` included.
 */
const TabBarView = memo(({ shadow = false, style, ...props }: Props) => (
  <TabViewBar
    {...props}
    style={[style.container, getShadow(shadow ? 3 : 0)]}
    indicatorStyle={style.indicator}
    activeColor={style.activeColor}
    inactiveColor={style.inactiveColor}
    renderLabel={({ route, color }: TabLabel) => (
      <Text style={[style.label, { color }]}>{route.title}</Text>
    )}
  />
));

/** The tabs of a tab view. */
export const TabBar = connectStyle(ext('TabBar'))(TabBarView);

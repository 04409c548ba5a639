/*
 * Draws the tab bar of react-native-tab-view in the kit's style. The resolved style is taken
 * apart: the line and the labels get their own pieces, the colours become props, and the native
 * part goes to the bar itself. Labels are handed over as options for each route, which is how the
 * package lets them be replaced.
 */
import { type ReactNode, useMemo } from 'react';
import { type SceneRendererProps, TabBar, type TabDescriptor } from 'react-native-tab-view';
import { type StyleInput, useResolvedStyle } from '../engine/kit';
import { Text } from '../texts';

export interface TabRoute {
  /**
   * Leads to the tab's options, so it must be unique among the routes: of two equal keys, the
   * later entry would replace the earlier.
   */
  key: string;
  title?: string;
  accessibilityLabel?: string;
  testID?: string;
}

export interface TabLabel {
  route: TabRoute;
  focused: boolean;
  color: string;
}

/** What a tab view hands to the bar it draws. */
export interface TabBarProps extends SceneRendererProps {
  navigationState: { index: number; routes: TabRoute[] };
  options?: Record<string, TabDescriptor<TabRoute>>;
}

export interface TabViewBarProps extends TabBarProps {
  indicatorStyle?: StyleInput;
  labelStyle?: StyleInput;
  activeColor?: string;
  inactiveColor?: string;
  /**
   * Where it gives null or undefined, the usual text is drawn.
   */
  renderLabel?: (label: TabLabel) => ReactNode;
  style?: StyleInput;
  styleName?: string;
  testID?: string;
}

const connection = {
  styleName: 'trellik.ui.TabViewBar',
  propKeys: ['activeColor', 'inactiveColor'],
};

/** The row of tabs over a tab view, with a line under the chosen one. */
export function TabViewBar({
  indicatorStyle,
  labelStyle,
  renderLabel,
  activeColor,
  inactiveColor,
  options,
  style,
  styleName,
  ...props
}: TabViewBarProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const { indicator, label, ...themed } = resolved.style;

  const { routes } = props.navigationState;
  const labelled = useMemo(() => {
    // The colour comes last in the style, so that the chosen tab's colour wins over one in the
    // theme or in labelStyle.
    const drawLabel = ({ route, color, focused }: TabLabel) =>
      renderLabel?.({ route, color, focused }) ?? (
        <Text numberOfLines={1} style={[label, labelStyle, { color }]}>
          {route.title}
        </Text>
      );
    // Options that came with the bar are kept, save for their label, which this one replaces.
    return Object.fromEntries(
      routes.map(({ key }) => [key, { ...options?.[key], label: drawLabel }]),
    );
  }, [routes, options, renderLabel, label, labelStyle]);

  return (
    <TabBar
      {...props}
      options={labelled}
      activeColor={activeColor ?? themed.activeColor}
      inactiveColor={inactiveColor ?? themed.inactiveColor}
      indicatorStyle={[indicator, indicatorStyle]}
      style={resolved.native}
    />
  );
}

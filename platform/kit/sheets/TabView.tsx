/*
 * Joins the pager of react-native-tab-view to the kit's styles and its own bar. The caller holds
 * the index: a swipe or a press on a tab reports the wanted one, and the pages follow once it
 * comes back as a prop.
 */
import { type ReactNode, useMemo } from 'react';
import { Dimensions, View, type ViewStyle } from 'react-native';
import { TabView as TabPager } from 'react-native-tab-view';
import { drawInside, type KitProps, type StyleInput, useResolvedStyle } from '../engine/kit';
import { useDragGuard } from '../paging/useDragGuard';
import { TabPage } from './TabPage';
import { type TabBarProps, type TabRoute, TabViewBar } from './TabViewBar';

export interface TabViewProps extends Omit<KitProps, 'children'> {
  /**
   * The shown page is the one whose route is the same object as routes[index]; an equal copy
   * wouldn't do.
   */
  routes: TabRoute[];
  index: number;
  onIndexChange: (index: number) => void;
  renderScene: (scene: { route: TabRoute }) => ReactNode;
  /** Null draws no bar. */
  renderTabBar?: ((props: TabBarProps) => ReactNode) | null;
  /** Makes a scene when it is first visited. */
  lazy?: boolean;
  /**
   * Stands in for the pager's width until the layout is measured; the window's width if left out.
   */
  initialWidth?: number;
  sceneStyle?: StyleInput;
  swipeEnabled?: boolean;
}

const connection = { styleName: 'trellik.ui.TabView' };
/**
 * Outside the component, so that the default stays the same function from one drawing to the next.
 * It steps in for undefined only; null gets through and ends as a bar that draws nothing.
 */
const drawBar = (props: TabBarProps) => <TabViewBar {...props} />;

/** Pages beside one another, changed by a swipe or by the tabs above them. */
export function TabView({
  routes,
  index,
  renderTabBar = drawBar,
  renderScene,
  initialWidth = Dimensions.get('window').width,
  sceneStyle,
  style,
  styleName,
  testID,
  ...props
}: TabViewProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const guard = useDragGuard();
  // The pager gets the same options object for as long as the scene's style is the same.
  const scene = useMemo(() => ({ sceneStyle: sceneStyle as ViewStyle }), [sceneStyle]);
  return drawInside(
    resolved,
    <View ref={guard} testID={testID} style={resolved.native}>
      <TabPager
        {...props}
        navigationState={{ index, routes }}
        renderTabBar={renderTabBar ?? (() => null)}
        renderScene={({ route }) => (
          <TabPage isShown={route === routes[index]}>{renderScene({ route })}</TabPage>
        )}
        initialLayout={{ width: initialWidth }}
        commonOptions={scene}
      />
    </View>,
  );
}

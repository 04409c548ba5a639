import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { IconGrid } from '~/extensions/trellik.navigation/app/screens/IconGrid';
import { List } from '~/extensions/trellik.navigation/app/screens/List';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { View } from '~/platform/kit';

const layouts = { iconGrid: IconGrid, list: List };

/** Pages of icons are as high as their place, too, so all icons stand on one sheet. */
const oneSheet = { scrolling: undefined };

/** A folder layout is as high as its place, and here it has no place but its own height. */
const ownHeight = { minHeight: 1 };

/** The menu entries inside the page's own one. */
export function ChildShortcuts({ shortcut, ...props }: ScreenProps & { shortcut: Shortcut }) {
  const { navigationLayoutType = 'iconGrid' } = shortcut.settings ?? {};
  const type: keyof typeof layouts = navigationLayoutType === 'list' ? 'list' : 'iconGrid';
  const Layout = layouts[type];
  const params = getRouteParams(props);
  const route = {
    ...props.route,
    params: {
      ...params,
      isRootScreen: false,
      screenSettings: { ...params.screenSettings?.[type], ...oneSheet },
    },
  };
  return (
    <View style={ownHeight}>
      <Layout navigation={props.navigation} route={route} shortcut={shortcut} styleName="paper" />
    </View>
  );
}

/*
 * Draws a tab for each entry of a configured list and, in it, either a configured list or a
 * configured page. The `key` of a tab does double duty: it identifies the route in `TabView` and
 * is the `configurationKey` of the screen inside. The index of the open tab lives here, so that a
 * list can be told whether it is in front.
 */
import { useState } from 'react';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { TabBar } from '~/extensions/marivo.core-ui/app/components/TabBar';
import type { Navigation, Route } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, Screen, type Style, TabView } from '~/platform/kit';
import { ext } from '../const';
import { useGlobalNavBarRightItem } from '../shared/useGlobalNavBarRightItem';
import { GenericScreen } from './GenericScreen';
import { GenericListScreen } from './list/GenericListScreen';
import { useScreenProps } from './useScreenProps';

interface Tab {
  /** The configuration of what the tab shows. */
  key: string;
  title: string;
  isListView?: boolean;
}

interface OwnProps {
  navigation: Navigation;
  route?: Route;
}

interface Props extends OwnProps {
  configurationKey: string;
  tabs?: Tab[];
  /** Puts the item of all headers into this one, too. */
  renderGlobalNavBarRightItem?: boolean;
  style: Style;
}

/**
 * One shared array, so that an absent list is the same value on each draw.
 */
const NO_TABS: Tab[] = [];

function GenericTabScreenView({
  configurationKey,
  tabs,
  renderGlobalNavBarRightItem = false,
  navigation,
  style,
}: Props) {
  const [index, setIndex] = useState(0);
  useGlobalNavBarRightItem(renderGlobalNavBarRightItem, navigation);
  // Guards against a setting that is not a list; the screen then stays without tabs.
  const routes = Array.isArray(tabs) ? tabs : NO_TABS;

  // Finds the tab again by its key, so keys must differ within the list. With the tabs "a" and
  // "b", both lists, and index 1, the list of "b" gets `isActiveInTab` true and that of "a" false.
  const drawScene = ({ route: { key } }: { route: { key: string } }) =>
    routes.find((tab) => tab.key === key)?.isListView ? (
      <GenericListScreen configurationKey={key} isActiveInTab={routes[index]?.key === key} />
    ) : (
      <GenericScreen configurationKey={key} navigation={navigation} />
    );

  return (
    <Screen testID={`genericTabScreen.${configurationKey}`} style={style.screen}>
      {routes.length > 0 ? (
        <TabView
          lazy
          routes={routes}
          index={index}
          onIndexChange={setIndex}
          renderTabBar={(props) => <TabBar {...props} style={style.tabStyles} />}
          renderScene={drawScene}
          sceneStyle={style.tabViewContainer}
        />
      ) : null}
    </Screen>
  );
}

const Connected = connectStyle(ext('GenericTabScreen'))(GenericTabScreenView);

/** Configured pages and lists in tabs. */
export const GenericTabScreen = loginRequired((props: OwnProps) => {
  return <Connected {...props} {...useScreenProps(props)} />;
});

/*
 * Shows two tab views on one screen, each with an index of its own, so they move independently.
 * They share the routes and the scene renderer; only the lower one replaces the bar, with a
 * thicker indicator and icons for labels.
 */
import { useState } from 'react';
import { Icon, Screen, type TabRoute, TabView, TabViewBar, Text, View } from '~/platform/kit';

const routes: TabRoute[] = [
  { key: 'collect', title: 'Collect' },
  { key: 'redeem', title: 'Redeem' },
  { key: 'share', title: 'Share' },
];

/**
 * Stands outside the component, so both views get the same function on every render.
 */
const renderScene = ({ route }: { route: TabRoute }) => (
  <View styleName="flexible center">
    <Text>{`The page "${route.title}"`}</Text>
  </View>
);

/** Above with the bar as it comes, below with one of its own. */
export function TabViewPage() {
  const [above, setAbove] = useState(0);
  // Starts at 1, so the lower view opens on Redeem while the upper one opens on Collect.
  const [below, setBelow] = useState(1);
  return (
    <Screen>
      <TabView
        lazy
        routes={routes}
        index={above}
        onIndexChange={setAbove}
        renderScene={renderScene}
      />
      <TabView
        routes={routes}
        index={below}
        onIndexChange={setBelow}
        renderScene={renderScene}
        renderTabBar={(bar) => (
          <TabViewBar
            {...bar}
            indicatorStyle={{ height: 4 }}
            renderLabel={({ route, color }) => (
              <Icon name={route.key === 'redeem' ? 'books' : 'receipt'} color={color} />
            )}
          />
        )}
      />
    </Screen>
  );
}

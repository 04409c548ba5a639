/*
 * Shows the app's tab bar inside the kit's tab view, without and with a shadow. The tab view hands
 * its own props to the bar, so both work on the same index.
 */
import { useState } from 'react';
import { TabBar } from '~/extensions/marivo.core-ui/app/components/TabBar';
import { TabView, Text, View } from '~/platform/kit';
import { Example, Page } from '../Page';

const routes = [
  { key: 'open', title: 'Rewards' },
  { key: 'used', title: 'Redeemed' },
];
/**
 * The tab view gets a fixed height, since it stands inside an example and not on a screen of its
 * own.
 */
const area = { height: 140 };

/**
 * Each use has its own index, so switching tabs in one example leaves the other alone.
 */
function Tabs({ shadow = false }) {
  const [index, setIndex] = useState(0);
  return (
    <TabView
      style={area}
      routes={routes}
      index={index}
      onIndexChange={setIndex}
      renderTabBar={(props) => <TabBar {...props} shadow={shadow} />}
      renderScene={({ route }) => (
        <View styleName="md-gutter">
          <Text>{route.title}</Text>
        </View>
      )}
    />
  );
}

export const TabBarPage = () => (
  <Page title="TabBar" about="The tabs of a tab view in the app's colours.">
    <Example name="plain" says="On the page's own background.">
      <Tabs />
    </Example>
    <Example name="shadow" says="Lifted above the content that scrolls below it.">
      <Tabs shadow />
    </Example>
  </Page>
);

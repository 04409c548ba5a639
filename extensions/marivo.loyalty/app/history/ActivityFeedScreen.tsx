/*
 * Shows the points history to a logged-in member, either as one feed or, if the receipt settings
 * ask for it, as two tabs. Both forms pass on the feed props found in the navigation settings.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { connectStyle, Screen, type Style, TabView, TabViewBar } from '~/platform/kit';
import { ext } from '../const';
import { ActivityFeed, type ActivityFeedProps } from './ActivityFeed';

/**
 * Each key is at once the route key, the end of the title's translation key and the activityKind
 * of the feed, so a new kind needs a title text and support in the feed.
 */
const KINDS = ['all', 'receipt'];

interface TabsProps {
  feedProps?: ActivityFeedProps;
  style: Style;
}

/** The whole history, and beside it only what has a receipt. */
function ActivityTabs({ feedProps, style }: TabsProps) {
  const [index, setIndex] = useState(0);
  // Built once when the tabs mount, which keeps the same routes array while the member switches
  // tabs.
  const [routes] = useState(() =>
    KINDS.map((key) => ({ key, title: I18n.t(ext(`activityFeedScreen.tabRouteTitle.${key}`)) })),
  );
  return (
    <TabView
      lazy
      routes={routes}
      index={index}
      onIndexChange={setIndex}
      renderTabBar={(props) => <TabViewBar {...props} {...style.tabBar} />}
      renderScene={({ route }) => <ActivityFeed activityKind={route.key} {...feedProps} />}
    />
  );
}

function ActivityFeedScreenView({ style }: { style: Style }) {
  // These props are spread last in the feed, so a setting overrides what the tab passes under the
  // same name.
  const feedProps = useSelector(
    (state) =>
      getPelnaSettings(state, 'navigation')?.screens?.activityFeedScreen?.props
        ?.renderComponentProps as ActivityFeedProps | undefined,
  );
  const hasReceiptTab = useSelector((state) =>
    Boolean(getPelnaSettings(state, 'receipt')?.enable_receipt_activity_tab),
  );
  return (
    <Screen>
      {hasReceiptTab ? (
        <ActivityTabs feedProps={feedProps} style={style} />
      ) : (
        <ActivityFeed {...feedProps} />
      )}
    </Screen>
  );
}

export const ActivityFeedScreen = loginRequired(
  connectStyle(ext('ActivityFeedScreen'))(ActivityFeedScreenView),
);

/*
 * Shows a member what one shop offers: points and visits there, the rewards and the activity
 * history. The shop comes from the route, and its value selects the relationship, the rewards and
 * the activities. Loads put their answers in the store and the selectors read them back from
 * there. Rewards load for anyone, relationships only after login, and the history only once the
 * loaded relationships contain this shop. Pulling down and the retry rows share one refresh, which
 * follows the same conditions.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { RefreshControl } from '~/extensions/marivo.core-ui/app/components/RefreshControl';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { LoadFailedRow } from '~/extensions/trellik.application/app/components/LoadFailedRow';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import {
  Caption,
  Divider,
  Heading,
  PlainList,
  Screen,
  ScrollView,
  Spinner,
  Subtitle,
  Text,
  View,
} from '~/platform/kit';
import { getListState, isBusy } from '~/platform/resource-store';
import { NO_AMOUNT } from '../history/activities';
import { ListBountiesView } from '../rewards/lists/ListBountiesView';
import {
  fetchActivityFeed,
  fetchShopBounties,
  fetchShopCustomerRelationships,
} from '../state/actions';
import {
  getFetchedShopBounties,
  getShopActivities,
  getShopCustomerRelationships,
} from '../state/selectors';
import type { Activity } from '../state/types';

/**
 * The list is used only for its load state; the rows themselves come in as children, so the caller
 * must pass the same list to both.
 */
interface SectionProps {
  caption: string;
  /** With its load status. */
  list: unknown[];
  onRetry: () => void;
  children: ReactNode;
}

/** Absent once it is known that there is nothing in it. */
const Section = ({ caption, list, onRetry, children }: SectionProps) => {
  // A failed list shows the retry row and still renders the children below it, so rows that the
  // list holds stay readable. While loading, the spinner takes the place of the children.
  const state = getListState(list);
  if (state === 'empty') return null;
  return (
    <>
      <Divider styleName="section-header">
        <Caption>{caption}</Caption>
      </Divider>
      {state === 'failed' ? <LoadFailedRow onRetry={onRetry} /> : null}
      {state === 'loading' ? <Spinner styleName="lg-gutter-vertical" /> : children}
    </>
  );
};

/**
 * The sign comes from activity_class, not from points: class 0 gives a plus, and every other class
 * that shows an amount gives a minus. Class 0 with 25 points reads "+25 Punkte", and missing
 * points read as 0. The check for NO_AMOUNT comes first, so such a row shows only its message and
 * date.
 */
const ActivityRow = ({ activity }: { activity: Activity }) => (
  <>
    <View styleName="md-gutter">
      <Subtitle>{activity.message}</Subtitle>
      <View styleName="horizontal space-between">
        <Caption>{activity.created}</Caption>
        {activity.activity_class === NO_AMOUNT ? null : (
          <Caption>
            {`${activity.activity_class === 0 ? '+' : '-'}${activity.points ?? 0} Punkte`}
          </Caption>
        )}
      </View>
    </View>
    <Divider styleName="line" />
  </>
);

function ShopCustomerRelationship(props: ScreenProps) {
  // The shop is used below without a null check, so this component relies on a route that carries
  // one.
  const { shop } = getRouteParams<{ shop: { value: string | number; title?: string } }>(props);
  const dispatch = useAppDispatch();
  const isLoggedIn = useSelector(isAuthenticated);
  const relationships = useSelector((state) => getShopCustomerRelationships(state));
  // Both ids are turned into text because the route may hold a number or a string; 12 and "12" are
  // the same shop.
  const relationship = relationships.find(
    (entry) => String(entry.shop.value) === String(shop.value),
  );
  const rewards = useSelector((state) => getFetchedShopBounties(state, shop.value));
  const activities = useSelector((state) => getShopActivities(state, shop.value));
  // False while the relationships are still loading as well as when the member has none here.
  // Checking the login too keeps the history hidden from a guest even if the store still holds
  // relationships.
  const hasRelationship = isLoggedIn && relationship !== undefined;

  // These two build the loads without dispatching them, so the hooks below and the refresh use the
  // same requests.
  const loadRewards = () => fetchShopBounties(shop.value);
  const loadHistory = () => fetchActivityFeed(shop.value);
  useLoadWhenDue(getShopCustomerRelationships, fetchShopCustomerRelationships, isLoggedIn);
  useLoadWhenDue((state) => getFetchedShopBounties(state, shop.value), loadRewards);
  // The condition turns true in a later render, when the relationships have arrived, so this load
  // follows the first one.
  useLoadWhenDue((state) => getShopActivities(state, shop.value), loadHistory, hasRelationship);

  // Waits until running interactions have ended. The conditions are those of the render that
  // created this function, so a relationship that first arrives through this refresh gets its
  // history from the hook above.
  const refresh = () =>
    afterInteractions(() => {
      if (isLoggedIn) dispatch(fetchShopCustomerRelationships());
      dispatch(loadRewards());
      if (hasRelationship) dispatch(loadHistory());
    });

  // The pull-down indicator follows rewards and activities, not the relationships. Points and
  // visits read 0 both for a member without a relationship here and until the relationships have
  // loaded.
  return (
    <Screen>
      <ScrollView
        refreshControl={
          <RefreshControl refreshing={isBusy(rewards) || isBusy(activities)} onRefresh={refresh} />
        }
      >
        <View styleName="lg-gutter">
          <Heading styleName="h-center sm-gutter-bottom">{shop.title ?? ''}</Heading>
          {isLoggedIn && getListState(relationships) === 'failed' ? (
            <LoadFailedRow onRetry={refresh} />
          ) : isLoggedIn ? (
            <>
              <Text styleName="h-center">{`${relationship?.points ?? 0} Punkte`}</Text>
              <Text styleName="h-center">{`${relationship?.checkin_count ?? 0} Besuche`}</Text>
            </>
          ) : null}
        </View>
        {hasExtension('marivo.leaderboard') ? (
          <PelnaButton
            iconName="highscore"
            defaultIcon="equalizer"
            onPress={() => navigateTo('marivo.leaderboard.LeaderboardScreen', { shop })}
          >
            <Text>Highscore</Text>
          </PelnaButton>
        ) : null}
        <Section caption="Prämien" list={rewards} onRetry={refresh}>
          <PlainList
            data={rewards}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <ListBountiesView bounty={item} />}
            scrollEnabled={false}
          />
        </Section>
        {hasRelationship ? (
          <Section caption="Verlauf" list={activities} onRetry={refresh}>
            <PlainList
              data={activities}
              keyExtractor={({ uuid, id }) => String(uuid ?? id)}
              renderItem={({ item }) => <ActivityRow activity={item} />}
              scrollEnabled={false}
            />
          </Section>
        ) : null}
      </ScrollView>
    </Screen>
  );
}

/** What the member has at one shop. */
export const ShopCustomerRelationshipScreen = needsRecord('shop', ShopCustomerRelationship);

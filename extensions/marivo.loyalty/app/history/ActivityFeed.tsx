/*
 * Draws the points history as a list that can be pulled to reload and grows by ten rows at a time.
 * The entries come from the prop or, without it, from a store selector, and are cut down to those
 * with a receipt when asked. A load waits for running interactions, dispatches the fetch action
 * and ends the first-load state whether it worked or not. The load status is read from the uncut
 * entries and decides between spinner, failure with retry and placeholder.
 */
import { type ReactElement, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { RefreshControl } from '~/extensions/marivo.core-ui/app/components/RefreshControl';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import {
  Caption,
  connectStyle,
  hasLargeText,
  PlainList,
  Spinner,
  type Style,
  Text,
  Touchable,
  useOnOpen,
  View,
} from '~/platform/kit';
import { getListState, isBusy, isError } from '~/platform/resource-store';
import { ext } from '../const';
import { ListFailure } from '../shared/ListFailure';
import { formatBackendDate } from '../shared/parseBackendDate';
import { useSeparator } from '../shared/useSeparator';
import { fetchActivityFeed } from '../state/actions';
import { getAllActivities } from '../state/selectors';
import type { Activity } from '../state/types';
import { getActivityAmount, hasReceipt, openReceiptDetails } from './activities';

export interface ActivityFeedProps {
  /** The entries, with their load status; else the selector's, else the member's whole history. */
  activities?: Activity[];
  getActivities?: (state: unknown) => Activity[];
  /** Gives the action that loads the entries. */
  fetchActivities?: (() => AppAction) | null;
  /** "receipt" lists only entries with a receipt. */
  activityKind?: string;
  /** Points for one euro: shows the amounts as money. */
  conversionRatio?: number;
  /**
   * Called as a plain function while the list renders, not mounted as a component, so hooks inside
   * it would count as hooks of the list view.
   */
  renderHeaderComponent?: () => ReactElement | null;
  testID?: string;
}

const PAGE = 10;

interface RowProps {
  activity: Activity;
  opensReceipt: boolean;
  conversionRatio: number;
  style: Style;
}

function ActivityRow({ activity, opensReceipt, conversionRatio, style }: RowProps) {
  // An entry without a shop gives an empty name, which drops the shop line and makes the amount
  // read as plain points or stamps.
  const shopName = activity.customer_relationship?.shop?.title ?? '';
  const amount = getActivityAmount(activity, { shopName, conversionRatio });
  const date = (
    <Caption>{formatBackendDate(activity.created, getDateFormat().datetimeHHmm)}</Caption>
  );
  // With large text the date moves under the message, as both would not fit side by side.
  const isDateBelow = hasLargeText();
  const row = (
    <View style={style.itemWrapper}>
      <View styleName="flexible">
        <Text styleName="bold" style={style.message}>
          {activity.message}
        </Text>
        {shopName ? <Text>{shopName}</Text> : null}
        {amount ? <Text>{amount}</Text> : null}
        {isDateBelow ? date : null}
      </View>
      {isDateBelow ? null : date}
      {opensReceipt ? (
        <PelnaIcon defaultIcon="right-arrow" color={style.touchableIconColor} />
      ) : null}
    </View>
  );
  return opensReceipt ? (
    <Touchable onPress={() => openReceiptDetails(activity)}>{row}</Touchable>
  ) : (
    row
  );
}

/** Shows the entries page by page; a load that brings other first entries starts over. */
function usePages(entries: Activity[]) {
  // Only the first ten ids identify the list, so entries added further down keep the pages already
  // opened, while a new entry at the top changes the key.
  const firstPage = entries.slice(0, PAGE).map(({ uuid, id }) => uuid ?? id);
  const key = firstPage.join();
  const [pages, setPages] = useState({ key, count: 1 });
  // Setting state during render makes React discard this pass and render again at once, so the old
  // page count is not drawn with the new entries. The comparison is needed to end that loop.
  if (pages.key !== key) setPages({ key, count: 1 });
  return {
    shown: useMemo(() => entries.slice(0, pages.count * PAGE), [entries, pages.count]),
    // With 25 entries the count goes from 1 to 3, showing 10, 20 and then 25 rows. At 3 the test
    // 30 < 25 fails, so reaching the end again changes nothing.
    showMore() {
      if (pages.count * PAGE < entries.length) setPages({ key, count: pages.count + 1 });
    },
  };
}

function ActivityFeedView({
  activities,
  getActivities = getAllActivities,
  fetchActivities,
  activityKind = 'all',
  conversionRatio = 0,
  renderHeaderComponent,
  testID = 'activityFeed',
  style,
}: ActivityFeedProps & { style: Style }) {
  const dispatch = useAppDispatch();
  const stored = useSelector(getActivities);
  const all = activities ?? stored;
  const onlyReceipts = activityKind === 'receipt';
  // Without the filter this is the very array that was given, and the memo keeps the filtered one
  // stable between renders, on which the memo in usePages depends.
  const entries = useMemo(() => (onlyReceipts ? all.filter(hasReceipt) : all), [all, onlyReceipts]);
  const { shown, showMore } = usePages(entries);
  const [isFirstLoad, setFirstLoad] = useState(true);

  // Null and a missing prop both fall back to the member's whole history.
  const fetch = () =>
    typeof fetchActivities === 'function' ? fetchActivities() : fetchActivityFeed();
  const load = () =>
    afterInteractions(async () => {
      // The list shows by itself what became of the load.
      await Promise.resolve(dispatch(fetch())).catch(() => undefined);
      // Reached after a failed load too, because the rejection is swallowed above. Otherwise the
      // spinner would hide the failure and its retry button.
      setFirstLoad(false);
    });
  useOnOpen(() => {
    // Cancelling the task on close keeps a load that is still waiting for interactions from
    // starting for a list that is gone.
    const task = load();
    return () => task.cancel();
  });
  useLoadWhenDue((state) => activities ?? getActivities(state), fetch, !isFirstLoad);

  const drawSeparator = useSeparator(style.dividerStyle);
  // The status is asked of the uncut entries, since filter returns a new array. The first-load
  // flag covers the time before the fetch is dispatched, when an empty list would otherwise show
  // the placeholder.
  const isLoading = isFirstLoad || isBusy(all);
  return (
    <PlainList
      testID={testID}
      data={shown}
      hasFailed={isError(all) && !isLoading}
      keyExtractor={({ uuid, id }: Activity) => uuid ?? id}
      renderItem={({ item }: { item: Activity }) => (
        <ActivityRow
          activity={item}
          opensReceipt={onlyReceipts || hasReceipt(item)}
          conversionRatio={conversionRatio}
          style={style}
        />
      )}
      ItemSeparatorComponent={drawSeparator}
      ListHeaderComponent={renderHeaderComponent?.()}
      ListEmptyComponent={
        isLoading ? null : getListState(all, entries) === 'failed' ? (
          <ListFailure onRetry={load} />
        ) : (
          <Text styleName="h-center lg-gutter">{I18n.t(ext('activityFeed.placeholder'))}</Text>
        )
      }
      ListFooterComponent={
        isLoading && !isError(all) ? <Spinner styleName="lg-gutter-vertical" /> : null
      }
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={load} style={style.refreshControl} />
      }
      onEndReached={showMore}
      onEndReachedThreshold={0.3}
    />
  );
}

/** The member's points history. */
export const ActivityFeed = connectStyle(ext('ActivityFeed'))(ActivityFeedView);

/*
 * Draws a list of rewards from whatever action and selector it is given, on a screen of its own or
 * inside a page that scrolls. The chosen filter lives in lastFilter, outside the store and shared
 * by all such lists: applyFilter writes it, the selector reads its key and a reload sends its
 * text. Records then pass through the category filter and, where the settings ask for it, the
 * sorting by reach. The head of the list carries the filter, the caller's header and the spinner,
 * so these stay visible while there are no rows.
 */
import { type ReactElement, type Ref, useCallback, useMemo, useState } from 'react';
import type { FlatList } from 'react-native';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { GenericFilter } from '~/extensions/marivo.pelnova/app/components/GenericFilter';
import type {
  FilterDefinition,
  FilterSettings,
} from '~/extensions/marivo.pelnova/app/components/genericFilter/types';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { useRefresh } from '~/extensions/marivo.pelnova/app/services/requests/useRefresh';
import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { connectStyle, PlainList, Spinner, type Style, View } from '~/platform/kit';
import { getListState, isBusy, isError, isInitialized } from '~/platform/resource-store';
import { ext } from '../../const';
import { ListFailure } from '../../shared/ListFailure';
import { Unchanged } from '../../shared/Unchanged';
import { useSeparator } from '../../shared/useSeparator';
import type { Bounty, BountyList as BountyRecord } from '../../state/types';
import { ListBountiesView, type RewardRowOptions } from './ListBountiesView';
import { lastFilter } from './lastFilter';
import { sortBountiesByReachability } from './sortBountiesByReachability';

/**
 * fetchBounties and getBounties belong together: the selector has to read the records that the
 * action loads, or the list would wait for rewards that arrive elsewhere.
 */
interface Props extends RewardRowOptions {
  /** Loads the rewards; with filters it gets the filter. */
  fetchBounties: (query?: { filter: string }) => AppAction;
  /** With filters it gives the rewards of the one with this key. */
  getBounties: (state: unknown, filterKey: string) => Bounty[] | BountyRecord;
  filters?: FilterDefinition[];
  filterSettings?: FilterSettings;
  /**
   * The state is held by the parent, which has to change it in toggleFilter; this list just hands
   * both to the filter.
   */
  isFilterCollapsed?: boolean;
  toggleFilter?: () => void;
  /** Shows only the rewards of this category. */
  categoryName?: string;
  /** The rewards of a shop are first loaded by whoever shows them. */
  shopId?: string | number;
  /** Without it the list stands in the scroll view around it. */
  scrollEnabled?: boolean;
  renderListHeaderComponent?: ReactElement | (() => ReactElement | null);
  renderNoBountiesComponent?: () => ReactElement | null;
  listRef?: Ref<FlatList<Bounty>>;
  style: Style;
}

const NO_FILTERS: FilterDefinition[] = [];
/**
 * One shared array, so that the memo in useRewards holds while there are no rewards. A new [] on
 * each render would make it filter and sort again.
 */
const NO_REWARDS: Bounty[] = [];

const getKey = ({ id }: Bounty) => String(id);

function useRewards({ getBounties, categoryName }: Props) {
  // The key is read each time the selector runs. A change of lastFilter alone redraws nothing; it
  // shows with the next render or store change.
  const records = useSelector((state: unknown) => getBounties(state, lastFilter.getKey()));
  // useState keeps the value of the first render, so the order of the rows doesn't switch if the
  // setting changes while the list is open.
  const [sortsByReach] = useState(
    useSelector((state) =>
      Boolean(getPelnaSettings(state, 'loyalty')?.location_point_pool_enabled),
    ),
  );
  // Selectors may give a plain array or a record of lists. Of a record, only the in_shop rewards
  // are shown, and none if it has no such list.
  const all = Array.isArray(records) ? records : (records.in_shop ?? NO_REWARDS);
  const rewards = useMemo(() => {
    const shown = categoryName ? all.filter(({ category }) => category === categoryName) : all;
    return sortsByReach ? sortBountiesByReachability(shown) : shown;
  }, [all, categoryName, sortsByReach]);
  return { records, rewards };
}

function BountyListView(props: Props) {
  const {
    fetchBounties,
    getBounties,
    filters = NO_FILTERS,
    filterSettings: { isCollapsible = false, autoChangeTrigger = true } = {},
    isFilterCollapsed = true,
    toggleFilter,
    shopId,
    scrollEnabled = false,
    renderListHeaderComponent = null,
    renderNoBountiesComponent,
    newBountyLayout,
    showBountyShopInList,
    bountyPreviewImage,
    redeemButtonPosition,
    listRef,
    style,
  } = props;
  const dispatch = useAppDispatch();
  const { records, rewards } = useRewards(props);
  // Lists of a shop show no filter, even when filters are passed in.
  const hasFilters = filters.length > 0 && !shopId;
  const state = getListState(records, rewards);
  const isLoading = state === 'loading';

  // The filter must be set before the dispatch: the store changes that follow make the selector
  // run, and it would still look under the old key. Called without a filter, it uses '{}'.
  const applyFilter = (filter = '{}') => {
    afterInteractions(() => {
      lastFilter.set(filter);
      dispatch(fetchBounties({ filter }));
    });
  };

  // Used for refreshing and for due loads alike, so both repeat the filter last chosen instead of
  // falling back to all rewards.
  const reload = () =>
    hasFilters ? fetchBounties({ filter: lastFilter.getText() }) : fetchBounties();
  const refresh = useRefresh(reload);
  // A plain list loads at once and a shop's list not at all. With filters the condition is false
  // until the records are initialised, which keeps this hook from sending a second first request
  // beside the filter's own. From then on due reloads go out from here.
  useLoadWhenDue(
    (state) => getBounties(state, lastFilter.getKey()),
    reload,
    // The filter asks for its first rewards itself.
    !shopId && (!hasFilters || isInitialized(records)),
  );

  // The rows are memoised, so the callback and the props it passes should stay the same between
  // renders. An option added to the rows has to go into the dependencies too, or they would keep
  // its old value.
  const renderItem = useCallback(
    ({ item }: { item: Bounty }) => (
      <ListBountiesView
        bounty={item}
        newBountyLayout={newBountyLayout}
        showBountyShopInList={showBountyShopInList}
        bountyPreviewImage={bountyPreviewImage}
        redeemButtonPosition={redeemButtonPosition}
      />
    ),
    [newBountyLayout, showBountyShopInList, bountyPreviewImage, redeemButtonPosition],
  );
  const drawSeparator = useSeparator(style.dividerStyle);
  // Shown only when there are no rows and nothing is loading. A failure offers a retry through the
  // same refresh as pulling the list; otherwise the caller's own view appears, if it gave one.
  const empty =
    state === 'failed' ? (
      <ListFailure onRetry={refresh.onRefresh} />
    ) : (
      renderNoBountiesComponent?.()
    );
  const header = (
    <>
      {hasFilters && (
        <View styleName={isFilterCollapsed ? '' : 'content'}>
          <GenericFilter
            filters={filters}
            isCollapsed={isFilterCollapsed}
            isCollapsible={isCollapsible}
            autoChangeTrigger={autoChangeTrigger}
            onFilterChange={applyFilter}
            toggleFilter={toggleFilter}
            loadingInProgress={isBusy(records)}
          />
        </View>
      )}
      {typeof renderListHeaderComponent === 'function'
        ? renderListHeaderComponent()
        : renderListHeaderComponent}
      {isLoading && <Spinner size="large" styleName="md-gutter-vertical" />}
    </>
  );
  // While loading, the empty view is null because the header already shows a spinner.
  // scrollEnabled stands after the spread of refresh, so the value from the props wins.
  return (
    <Unchanged>
      <PlainList
        ref={listRef}
        data={rewards}
        // Where the list is part of a page, that says so for all of it.
        hasFailed={scrollEnabled && isError(records) && !isLoading}
        keyExtractor={getKey}
        renderItem={renderItem}
        ItemSeparatorComponent={drawSeparator}
        ListHeaderComponent={header}
        ListEmptyComponent={isLoading ? null : empty}
        {...refresh}
        scrollEnabled={scrollEnabled}
      />
    </Unchanged>
  );
}

/** The rewards, with a filter where there is one. */
export const BountyList = connectStyle(ext('BountyList'))(BountyListView);

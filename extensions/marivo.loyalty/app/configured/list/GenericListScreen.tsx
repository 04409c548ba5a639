import { useCallback, useEffect, useRef, useState } from 'react';
import { RefreshControl } from '~/extensions/marivo.core-ui/app/components/RefreshControl';
import { SortManager } from '~/extensions/marivo.core-ui/app/services/SortManager';
import type { SortSettings } from '~/extensions/marivo.core-ui/app/services/sortValue';
import type { FilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/types';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { Navigation, Route } from '~/extensions/trellik.navigation/app/types';
import { os } from '~/platform/device/system';
import {
  connectStyle,
  EmptyStateView,
  hasLargeText,
  PlainList,
  Screen,
  type SheetRef,
  type Style,
} from '~/platform/kit';
import { ext } from '../../const';
import { GenericTree } from '../GenericTree';
import type { GenericComponentNode } from '../treeComponents';
import { getUiComponent } from '../uiComponents';
import { useScreenProps } from '../useScreenProps';
import { FilterManager } from './FilterManager';
import { ListActionBar } from './ListActionBar';
import { ListFilterSheet } from './ListFilterSheet';
import { ListSortSheet } from './ListSortSheet';
import { useGenericList } from './useGenericList';

interface OwnProps {
  navigation?: Navigation;
  route?: Route;
  configurationKey?: string;
  /** Whether the tab that shows the list is selected; only for lists in tabs. */
  isActiveInTab?: boolean;
}

interface Props extends OwnProps {
  configurationKey: string;
  /** Names the data source. */
  dataType?: string;
  /** Names the component that draws a row. */
  uiComponentName?: string;
  itemProps?: object;
  pageSize?: number;
  numColumns?: number;
  onEndReachedThreshold?: number;
  filters?: FilterDefinition[];
  sorting?: SortSettings;
  /** Stands above the rows. */
  componentsList?: GenericComponentNode[];
  shortcut?: Shortcut;
  dataNotAvailableText?: string;
  dataErrorText?: string;
  style: Style;
}

const NO_COMPONENTS: GenericComponentNode[] = [];
const NO_FILTERS: FilterDefinition[] = [];
const NO_SHORTCUT = {} as Shortcut;
const ROOM_FOR_BAR = { paddingBottom: 40 };

const isVisibleFilter = ({ visible }: FilterDefinition) => visible !== false;

function GenericListScreenView({
  configurationKey,
  dataType = '',
  uiComponentName,
  itemProps,
  pageSize = 15,
  numColumns = 1,
  onEndReachedThreshold = 0.5,
  filters: configuredFilters,
  sorting,
  componentsList,
  shortcut = NO_SHORTCUT,
  dataNotAvailableText = I18n.t(ext('genericListScreen.dataNotAvailableText')),
  dataErrorText = I18n.t(ext('genericListScreen.dataErrorText')),
  isActiveInTab = true,
  style,
}: Props) {
  const filters = Array.isArray(configuredFilters) ? configuredFilters : NO_FILTERS;
  const list = useGenericList({
    configurationKey,
    dataType,
    pageSize,
    isVisible: isActiveInTab,
    waitsForFilter: filters.length > 0,
  });
  const [isHeaderLoading, setHeaderLoading] = useState(false);
  const isRefreshing = list.isLoading || isHeaderLoading;

  const filterSheet = useRef<SheetRef>(null);
  const sortSheet = useRef<SheetRef>(null);
  // From behind another tab they would still take the back button.
  useEffect(() => {
    if (isActiveInTab) return;
    filterSheet.current?.close();
    sortSheet.current?.close();
  }, [isActiveInTab]);
  const refreshHeader = useRef(() => {});
  const keepRefresh = useCallback((refresh: () => void) => {
    refreshHeader.current = refresh;
  }, []);

  const Row = getUiComponent(uiComponentName);
  const drawRow = useCallback(
    (row: { item: unknown; index: number; separators: object }) =>
      Row ? <Row {...itemProps} {...row} /> : null,
    [Row, itemProps],
  );

  const drawEmptyState = () => {
    if (isRefreshing || list.isPending) return null;
    return list.hasFailed ? (
      <LoadFailedView
        icon="close"
        message={dataErrorText}
        onRetry={list.load}
        style={style.emptyState}
      />
    ) : (
      <EmptyStateView icon="about" message={dataNotAvailableText} style={style.emptyState} />
    );
  };

  const columns = hasLargeText() ? 1 : numColumns;
  const hasFilterButton = filters.some(isVisibleFilter);
  const hasSorting = Boolean(sorting?.sortFields);
  const hasBar = hasFilterButton || hasSorting;
  return (
    <Screen testID={`genericListScreen.${configurationKey}`} style={style.screen}>
      {hasBar ? (
        <ListActionBar
          onFilterPress={hasFilterButton ? () => filterSheet.current?.expand() : undefined}
          isFiltered={FilterManager.isActive(configurationKey)}
          onSortPress={hasSorting ? () => sortSheet.current?.expand() : undefined}
          isSorted={SortManager.isActive(configurationKey)}
          style={style}
        />
      ) : null}
      <PlainList
        key={`${dataType}.${columns}`}
        data={list.rows}
        renderItem={drawRow}
        numColumns={columns}
        initialNumToRender={15}
        windowSize={11}
        removeClippedSubviews
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          style.contentContainerStyle,
          hasBar && os() === 'android' && ROOM_FOR_BAR,
        ]}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing && !list.isLoadingNext}
            onRefresh={() => {
              list.load();
              refreshHeader.current();
            }}
          />
        }
        loading={list.isLoading}
        hasFailed={list.hasFailed}
        onLoadMore={list.loadNext}
        onEndReachedThreshold={onEndReachedThreshold}
        ListHeaderComponent={
          <GenericTree
            components={Array.isArray(componentsList) ? componentsList : NO_COMPONENTS}
            shortcut={shortcut}
            onLoadStatusChange={setHeaderLoading}
            onFetchFunctionReceived={keepRefresh}
          />
        }
        ListEmptyComponent={drawEmptyState()}
      />
      {filters.length > 0 ? (
        <ListFilterSheet
          ref={filterSheet}
          filters={filters}
          isLoading={isRefreshing}
          onFilterChange={(filter) => {
            FilterManager.setFilter(configurationKey, filter || '{}');
            filterSheet.current?.close();
            list.loadLater();
          }}
          style={style.bottomSheet}
        />
      ) : null}
      {sorting?.sortFields ? (
        <ListSortSheet
          ref={sortSheet}
          settings={sorting}
          current={SortManager.get(configurationKey)}
          onSort={(value) => {
            SortManager.set(configurationKey, value);
            sortSheet.current?.close();
            list.loadLater();
          }}
        />
      ) : null}
    </Screen>
  );
}

const Connected = connectStyle(ext('GenericListScreen'))(GenericListScreenView);

/** A list whose rows, filters and orders the backend's settings name. */
export function GenericListScreen(props: OwnProps) {
  return <Connected {...props} {...useScreenProps(props)} />;
}

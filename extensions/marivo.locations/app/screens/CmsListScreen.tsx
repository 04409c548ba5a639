import { Component, type ReactNode } from 'react';
import type { FlatListProps } from 'react-native';
import { GenericFilter } from '~/extensions/marivo.pelnova/app/components/GenericFilter';
import type { FilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/types';
import { isCollectionValid } from '~/extensions/marivo.pelnova/app/services/responses';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { animateLayout } from '~/extensions/trellik.layouts/app/services/animateLayout';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { afterInteractions } from '~/platform/device/interactions';
import {
  DropDownMenu,
  EmptyStateView,
  PlainList,
  RefreshControl,
  Spinner,
  type Style,
  View,
} from '~/platform/kit';
import { isBusy, isInitialized, type Scalar, shouldRefresh } from '~/platform/resource-store';
import type { CurrentLocationProps } from '../components/CurrentLocation';
import { MapList } from '../components/MapList';
import { CATEGORIES_SCHEMA, ext, PLACES_SCHEMA } from '../const';
import { type FetchOptions, getPlacesQuery, getSelectionQuery } from '../services/getPlacesQuery';
import type { PlacesShortcutSettings } from '../services/placesSettings';
import { hasLocationChanged } from '../services/position';
import { debounce, throttle } from '../services/timers';
import type { Category, Place, StoredPosition } from '../types';
import { createMapDispatchToProps, createMapStateToProps } from './placesProps';

type Query = Record<string, Scalar>;

/** Asks the list around the map to show itself, or the map with a place. */
export type ToggleMapView = (change?: { source?: 'mapSearch'; place?: Place }) => void;

export interface CmsListScreenProps
  extends ScreenProps,
    CurrentLocationProps,
    Omit<PlacesShortcutSettings, 'clusterExtent'> {
  screenId?: string;
  title: string;
  clusterExtent: number;
  /** The categories on offer are its children. */
  parentCategoryId?: string;
  categories: Category[];
  selectedCategory: Partial<Category>;
  /** With any, the places are chosen by filter and not by category. */
  filters: FilterDefinition[];
  activeFilter: string;
  /** The places of the choice, with their load status. */
  data: Place[];
  featuredData: Place[];
  latestLocation: StoredPosition;
  /** The place that the map opens at. */
  selectedPlace?: Place;
  toggleMapView?: ToggleMapView;
  find(schema: string, tag: string, params: { query: Query }): Promise<unknown>;
  next(data: Place[]): Promise<unknown>;
  setScreenState(screenId: string | undefined, state: object): unknown;
  style: Style;
}

export interface CmsListScreenState {
  /** What stands in the search field; the list follows a little later. */
  searchText: string;
  showSearchField: boolean;
}

interface ContentOptions {
  mapView?: boolean;
  /** Puts a search field on the map. */
  renderSearchBox?: boolean;
}

const SEARCH_PAUSE = 1000;
const REQUEST_INTERVAL = 500;

/**
 * Base of the screens that list the client's places: what is chosen, searched, loaded and shown
 * instead of a list. A subclass draws the rows, the surroundings and the card of a place on the map.
 */
export abstract class CmsListScreen<
  Props extends CmsListScreenProps = CmsListScreenProps,
  State extends CmsListScreenState = CmsListScreenState,
> extends Component<Props, State> {
  static createMapStateToProps = createMapStateToProps;
  static createMapDispatchToProps = createMapDispatchToProps;

  static getInitialRegion(places: Place[]) {
    const [longitude, latitude] = places[0]?.address?.location?.coordinates ?? [];
    return latitude && longitude
      ? { latitude: Number(latitude), longitude: Number(longitude) }
      : undefined;
  }

  /** Requests go out one after the other, so that the last answer belongs to the last request. */
  private requests: Promise<unknown> = Promise.resolve();
  private isCheckPending = false;
  private mayLoadMore = true;

  constructor(props: Props) {
    super(props);
    this.state = { searchText: '', showSearchField: false } as State;
    for (const name of CALLBACKS) (this as Record<string, any>)[name] = this[name].bind(this);
  }

  override componentDidMount() {
    this.checkPermissionStatus();
    afterInteractions(() => this.refreshInvalidContent(this.props, true));
  }

  override componentDidUpdate(previous: Props, previousState: State) {
    if (previousState.searchText !== this.state.searchText) {
      this.fetchData(this.getFetchDataOptions(this.props));
    }
    if (this.isCheckPending) return;
    this.isCheckPending = true;
    afterInteractions(() => {
      this.isCheckPending = false;
      this.refreshInvalidContent(previous);
    });
  }

  /** The next visit starts without a search, so its list must not be the results of this one. */
  override componentWillUnmount() {
    this.saveSearchLater.cancel();
    if (this.state.searchText) this.saveScreenState({ searchText: '' });
  }

  abstract renderData(): ReactNode;
  abstract renderRow(place: Place, index: number): ReactNode;
  abstract renderSelectedMarkerView(placeId: string): ReactNode;

  isFilterEnabled() {
    return this.props.filters.length > 0;
  }

  getFetchDataOptions(props: Props): FetchOptions {
    const { sortField, sortOrder, pagination, activeFilter, selectedCategory } = props;
    const selection = this.isFilterEnabled()
      ? { filter: activeFilter }
      : { category: selectedCategory };
    return { sortField, sortOrder, pagination, ...selection };
  }

  getQueryParams(options: FetchOptions): Query {
    return getPlacesQuery(options, {
      isFilterEnabled: this.isFilterEnabled(),
      searchText: this.state.searchText,
      position: this.props.currentLocation,
    });
  }

  fetchData = throttle((options: FetchOptions) => {
    const load = () => this.props.find(PLACES_SCHEMA, '', { query: this.getQueryParams(options) });
    this.requests = this.requests.then(load).catch(() => undefined);
  }, REQUEST_INTERVAL);

  fetchFeaturedData = debounce((options: FetchOptions) => {
    const selection = getSelectionQuery(options, this.isFilterEnabled(), 'categoryId');
    this.props.find(PLACES_SCHEMA, 'featured', { query: { featured: 'True', ...selection } });
  }, REQUEST_INTERVAL);

  fetchCategories() {
    const { parentCategoryId, showAllCategory, find } = this.props;
    if (!parentCategoryId) return;
    const all = String(showAllCategory === 'yes');
    find(CATEGORIES_SCHEMA, '', { query: { parent_category: parentCategoryId, all } });
  }

  refreshData() {
    const options = this.getFetchDataOptions(this.props);
    this.fetchData(options);
    this.fetchFeaturedData(options);
  }

  loadMore() {
    this.props.next(this.props.data);
  }

  handleListEndReached() {
    if (!this.mayLoadMore) return;
    this.mayLoadMore = false;
    afterInteractions(() => this.loadMore());
  }

  /** Loads what is missing or due, and whatever the previous props would have shown otherwise. */
  refreshInvalidContent(previous: Props = this.props, isInitial = false) {
    const { sortField, currentLocation, data, featuredData } = this.props;
    if (!this.isFilterEnabled() && !this.hasCategory(isInitial)) return;
    if (sortField === 'location' && currentLocation === undefined) return;

    const options = this.getFetchDataOptions(this.props);
    if (shouldRefresh(data) || this.hasOrderChanged(previous)) this.fetchData(options);
    if (shouldRefresh(featuredData)) this.fetchFeaturedData(options);
  }

  /** Whether a category is chosen; else sees to it that one will be. */
  private hasCategory(isInitial: boolean): boolean {
    const { categories, parentCategoryId } = this.props;
    if (isBusy(categories)) return false;
    if (parentCategoryId && shouldRefresh(categories, isInitial)) {
      this.fetchCategories();
      return false;
    }
    if (categories.length === 0) return false;
    if (this.isSelectedCategoryValid()) return true;
    this.onCategorySelected(categories[0]);
    return false;
  }

  private hasOrderChanged(previous: Props): boolean {
    const { activeFilter, sortField, sortOrder, currentLocation } = this.props;
    // Compared with the place known before: another screen may learn a newer one at any time.
    const hasMoved =
      currentLocation != null &&
      currentLocation !== previous.currentLocation &&
      hasLocationChanged(previous.latestLocation, currentLocation.coords);
    return (
      hasMoved ||
      sortField !== previous.sortField ||
      sortOrder !== previous.sortOrder ||
      (this.isFilterEnabled() && activeFilter !== previous.activeFilter)
    );
  }

  private saveScreenState(changes: object = {}) {
    const { selectedCategory, sortField, sortOrder, activeFilter, screenId } = this.props;
    this.props.setScreenState(screenId, {
      selectedCategoryId: selectedCategory.id,
      sortField,
      sortOrder,
      searchText: this.state.searchText,
      activeFilter,
      ...changes,
    });
  }

  private saveSearchLater = debounce(() => this.onSearchTextChanged(), SEARCH_PAUSE);

  onCategorySelected({ id }: Category) {
    if (id !== this.props.selectedCategory.id) this.saveScreenState({ selectedCategoryId: id });
  }

  onFilterChangeHandler(activeFilter = '{}') {
    this.saveScreenState({ activeFilter });
  }

  onHandleText(searchText: string) {
    this.setState({ searchText });
    this.saveSearchLater();
  }

  /** Lets the list follow the search field. */
  onSearchTextChanged() {
    this.saveSearchLater.cancel();
    this.saveScreenState();
  }

  onCancel() {
    animateLayout();
    this.setState({ searchText: '', showSearchField: false }, () => this.onSearchTextChanged());
  }

  checkPermissionStatus({ sortField, currentLocation, checkPermissionStatus } = this.props) {
    if (sortField === 'location' && !currentLocation) checkPermissionStatus?.();
  }

  /** Also allows the next page once the one before has arrived. */
  isDataReady(): boolean {
    const { data } = this.props;
    const isReady = isInitialized(data) && !isBusy(data);
    if (isReady) this.mayLoadMore = true;
    return isReady;
  }

  isSelectedCategoryValid(): boolean {
    const { categories, selectedCategory } = this.props;
    return categories.some(({ id }) => id === selectedCategory.id);
  }

  isFeaturedPlacesRow(index: number): boolean {
    return index === 0 && this.props.featuredData.length > 0;
  }

  shouldRenderPlaceholderView(): boolean {
    const { parentCategoryId, categories, data } = this.props;
    return !(parentCategoryId && isCollectionValid(categories) && isCollectionValid(data));
  }

  renderCategoriesDropDown(styleName?: string): ReactNode {
    const { categories, selectedCategory, style } = this.props;
    if (categories.length <= 1 || !selectedCategory.id) return null;
    return (
      <DropDownMenu
        styleName={styleName}
        options={categories}
        titleProperty="name"
        valueProperty="id"
        selectedOption={selectedCategory}
        onOptionSelected={this.onCategorySelected}
        style={style.categories}
        testID="locations.categories"
      />
    );
  }

  renderGenericFilter(): ReactNode {
    return (
      <GenericFilter
        filters={this.props.filters}
        onFilterChange={this.onFilterChangeHandler}
        loadingInProgress={!this.isDataReady()}
      />
    );
  }

  renderPlaceholderView(): ReactNode {
    const message = this.state.searchText ? 'noResultsFoundMessage' : 'noContentErrorMessage';
    return (
      <EmptyStateView
        icon="error"
        message={I18n.t(ext(`preview.${message}`))}
        style={this.props.style.emptyState}
      />
    );
  }

  /** What stands there instead of the places: a spinner, or that there are none. */
  renderLoading(): ReactNode {
    const { data } = this.props;
    const isLoading = isBusy(data) || !isInitialized(data);
    if (this.shouldRenderPlaceholderView() || (!isLoading && data.length === 0)) {
      return this.renderPlaceholderView();
    }
    return isLoading ? <Spinner styleName="xl-gutter-top" /> : null;
  }

  renderContent(options: ContentOptions = {}): ReactNode {
    return options.mapView ? this.renderMap(options) : this.renderData();
  }

  renderMap({ renderSearchBox = false }: ContentOptions): ReactNode {
    const { data, selectedPlace } = this.props;
    return (
      this.renderLoading() ?? (
        <MapList
          clusterExtent={this.props.clusterExtent}
          currentLocation={this.props.currentLocation}
          enableClustering={this.props.enableClustering}
          enableServerClustering={this.props.enableServerClustering}
          initialRegion={CmsListScreen.getInitialRegion(selectedPlace?.id ? [selectedPlace] : data)}
          renderSelectedMarkerView={this.renderSelectedMarkerView}
          selectedCategory={this.props.selectedCategory}
          toggleMapView={this.props.toggleMapView}
          resetListSearch={() => this.onHandleText('')}
          searchText={this.state.searchText}
          selectedPlace={selectedPlace}
          shouldRenderSearchBox={renderSearchBox}
          activeFilter={this.props.activeFilter}
        />
      )
    );
  }

  renderRefreshControl() {
    const { tintColor, colors, progressBackgroundColor } = this.props.style.refreshControl ?? {};
    return (
      <RefreshControl
        refreshing={false}
        onRefresh={this.refreshData}
        tintColor={tintColor}
        colors={colors && [colors].flat()}
        progressBackgroundColor={progressBackgroundColor}
      />
    );
  }

  renderLocationsList({
    style,
    ListEmptyComponent,
    ...options
  }: Partial<FlatListProps<Place>> = {}): ReactNode {
    const { data } = this.props;
    const isReady = this.isDataReady();
    const hasPlaceholder = this.shouldRenderPlaceholderView();
    const isEmpty = hasPlaceholder || (isReady && data.length === 0);
    const placeholder = ListEmptyComponent ?? (
      <View styleName="xl-gutter-top">{this.renderPlaceholderView()}</View>
    );
    return (
      <PlainList
        onEndReachedThreshold={0.4}
        initialNumToRender={20}
        keyExtractor={(_place, index) => String(index)}
        removeClippedSubviews={false}
        {...options}
        data={data}
        onEndReached={this.handleListEndReached}
        refreshControl={this.renderRefreshControl()}
        renderItem={({ item, index }) => <>{this.renderRow(item, index)}</>}
        ListEmptyComponent={isEmpty ? placeholder : null}
        ListFooterComponent={
          isReady || hasPlaceholder ? null : <Spinner styleName="xl-gutter-top xl-gutter-bottom" />
        }
        style={[{ flex: 1 }, style]}
      />
    );
  }
}

/** Bound to the screen, also where a subclass has its own. */
const CALLBACKS = [
  'refreshData',
  'handleListEndReached',
  'onCategorySelected',
  'onFilterChangeHandler',
  'onHandleText',
  'onCancel',
  'renderSelectedMarkerView',
] as const;

import { Component } from 'react';
import type { FilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/types';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import { getPossibleOrders } from '~/extensions/trellik.cms/app/screens/getContentQuery';
import { SharedList } from '~/extensions/trellik.cms/app/services/SharedList';
import type { ScreenState } from '~/extensions/trellik.cms/app/state/reducer';
import { animateLayout } from '~/extensions/trellik.layouts/app/services/animateLayout';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { afterInteractions } from '~/platform/device/interactions';
import type { Style } from '~/platform/kit';
import {
  getListState,
  isAnswer,
  isBusy,
  isError,
  isInitialized,
  type Scalar,
  shouldRefresh,
} from '~/platform/resource-store';
import type { CurrentLocationProps } from '../components/CurrentLocation';
import { CATEGORIES_SCHEMA, PLACES_SCHEMA } from '../const';
import { type FetchOptions, getPlacesQuery, getSelectionQuery } from '../services/getPlacesQuery';
import type { PlacesShortcutSettings } from '../services/placesSettings';
import { hasLocationChanged, toPoint } from '../services/position';
import { debounce, throttle } from '../services/timers';
import type { Category, Place, StoredPosition } from '../state/types';

type Query = Record<string, Scalar>;

/** Asks the list around the map to show itself, or the map with a place. */
export type ToggleMapView = (change?: { source?: 'mapSearch'; place?: Place }) => void;

export interface PlacesSourceProps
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
  /** The places of the choice or of the search in it, with their load status. */
  data: Place[];
  /** The search whose places these are; the one in the field is ahead of it. */
  listSearch: string;
  /** Keeps the search in place of the screen's state, which several layers may share. */
  onSearch?(searchText: string): void;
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

export interface PlacesSourceState {
  /** What stands in the search field; the list follows a little later. */
  searchText: string;
  showSearchField: boolean;
}

const SEARCH_PAUSE = 1000;
const REQUEST_INTERVAL = 500;

/** Chooses, searches and loads the places of a list. */
export abstract class PlacesSource<
  Props extends PlacesSourceProps = PlacesSourceProps,
  State extends PlacesSourceState = PlacesSourceState,
> extends Component<Props, State> {
  /** Requests go out one after the other, so that the last answer belongs to the last request. */
  private requests: Promise<unknown> = Promise.resolve();
  private shared = new SharedList(PLACES_SCHEMA, 'search');
  private isCheckPending = false;
  /** The props of the last check; what changes while another list is in front counts later. */
  private checked?: Props;
  /** Whether what loads is a further page: then the list says so by itself. */
  protected loadsPage = false;

  constructor(props: Props) {
    super(props);
    this.state = { searchText: '', showSearchField: false } as State;
    bindMethods(this);
  }

  override componentDidMount() {
    this.checkPermissionStatus();
    this.shared.open(this.props.navigation, () => {
      this.shared.startOver(this.state.searchText);
      this.checkContentLater();
    });
    this.checkContentLater();
  }

  override componentDidUpdate(_previous: Props, previousState: State) {
    if (previousState.searchText !== this.state.searchText) {
      this.fetchData(this.getFetchDataOptions(this.props));
    }
    this.checkContentLater();
  }

  /** One check for all changes of a moment. */
  private checkContentLater() {
    if (this.isCheckPending) return;
    this.isCheckPending = true;
    afterInteractions(() => {
      this.isCheckPending = false;
      if (!this.shared.isInFront()) return;
      const { checked } = this;
      this.checked = this.props;
      this.refreshInvalidContent(checked ?? this.props, !checked);
    });
  }

  /** The next visit starts without a search, so its list must not be the results of this one. */
  override componentWillUnmount() {
    this.shared.close();
    this.saveSearchLater.cancel();
    this.saveScreenState({ searchText: '' });
  }

  isFilterEnabled() {
    return this.props.filters.length > 0;
  }

  /** What the places are kept by. */
  private getSelection({ activeFilter, selectedCategory } = this.props) {
    return this.isFilterEnabled() ? activeFilter : selectedCategory.id;
  }

  /** The places; none when they answer something that this screen hasn't asked. */
  getPlaces(): Place[] {
    const { data, listSearch } = this.props;
    const { searchText } = this.state;
    return this.shared.getRows(data, {
      selection: this.getSelection(),
      searches: listSearch ? [searchText || listSearch, listSearch] : [''],
      orders: getPossibleOrders(this.props),
    });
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
    const load = () => {
      this.loadsPage = false;
      this.shared.asks(options.filter ?? options.category?.id, this.state.searchText);
      return this.props.find(PLACES_SCHEMA, '', { query: this.getQueryParams(options) });
    };
    this.requests = this.requests.then(load).catch(() => undefined);
  }, REQUEST_INTERVAL);

  fetchFeaturedData = debounce((options: FetchOptions) => {
    const selection = getSelectionQuery(options, this.isFilterEnabled(), 'categoryId');
    // Without the position the answer would take the distances from the places in the list.
    const point = toPoint(this.props.currentLocation?.coords);
    const order = options.sortField === 'location' && point ? { sort: 'location', point } : {};
    const query = { featured: 'True', ...selection, ...order };
    this.props.find(PLACES_SCHEMA, 'featured', { query });
  }, REQUEST_INTERVAL);

  fetchCategories() {
    const { parentCategoryId, showAllCategory, find } = this.props;
    if (!parentCategoryId) return;
    const all = String(showAllCategory === 'yes');
    find(CATEGORIES_SCHEMA, '', { query: { parent_category: parentCategoryId, all } });
  }

  refreshData() {
    if (!this.isFilterEnabled() && !this.isSelectedCategoryValid()) {
      // Once they are there, the first one is chosen and its places are loaded.
      this.fetchCategories();
      return;
    }
    const options = this.getFetchDataOptions(this.props);
    this.fetchData(options);
    this.fetchFeaturedData(options);
  }

  loadMore() {
    this.loadsPage = true;
    this.shared.asks(this.getSelection(), this.props.listSearch);
    this.props.next(this.props.data);
  }

  handleListEndReached() {
    this.loadMore();
  }

  /** Loads what is missing or due, and whatever the previous props would have shown otherwise. */
  refreshInvalidContent(previous: Props = this.props, isInitial = false) {
    const { sortField, currentLocation, featuredData } = this.props;
    if (!this.isFilterEnabled() && !this.hasCategory(isInitial)) return;
    if (sortField === 'location' && currentLocation === undefined) return;

    const options = this.getFetchDataOptions(this.props);
    const isDue = shouldRefresh(this.getPlaces()) || this.standsByName();
    if (isDue || this.hasOrderChanged(previous)) this.fetchData(options);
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

  /** Whether the nearest places could come first by now. */
  private standsByName(): boolean {
    const { sortField, currentLocation } = this.props;
    const places = this.getPlaces();
    const isSettled = this.isDataReady() && !isError(places);
    const knowsPlace = sortField === 'location' && toPoint(currentLocation?.coords);
    return Boolean(isSettled && knowsPlace && isAnswer(places, { sort: 'name' }));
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

  private saveScreenState({ searchText = this.state.searchText, ...choice }: ScreenState = {}) {
    const { selectedCategory, sortField, sortOrder, activeFilter, screenId } = this.props;
    this.props.setScreenState(screenId, {
      selectedCategoryId: selectedCategory.id,
      sortField,
      sortOrder,
      searchText,
      activeFilter,
      ...choice,
    });
    this.props.onSearch?.(searchText);
  }

  private saveSearchLater = debounce(() => this.onSearchTextChanged(), SEARCH_PAUSE);

  onCategorySelected({ id }: Category) {
    if (id === this.props.selectedCategory.id) return;
    this.shared.startOver(this.state.searchText);
    this.saveScreenState({ selectedCategoryId: id });
  }

  onFilterChangeHandler(activeFilter = '{}') {
    this.shared.startOver(this.state.searchText);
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

  isDataReady(): boolean {
    const places = this.getPlaces();
    return isInitialized(places) && !isBusy(places);
  }

  /** Nothing to show, and not because there is nothing. */
  hasFailed(): boolean {
    const places = this.getPlaces();
    const needed = this.isFilterEnabled() ? [places] : [this.props.categories, places];
    return needed.some((list) => getListState(list) === 'failed');
  }

  isSelectedCategoryValid(): boolean {
    const { categories, selectedCategory } = this.props;
    return categories.some(({ id }) => id === selectedCategory.id);
  }
}

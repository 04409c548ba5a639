import { Component } from 'react';
import type { FilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/types';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import { getPossibleOrders } from '~/extensions/trellik.cms/app/screens/getContentQuery';
import { SharedList } from '~/extensions/trellik.cms/app/services/SharedList';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { afterInteractions } from '~/platform/device/interactions';
import type { Style } from '~/platform/kit';
import { getListState, isBusy, isInitialized, type Scalar } from '~/platform/resource-store';
import type { CurrentLocationProps } from '../components/CurrentLocation';
import { CATEGORIES_SCHEMA, PLACES_SCHEMA } from '../const';
import { type FetchOptions, getPlacesQuery, getSelectionQuery } from '../services/getPlacesQuery';
import type { PlacesShortcutSettings } from '../services/placesSettings';
import { toPoint } from '../services/position';
import { debounce, throttle } from '../services/timers';
import type { Category, Place, StoredPosition } from '../state/types';

type Query = Record<string, Scalar>;

/** Asks the list around the map to show itself, or the map with a place. */
export type ToggleMapView = (change?: { source?: 'mapSearch'; place?: Place }) => void;

export interface PlacesProps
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

export interface PlacesState {
  /** What stands in the search field; the list follows a little later. */
  searchText: string;
  showSearchField: boolean;
}

const REQUEST_INTERVAL = 500;

/** Asks the backend for the places of a list, and tells the answers that are meant for it. */
export abstract class PlacesRequests<
  Props extends PlacesProps,
  State extends PlacesState,
> extends Component<Props, State> {
  /** Requests go out one after the other, so that the last answer belongs to the last request. */
  private requests: Promise<unknown> = Promise.resolve();
  protected shared = new SharedList<Props>(this, PLACES_SCHEMA, 'search', afterInteractions);
  /** Whether what loads is a further page: then the list says so by itself. */
  protected loadsPage = false;

  constructor(props: Props) {
    super(props);
    this.state = { searchText: '', showSearchField: false } as State;
    bindMethods(this);
  }

  /** Loads what is missing or due, and whatever the previous props would have shown otherwise. */
  abstract refreshInvalidContent(previous?: Props, isInitial?: boolean): void;

  checkPermissionStatus(props = this.props) {
    this.shared.askForPosition(props);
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

  loadMore() {
    this.loadsPage = true;
    this.shared.asks(this.getSelection(), this.props.listSearch);
    this.props.next(this.props.data);
  }

  handleListEndReached() {
    this.loadMore();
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
}

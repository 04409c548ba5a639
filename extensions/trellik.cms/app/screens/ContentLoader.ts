/*
 * Decides when a content list loads its categories and records, and which of the stored rows it
 * may show. Mounting and each update lead through SharedList.check to refreshInvalidContent, which
 * takes one step at a time: categories first, then a selected category, then records. Each step
 * changes the store or the props, and the update that follows starts the next check. Lists of the
 * same schema share their rows, so a load of records is announced with `asks` before it is sent,
 * and getRecords lets through only rows that fit this screen's question.
 */
import { Component } from 'react';
import type { Settings } from '~/config';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { AppState, os } from '~/platform/device/system';
import type { Style } from '~/platform/kit';
import { isBusy, type Scalar, sameContent, shouldRefresh } from '~/platform/resource-store';
import type { CurrentLocationProps } from '../components/currentLocation';
import { CATEGORIES_SCHEMA } from '../const';
import { SharedList } from '../services/SharedList';
import type { Category } from '../state/types';
import { type FetchOptions, getContentQuery, getPossibleOrders } from './getContentQuery';

/**
 * Milliseconds without typing before a search goes out: letters at 0 and 300 ms cause one request,
 * at 800 ms.
 */
const SEARCH_PAUSE = 500;

export interface CmsListScreenProps extends ScreenProps, CurrentLocationProps {
  /** The categories on offer, with their load status. */
  categories: Category[];
  /** The records of the chosen category, with their load status. */
  data: unknown[];
  /**
   * May be an object without an id when no record is found, so test the id and not the object.
   */
  selectedCategory?: Partial<Category>;
  parentCategoryId?: string;
  sortField?: string;
  sortOrder?: string;
  isSearchSettingEnabled?: boolean;
  channelId?: string | number;
  screenSettings?: Settings;
  find(schema: string, tag: string, params: object): unknown;
  next(data: unknown[]): unknown;
  clear(schema: string, tag?: string): unknown;
  setScreenState(screenId: string | undefined, state: object): unknown;
  style: Style;
}

export interface CmsListScreenState {
  /** The content schema; every subclass sets it. */
  schema?: string;
  searchEnabled: boolean;
  searchText: string;
}

/** What a content list does about its data: when to load which categories and records. */
export abstract class ContentLoader<
  Props extends CmsListScreenProps,
  State extends CmsListScreenState,
> extends Component<Props, State> {
  /**
   * Undefined until the first change arrives, so that a first "active" doesn't count as a return.
   */
  private appState?: string;
  private appStateListener?: { remove(): void };
  private searchTimer?: ReturnType<typeof setTimeout>;
  private sharedList?: SharedList<Props>;

  constructor(props: Props) {
    super(props);
    // The cast hides that `schema` is still absent; the subclass has to add it before the screen
    // mounts.
    this.state = { searchEnabled: true, searchText: '' } as State;
    bindMethods(this);
  }

  override componentDidMount() {
    this.props.navigation.setOptions(this.getNavBarProps());
    if (!this.state.schema) {
      throw new Error(
        `Invalid Screen state "schema". Screen that extends CMSListScreen must define
         (content) "schema" property in the state.`,
      );
    }
    // Comes after the schema test because the group of lists is looked up by schema. Opening also
    // runs the first check, so requests may start here.
    this.shared.open();
    this.appStateListener = AppState.addEventListener('change', this.handleAppStateChange);
  }

  /**
   * The previous props go unused: SharedList compares with the props of its own last check, so
   * that changes made while another list was in front still count.
   */
  override componentDidUpdate(_previous: Props) {
    this.props.navigation.setOptions(this.getNavBarProps());
    this.shared.check();
  }

  override componentWillUnmount() {
    this.appStateListener?.remove();
    // If this list was in front, closing it hands the turn to the list below, which then checks
    // its own content.
    this.shared.close();
    clearTimeout(this.searchTimer);
  }

  /** Options of the header, set anew after each change. */
  abstract getNavBarProps(): object;

  getFetchDataOptions({ selectedCategory, sortField, sortOrder }: Props): FetchOptions {
    return {
      category: selectedCategory,
      sortField,
      sortOrder,
      searchText: this.state.searchText,
    };
  }

  getQueryParams(options: FetchOptions): Record<string, Scalar> {
    const { channelId, currentLocation } = this.props;
    return getContentQuery(options, {
      channelId,
      searchText: this.state.searchText,
      position: currentLocation,
    });
  }

  /** The schema is known once the subclass is built. */
  private get shared(): SharedList<Props> {
    // One instance serves the screen for life, since SharedList finds itself in its group by
    // identity.
    this.sharedList ??= new SharedList<Props>(this, this.state.schema!, 'query');
    return this.sharedList;
  }

  /** The records; none when they answer something that this screen hasn't asked. */
  getRecords(): unknown[] {
    // While new text waits to be sent, rows for an earlier search still pass if this list is in
    // front. Sorting by location accepts two orders, as the request falls back to "name" without a
    // position.
    return this.shared.getRows(this.props.data, {
      selection: this.props.selectedCategory?.id,
      searches: [this.state.searchText],
      orders: getPossibleOrders(this.props),
    });
  }

  fetchData(options: FetchOptions) {
    // Registered before the request, so that the busy or failed status that follows is shown as
    // this list's own load.
    this.shared.asks(options.category?.id, this.state.searchText);
    this.props.find(this.state.schema!, '', { query: this.getQueryParams(options) });
  }

  fetchCategories() {
    const { parentCategoryId, find } = this.props;
    if (!parentCategoryId) return;
    // The parent's id is also the key under which childCategories keeps the answer. One page of up
    // to 1000 is asked for.
    find(CATEGORIES_SCHEMA, '', {
      query: { 'filter[parent]': parentCategoryId, 'page[limit]': 1000 },
    });
  }

  refreshData() {
    this.fetchData(this.getFetchDataOptions(this.props));
  }

  loadMore() {
    // A further page is a load too: if another list had asked last, its busy status would be
    // hidden here.
    this.shared.asks(this.props.selectedCategory?.id, this.state.searchText);
    this.props.next(this.props.data);
  }

  searchData(searchText = this.state.searchText, category = this.props.selectedCategory) {
    // Drops a typed search that is still waiting, which would otherwise send a second request.
    clearTimeout(this.searchTimer);
    this.fetchData({ ...this.getFetchDataOptions(this.props), searchText, category });
  }

  onCategorySelected(category: Category) {
    const { selectedCategory, setScreenState, sortField, sortOrder } = this.props;
    if (category.id === selectedCategory?.id) return;
    // Forgets older search texts, so that rows which answer them in the new category don't pass as
    // current.
    this.shared.startOver();
    // The category is handed over directly because the props still hold the old one at this point.
    this.searchData(this.state.searchText, category);
    // The reducer replaces the screen's entry whole, so the sorting has to be passed along. It
    // throws if the route has no screenId.
    setScreenState(getRouteParams(this.props).screenId, {
      selectedCategoryId: category.id,
      sortField,
      sortOrder,
    });
  }

  handleSearchTextChange(searchText: string) {
    // The timer starts once the state holds the text, since searchData reads it from there.
    this.setState({ searchText }, () => {
      clearTimeout(this.searchTimer);
      this.searchTimer = setTimeout(() => {
        // Another list may have come to the front during the pause, and only the one in front
        // loads by itself.
        if (this.shared.isInFront()) this.searchData();
      }, SEARCH_PAUSE);
    });
  }

  handleClearSearchText() {
    this.setState({ searchText: '' }, () => this.searchData());
  }

  isCategoryValid(category?: Partial<Category>): boolean {
    return this.props.categories.some(({ id }) => id === category?.id);
  }

  isSelectedCategoryValid({ selectedCategory } = this.props): boolean {
    return this.isCategoryValid(selectedCategory);
  }

  /** Loads what is missing or due, and whatever the previous props would have shown otherwise. */
  refreshInvalidContent(previous: Props, isInitial = false) {
    const { categories, selectedCategory, parentCategoryId } = this.props;
    // The answer arrives as new props and starts another check, so nothing is lost by leaving.
    if (isBusy(categories)) return;
    if (parentCategoryId && shouldRefresh(categories, isInitial)) {
      this.fetchCategories();
      return;
    }
    if (categories.length === 0) return;

    // Tested only when the list itself is another one. On the first check `previous` is the
    // current props, so this is false.
    const isGone = categories !== previous.categories && !this.isSelectedCategoryValid();
    if (!selectedCategory?.id || isGone) {
      // Selecting also loads the records, hence the return.
      this.onCategorySelected(categories[0]);
      return;
    }
    // Needed besides the status of the rows: when a position turns up, rows sorted by "name" still
    // count as fitting, and only this comparison leads to the request by distance.
    const hasChanged = (['sortField', 'sortOrder', 'currentLocation'] as const).some(
      (name) => !sameContent(this.props[name], previous[name]),
    );
    if (shouldRefresh(this.getRecords()) || hasChanged) this.refreshData();
  }

  checkPermissionStatus(props = this.props) {
    // Asks only if the list is sorted by location and no position is known yet.
    this.shared.askForPosition(props);
  }

  /** The member may come back from the phone's settings. */
  handleAppStateChange(appState: string) {
    // Compared before the new state is stored. A step from "inactive" to "active", as after a
    // system dialog, doesn't count.
    const hasReturned = this.appState === 'background' && appState === 'active';
    this.appState = appState;
    if (os() === 'ios' && hasReturned) this.checkPermissionStatus();
  }
}

import { Component, type ReactNode } from 'react';
import { ext as application } from '~/extensions/trellik.application/app/const';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { AppState, os } from '~/platform/device/system';
import { DropDownMenu, EmptyStateView, ListView, Screen, type Style, View } from '~/platform/kit';
import {
  getStatus,
  isBusy,
  isError,
  isInitialized,
  sameContent,
  shouldRefresh,
} from '~/platform/resource-store';
import { CmsHeader } from '../components/CmsHeader';
import type { CurrentLocationProps } from '../components/currentLocation';
import { SkeletonLoading } from '../components/SkeletonLoading';
import { CATEGORIES_SCHEMA, ext } from '../const';
import type { Category } from '../types';
import {
  createMapDispatchToProps,
  createMapStateToProps,
  getCategoriesToDisplay,
} from './contentProps';
import { type FetchOptions, getContentQuery } from './getContentQuery';

const SEARCH_PAUSE = 500;

export interface CmsListScreenProps extends ScreenProps, CurrentLocationProps {
  /** The categories on offer, with their load status. */
  categories: Category[];
  /** The records of the chosen category, with their load status. */
  data: any[];
  selectedCategory?: Partial<Category>;
  parentCategoryId?: string;
  sortField?: string;
  sortOrder?: string;
  isSearchSettingEnabled?: boolean;
  channelId?: string | number;
  screenSettings?: Record<string, any>;
  find(schema: string, tag: string, params: object): unknown;
  next(data: any[]): unknown;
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

/**
 * Base of the screens that list the content of one schema: categories, search, order, pages and
 * everything that stands where a list would. A subclass names the schema and draws the rows.
 */
export class CmsListScreen<
  Props extends CmsListScreenProps = CmsListScreenProps,
  State extends CmsListScreenState = CmsListScreenState,
> extends Component<Props, State> {
  static createMapStateToProps = createMapStateToProps;
  static createMapDispatchToProps = createMapDispatchToProps;
  static getCategoriesToDisplay = getCategoriesToDisplay;

  private appState?: string;
  private appStateListener?: { remove(): void };
  private searchTimer?: ReturnType<typeof setTimeout>;

  constructor(props: Props) {
    super(props);
    this.state = { searchEnabled: true, searchText: '' } as State;
    for (const name of CALLBACKS) (this as Record<string, any>)[name] = this[name].bind(this);
  }

  override componentDidMount() {
    this.props.navigation.setOptions(this.getNavBarProps());
    if (!this.state.schema) {
      throw new Error(
        `Invalid Screen state "schema". Screen that extends CMSListScreen must define
         (content) "schema" property in the state.`,
      );
    }
    this.refreshInvalidContent(this.props, true);
    this.checkPermissionStatus();
    this.appStateListener = AppState.addEventListener('change', this.handleAppStateChange);
  }

  override componentDidUpdate(previous: Props) {
    this.props.navigation.setOptions(this.getNavBarProps());
    this.refreshInvalidContent(previous);
  }

  override componentWillUnmount() {
    this.appStateListener?.remove();
    clearTimeout(this.searchTimer);
  }

  getNavBarProps(): object {
    const { categoryPickerType } = this.props.screenSettings ?? {};
    return {
      headerRight: () => (
        <View styleName="container">
          {categoryPickerType === 'navBarDropdown' ? this.renderNavbarCategoriesDropDown() : null}
        </View>
      ),
    };
  }

  /** Props of the list that win over the screen's own. */
  getListProps(): object {
    return {};
  }

  getSectionId?(item: any): unknown;
  renderSectionHeader?(section: any): ReactNode;

  renderRow(_item: any, _index?: number): ReactNode {
    return null;
  }

  renderFeaturedItem(_item: any): ReactNode {
    return null;
  }

  getFetchDataOptions({ selectedCategory, sortField, sortOrder }: Props): FetchOptions {
    return {
      category: selectedCategory,
      sortField,
      sortOrder,
      searchText: this.state.searchText,
    };
  }

  getQueryParams(options: FetchOptions): Record<string, any> {
    const { channelId, currentLocation } = this.props;
    return getContentQuery(options, {
      channelId,
      searchText: this.state.searchText,
      position: currentLocation,
    });
  }

  fetchData(options: FetchOptions) {
    this.props.find(this.state.schema!, '', { query: this.getQueryParams(options) });
  }

  fetchCategories() {
    const { parentCategoryId, find } = this.props;
    if (!parentCategoryId) return;
    find(CATEGORIES_SCHEMA, '', {
      query: { 'filter[parent]': parentCategoryId, 'page[limit]': 1000 },
    });
  }

  refreshData() {
    this.fetchData(this.getFetchDataOptions(this.props));
  }

  loadMore() {
    this.props.next(this.props.data);
  }

  searchData(searchText = this.state.searchText, category = this.props.selectedCategory) {
    clearTimeout(this.searchTimer);
    this.fetchData({ ...this.getFetchDataOptions(this.props), searchText, category });
  }

  onCategorySelected(category: Category) {
    const { selectedCategory, setScreenState, sortField, sortOrder } = this.props;
    if (category.id === selectedCategory?.id) return;
    this.searchData(this.state.searchText, category);
    setScreenState(getRouteParams(this.props).screenId, {
      selectedCategoryId: category.id,
      sortField,
      sortOrder,
    });
  }

  handleSearchTextChange(searchText: string) {
    this.setState({ searchText }, () => {
      clearTimeout(this.searchTimer);
      this.searchTimer = setTimeout(() => this.searchData(), SEARCH_PAUSE);
    });
  }

  handleClearSearchText() {
    this.setState({ searchText: '' }, () => this.searchData());
  }

  /** Loads what is missing or due, and whatever the previous props would have shown otherwise. */
  refreshInvalidContent(previous: Props, isInitial = false) {
    const { categories, data, selectedCategory, parentCategoryId } = this.props;
    if (isBusy(categories)) return;
    if (parentCategoryId && shouldRefresh(categories, isInitial)) {
      this.fetchCategories();
      return;
    }
    if (categories.length === 0) return;

    const chosenId = selectedCategory?.id;
    const isGone =
      categories !== previous.categories && !categories.some(({ id }) => id === chosenId);
    if (!chosenId || isGone) {
      this.onCategorySelected(categories[0]);
      return;
    }
    const hasChanged = (['sortField', 'sortOrder', 'currentLocation'] as const).some(
      (name) => !sameContent(this.props[name], previous[name]),
    );
    const isStale = shouldRefresh(data) || (isInitial && this.holdsSearchResults());
    if (isStale || hasChanged) this.refreshData();
  }

  /** The last visit may have ended in a search, whose results stand where the whole list belongs. */
  private holdsSearchResults() {
    return Boolean(getStatus(this.props.data)?.source?.params.query?.query);
  }

  checkPermissionStatus({ sortField, currentLocation, checkPermissionStatus } = this.props) {
    if (sortField === 'location' && !currentLocation) checkPermissionStatus?.();
  }

  /** The member may come back from the phone's settings. */
  handleAppStateChange(appState: string) {
    const hasReturned = this.appState === 'background' && appState === 'active';
    this.appState = appState;
    if (os() === 'ios' && hasReturned) this.checkPermissionStatus();
  }

  /** Whether there is something to show, or still may be. */
  isCollectionValid(collection?: any[]): boolean {
    const hasEnded = (isInitialized(collection) || isError(collection)) && !isBusy(collection);
    return !hasEnded || Boolean(collection?.length);
  }

  isCategoryValid(category?: Partial<Category>): boolean {
    return this.props.categories.some(({ id }) => id === category?.id);
  }

  isSelectedCategoryValid({ selectedCategory } = this.props): boolean {
    return this.isCategoryValid(selectedCategory);
  }

  shouldRenderPlaceholderView(): boolean {
    const { parentCategoryId, categories, data } = this.props;
    return !(
      parentCategoryId &&
      this.isCollectionValid(categories) &&
      this.isCollectionValid(data)
    );
  }

  renderPlaceholderView(): ReactNode {
    const { parentCategoryId, categories, data, style } = this.props;
    const { searchEnabled, searchText } = this.state;
    const noContent = I18n.t(application('preview.noContentErrorMessage'));
    const emptyState = style.emptyState;
    if (!parentCategoryId) {
      return <EmptyStateView icon="error" message={noContent} style={emptyState} />;
    }
    if (searchEnabled && searchText) {
      const message = I18n.t(ext('noSearchResultsText'));
      return <EmptyStateView icon="search" message={message} style={emptyState} />;
    }
    const hasFailed = isError(categories) || isError(data);
    return (
      <EmptyStateView
        icon="refresh"
        message={hasFailed ? I18n.t(application('unexpectedErrorMessage')) : noContent}
        onRetry={this.isCollectionValid(data) ? this.fetchCategories : this.refreshData}
        retryButtonTitle={I18n.t(application('tryAgainButton'))}
        style={emptyState}
      />
    );
  }

  renderNavbarCategoriesDropDown(): ReactNode {
    const { categories, selectedCategory, style } = this.props;
    if (categories.length <= 1 || !selectedCategory?.id) return null;
    return (
      <DropDownMenu
        styleName="navBar"
        options={categories}
        titleProperty="name"
        valueProperty="id"
        selectedOption={selectedCategory}
        showSelectedOption
        iconName="down-arrow"
        onOptionSelected={this.onCategorySelected}
        style={style.categories}
      />
    );
  }

  renderLoading(): ReactNode {
    const { hasFeaturedItem, listType } = this.props.screenSettings ?? {};
    return <SkeletonLoading hasFeaturedItem={hasFeaturedItem} listType={listType} />;
  }

  /** What stands there instead of the list: its skeleton, or why there is none. */
  renderUnavailable(data: any[]): ReactNode {
    if (this.shouldRenderPlaceholderView()) return this.renderPlaceholderView();
    const isOnItsWay = !isInitialized(data) || (isBusy(data) && data.length === 0);
    return isOnItsWay ? this.renderLoading() : null;
  }

  renderList(data: any[]): ReactNode {
    const { hasFeaturedItem } = this.props.screenSettings ?? {};
    return (
      <ListView
        data={data}
        loading={isBusy(data)}
        renderRow={this.renderRow}
        onRefresh={this.refreshData}
        onLoadMore={this.loadMore}
        getSectionId={this.getSectionId}
        renderSectionHeader={this.renderSectionHeader}
        hasFeaturedItem={Boolean(hasFeaturedItem)}
        renderFeaturedItem={hasFeaturedItem ? this.renderFeaturedItem : undefined}
        style={this.props.style}
        initialNumToRender={1}
        {...this.getListProps()}
      />
    );
  }

  renderData(data: any[]): ReactNode {
    return this.renderUnavailable(data) ?? this.renderList(data);
  }

  override render() {
    const { categories, data, screenSettings, selectedCategory, style } = this.props;
    const { searchEnabled, searchText } = this.state;
    return (
      <Screen style={style.screen}>
        <CmsHeader
          categories={categories}
          categoryPickerType={screenSettings?.categoryPickerType}
          selectedCategory={selectedCategory}
          onCategorySelected={this.onCategorySelected}
          searchText={searchText}
          onSearchTextChange={this.handleSearchTextChange}
          onClearSearchText={this.handleClearSearchText}
          shouldRenderSearch={Boolean(this.props.isSearchSettingEnabled && searchEnabled)}
        />
        {this.renderData(data)}
      </Screen>
    );
  }
}

/** Bound to the screen, also where a subclass has its own. */
const CALLBACKS = [
  'fetchCategories',
  'refreshData',
  'loadMore',
  'onCategorySelected',
  'handleSearchTextChange',
  'handleClearSearchText',
  'handleAppStateChange',
  'renderRow',
  'renderFeaturedItem',
] as const;

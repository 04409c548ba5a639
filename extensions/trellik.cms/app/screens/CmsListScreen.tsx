/*
 * Draws a content list and whatever stands in its place, while ContentLoader supplies the records,
 * the state and the loading methods. render puts the header on top and passes the data to
 * renderData, which first asks renderUnavailable for a placeholder or skeleton and goes on to
 * renderList when that gives null. Retry, refresh, paging, search and category choices lead back
 * into the loader's methods. Subclasses change single steps by overriding the render methods or
 * getListProps.
 */
import type { ReactNode } from 'react';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { ext as application } from '~/extensions/trellik.application/app/const';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { DropDownMenu, EmptyStateView, ListView, Screen, View } from '~/platform/kit';
import { getListState, getQuestion, isBusy, isError } from '~/platform/resource-store';
import { CmsHeader } from '../components/CmsHeader';
import { SkeletonLoading } from '../components/SkeletonLoading';
import { ext } from '../const';
import { type CmsListScreenProps, type CmsListScreenState, ContentLoader } from './ContentLoader';
import { createMapDispatchToProps, createMapStateToProps } from './contentProps';

export type { CmsListScreenProps, CmsListScreenState } from './ContentLoader';

/**
 * Base of the screens that list the content of one schema: categories, search, order, pages and
 * everything that stands where a list would. A subclass names the schema and draws the rows.
 */
export class CmsListScreen<
  Props extends CmsListScreenProps = CmsListScreenProps,
  State extends CmsListScreenState = CmsListScreenState,
> extends ContentLoader<Props, State> {
  /**
   * As statics they are inherited by subclasses, which can replace them with their own.
   */
  static createMapStateToProps = createMapStateToProps;
  static createMapDispatchToProps = createMapDispatchToProps;

  override getNavBarProps(): object {
    const { categoryPickerType } = this.props.screenSettings ?? {};
    return {
      // The picker type is fixed when these props are made, but the categories and the selected
      // one are read when the header draws.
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

  /** Draws the first record larger; screens without it list that one like the others. */
  renderFeaturedItem?(item: unknown): ReactNode;
  getSectionId?(item: unknown): unknown;
  renderSectionHeader?(section: unknown): ReactNode;

  renderRow(_item: unknown, _index?: number): ReactNode {
    return null;
  }

  /** Whether there is something to show, or still may be. */
  isCollectionValid(collection?: unknown[]): boolean {
    // A loading list counts as valid so that the skeleton shows instead of a message; an empty or
    // failed one does not.
    return ['loading', 'filled'].includes(getListState(collection));
  }

  shouldRenderPlaceholderView(): boolean {
    // A parent category, valid categories and valid records are needed together; lacking one of
    // them brings up the placeholder.
    const { parentCategoryId, categories } = this.props;
    return !(
      parentCategoryId &&
      this.isCollectionValid(categories) &&
      this.isCollectionValid(this.getRecords())
    );
  }

  renderPlaceholderView(): ReactNode {
    const { parentCategoryId, categories, style } = this.props;
    const data = this.getRecords();
    const { searchEnabled, searchText } = this.state;
    const noContent = I18n.t(application('preview.noContentErrorMessage'));
    const emptyState = style.emptyState;
    if (!parentCategoryId) {
      return <EmptyStateView icon="error" message={noContent} style={emptyState} />;
    }
    // When the records are valid, the categories must have brought the placeholder up, so the
    // retry loads those. Otherwise it reloads the records.
    const retry = this.isCollectionValid(data) ? this.fetchCategories : this.refreshData;
    // Categories whose reload failed are still there, and say nothing about the records.
    if ([categories, data].some((list) => getListState(list) === 'failed')) {
      return <LoadFailedView onRetry={retry} style={emptyState} />;
    }
    // Comes after the failure check, so that a failed search offers a retry instead of claiming
    // that nothing was found.
    if (searchEnabled && searchText) {
      const message = I18n.t(ext('noSearchResultsText'));
      return <EmptyStateView icon="search" message={message} style={emptyState} />;
    }
    return <LoadFailedView isEmpty message={noContent} onRetry={retry} style={emptyState} />;
  }

  renderNavbarCategoriesDropDown(): ReactNode {
    const { categories, selectedCategory, style } = this.props;
    // The same condition as in CmsHeader, which draws nothing for 'navBarDropdown', so the picker
    // appears in one of the two places.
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

  private hasFeaturedItem() {
    // The setting alone is not enough: without a renderFeaturedItem this is false. Skeleton and
    // list both ask here, so they agree on the larger first item.
    return Boolean(this.props.screenSettings?.hasFeaturedItem && this.renderFeaturedItem);
  }

  renderLoading(): ReactNode {
    const { listType } = this.props.screenSettings ?? {};
    return <SkeletonLoading hasFeaturedItem={this.hasFeaturedItem()} listType={listType} />;
  }

  /** What stands there instead of the list: its skeleton, or why there is none. */
  renderUnavailable(): ReactNode {
    // The placeholder check goes first, which leaves loading or filled records. Loading ones give
    // the skeleton, and null tells renderData to draw the list. Categories still loading do not
    // hold back records that are there.
    if (this.shouldRenderPlaceholderView()) return this.renderPlaceholderView();
    return getListState(this.getRecords()) === 'loading' ? this.renderLoading() : null;
  }

  /** What every list needs to load on. */
  getLoadProps() {
    // The question is made from category, search text and order. The page is not among its keys,
    // since further pages belong to the same question.
    const data = this.getRecords();
    return {
      loading: isBusy(data),
      hasFailed: isError(data),
      loadedCount: data.length,
      question: getQuestion(data, 'filter[categories]', 'query', 'sort'),
      onRefresh: this.refreshData,
      onLoadMore: this.loadMore,
    };
  }

  /**
   * The order of the props matters: later ones win, so getListProps at the end can replace the
   * load handlers, the row drawing or the style.
   */
  renderList(data: unknown[]): ReactNode {
    return (
      <ListView
        data={data}
        renderRow={this.renderRow}
        {...this.getLoadProps()}
        getSectionId={this.getSectionId}
        renderSectionHeader={this.renderSectionHeader}
        hasFeaturedItem={this.hasFeaturedItem()}
        renderFeaturedItem={this.renderFeaturedItem}
        style={this.props.style}
        initialNumToRender={1}
        {...this.getListProps()}
      />
    );
  }

  renderData(data: unknown[]): ReactNode {
    return this.renderUnavailable() ?? this.renderList(data);
  }

  override render() {
    const { categories, data, screenSettings, selectedCategory, style } = this.props;
    // The search text comes from the state, so the field follows the typing while the search
    // itself waits for its pause. The field shows when both the setting and the state's
    // searchEnabled allow it.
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

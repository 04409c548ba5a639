/*
 * Turns the state of the loaded places into what a screen shows: spinner, placeholder, list or
 * map. Data, readiness and the handlers for search, filter and refresh are inherited from
 * PlacesSource. `renderContent` chooses between the map and the subclass's `renderData`; that one
 * can build on `renderLocationsList`, which calls back `renderRow` for each place.
 */
import type { ReactNode } from 'react';
import type { FlatListProps } from 'react-native';
import { GenericFilter } from '~/extensions/marivo.pelnova/app/components/GenericFilter';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  DropDownMenu,
  EmptyStateView,
  PlainList,
  RefreshControl,
  Spinner,
  View,
} from '~/platform/kit';
import { getListState, getQuestion, isBusy, isError } from '~/platform/resource-store';
import { MapList } from '../components/map/MapList';
import { ext } from '../const';
import type { Place } from '../state/types';
import type { PlacesProps, PlacesState } from './PlacesRequests';
import { PlacesSource } from './PlacesSource';
import { createMapDispatchToProps, createMapStateToProps } from './placesProps';

interface ContentOptions {
  mapView?: boolean;
  /** Puts a search field on the map. */
  renderSearchBox?: boolean;
}

/**
 * Base of the screens that list the client's places: what stands there instead of a
 * list, and the map. A subclass draws the rows, the surroundings and the card of a place on the map.
 */
export abstract class CmsListScreen<
  Props extends PlacesProps = PlacesProps,
  State extends PlacesState = PlacesState,
> extends PlacesSource<Props, State> {
  static createMapStateToProps = createMapStateToProps;
  static createMapDispatchToProps = createMapDispatchToProps;

  static getInitialRegion(places: Place[]) {
    // Coordinates come with the longitude first: [16.37, 48.2] gives { latitude: 48.2, longitude:
    // 16.37 }. Only the first place counts, and an empty list or a place without a location gives
    // undefined.
    const [longitude, latitude] = places[0]?.address?.location?.coordinates ?? [];
    return latitude && longitude
      ? { latitude: Number(latitude), longitude: Number(longitude) }
      : undefined;
  }

  abstract renderData(): ReactNode;
  abstract renderRow(place: Place, index: number): ReactNode;
  /**
   * Handed to the map as a bare function, so an implementation that uses `this` has to be bound.
   */
  abstract renderSelectedMarkerView(placeId: string): ReactNode;

  /**
   * Only the first row can be the featured one, and only if there are featured places at all.
   */
  isFeaturedPlacesRow(index: number): boolean {
    return index === 0 && this.props.featuredData.length > 0;
  }

  /**
   * One failed or empty list is enough, be it the categories or the places; a missing parent
   * category is too. While both are still loading this is false, which leaves room for the
   * spinner.
   */
  shouldRenderPlaceholderView(): boolean {
    const { parentCategoryId, categories } = this.props;
    const states = [categories, this.getPlaces()].map((list) => getListState(list));
    return !parentCategoryId || states.includes('failed') || states.includes('empty');
  }

  renderCategoriesDropDown(styleName?: string): ReactNode {
    const { categories, selectedCategory, style } = this.props;
    // With a single category there is nothing to choose from.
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
      <View styleName="md-gutter-horizontal md-gutter-top">
        <GenericFilter
          filters={this.props.filters}
          onFilterChange={this.onFilterChangeHandler}
          loadingInProgress={!this.isDataReady()}
        />
      </View>
    );
  }

  renderPlaceholderView(): ReactNode {
    // A failure goes first, as it can be retried. Otherwise the message depends on whether the
    // member has searched or there is simply no content.
    if (this.hasFailed()) {
      return <LoadFailedView onRetry={this.refreshData} style={this.props.style.emptyState} />;
    }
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
    // The placeholder is checked before the spinner, so failed categories show even while places
    // are loading. Null means that nothing stands in the way of the content, and `renderMap`
    // relies on that.
    if (this.shouldRenderPlaceholderView()) return this.renderPlaceholderView();
    return getListState(this.getPlaces()) === 'loading' ? (
      <Spinner styleName="xl-gutter-top" />
    ) : null;
  }

  renderContent(options: ContentOptions = {}): ReactNode {
    return options.mapView ? this.renderMap(options) : this.renderData();
  }

  renderMap({ renderSearchBox = false }: ContentOptions): ReactNode {
    // The map starts at the selected place if it has an id, else at the first one listed.
    const { selectedPlace } = this.props;
    // The map has places of its own, and the field that the member searches with.
    const isSearching = this.state.searchText !== '';
    // `??` goes on to the map only when `renderLoading` gives null. During a search that step is
    // skipped, so the map and its search field stay mounted even if the list finds nothing;
    // otherwise the member would lose the field while typing.
    return (
      (isSearching ? null : this.renderLoading()) ?? (
        <MapList
          clusterExtent={this.props.clusterExtent}
          currentLocation={this.props.currentLocation}
          enableClustering={this.props.enableClustering}
          enableServerClustering={this.props.enableServerClustering}
          initialRegion={CmsListScreen.getInitialRegion(
            selectedPlace?.id ? [selectedPlace] : this.getPlaces(),
          )}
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

  /**
   * `refreshing` is fixed at false, so the control starts a refresh but doesn't show how long it
   * runs.
   */
  renderRefreshControl() {
    return (
      <RefreshControl
        refreshing={false}
        onRefresh={this.refreshData}
        style={this.props.style.refreshControl}
      />
    );
  }

  /**
   * The caller's options are spread after the first four defaults and before the rest. A subclass
   * can thus change `initialNumToRender`, say, but not the data, the rows or the paging. Its
   * `style` is added to the flex style, and its `ListEmptyComponent` replaces the usual
   * placeholder.
   */
  renderLocationsList({
    style,
    ListEmptyComponent,
    ...options
  }: Partial<FlatListProps<Place>> = {}): ReactNode {
    // Rows, busy state and failure are all read from this one list, so they belong to the same
    // request.
    const data = this.getPlaces();
    const isReady = this.isDataReady();
    // Decides between two signs for an empty list: if true, the placeholder shows and the footer
    // has no spinner; if false, the list body stays blank and the footer spins until the data is
    // ready, unless `loadsPage` is set.
    const hasPlaceholder = this.shouldRenderPlaceholderView();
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
        question={getQuestion(data, 'category', 'filter', 'search', 'sort')}
        loading={isBusy(data)}
        hasFailed={isError(data)}
        onLoadMore={this.handleListEndReached}
        refreshControl={this.renderRefreshControl()}
        renderItem={({ item, index }) => <>{this.renderRow(item, index)}</>}
        ListEmptyComponent={hasPlaceholder ? placeholder : null}
        ListFooterComponent={
          isReady || hasPlaceholder || this.loadsPage ? null : (
            <Spinner styleName="xl-gutter-top xl-gutter-bottom" />
          )
        }
        style={[{ flex: 1 }, style]}
      />
    );
  }
}

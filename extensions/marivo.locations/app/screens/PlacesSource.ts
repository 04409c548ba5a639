/*
 * Turns lifecycle events and the user's choices into loads of places and a saved screen state.
 * Choosing a category, a filter or a search text writes to the store through `saveScreenState`,
 * and the choice comes back as props. `refreshInvalidContent` loads what is stale or asked for in
 * a new order, while `refreshData` loads without that check. Without filters a valid category has
 * to come first, so both may fetch the categories instead of places.
 */
import type { ScreenState } from '~/extensions/trellik.cms/app/state/reducer';
import { animateLayout } from '~/extensions/trellik.layouts/app/services/animateLayout';
import { isAnswer, isBusy, isError, shouldRefresh } from '~/platform/resource-store';
import { hasLocationChanged, toPoint } from '../services/position';
import { debounce } from '../services/timers';
import type { Category } from '../state/types';
import { type PlacesProps, PlacesRequests, type PlacesState } from './PlacesRequests';

const SEARCH_PAUSE = 1000;

/** Decides what a list of places shows: the choice, the search, and when to load. */
export abstract class PlacesSource<
  Props extends PlacesProps = PlacesProps,
  State extends PlacesState = PlacesState,
> extends PlacesRequests<Props, State> {
  override componentDidMount() {
    this.shared.open();
  }

  override componentDidUpdate(_previous: Props, previousState: State) {
    // Follows the text in the state, which changes before the store learns of it: the store waits
    // for the pause.
    if (previousState.searchText !== this.state.searchText) {
      this.fetchData(this.getFetchDataOptions(this.props));
    }
    this.shared.check();
  }

  /** The next visit starts without a search, so its list must not be the results of this one. */
  override componentWillUnmount() {
    this.shared.close();
    // A save still waiting would write the old text back after the empty one below.
    this.saveSearchLater.cancel();
    this.saveScreenState({ searchText: '' });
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

  /**
   * Without `previous` the props are compared with themselves, so no change of order is found and
   * just stale data is loaded.
   */
  override refreshInvalidContent(previous: Props = this.props, isInitial = false) {
    const { sortField, currentLocation, featuredData } = this.props;
    if (!this.isFilterEnabled() && !this.hasCategory(isInitial)) return;
    // `undefined` holds the load back; `null` passes, so a missing position doesn't block the list
    // for good.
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
    // The props still hold the old choice at this point, so the places have to wait until the
    // saved one arrives.
    this.onCategorySelected(categories[0]);
    return false;
  }

  /** Whether the nearest places could come first by now. */
  private standsByName(): boolean {
    // A request without a position asks for `sort: 'name'`, even if the setting is "location".
    // Once coordinates such as 47 and 15 are known, a list that answers such a request is due
    // again. A failed list doesn't count.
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

  /**
   * Writes the whole choice, not just the changed part. `choice` is spread last so that it wins:
   * `{ selectedCategoryId: '7' }` replaces the id from the props, and the rest stays. An empty
   * `searchText` is kept, since the default applies to `undefined` alone.
   */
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
    this.shared.startOver();
    this.saveScreenState({ selectedCategoryId: id });
  }

  onFilterChangeHandler(activeFilter = '{}') {
    this.shared.startOver();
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
    // Saving reads `this.state.searchText`, so it has to wait for the callback, when the emptied
    // text is in the state.
    this.setState({ searchText: '', showSearchField: false }, () => this.onSearchTextChanged());
  }

  isSelectedCategoryValid(): boolean {
    const { categories, selectedCategory } = this.props;
    return categories.some(({ id }) => id === selectedCategory.id);
  }
}

/*
 * Maps the store and the route to the props of a list of places, and binds the actions it calls.
 * The shortcut's settings decide between filters and categories; the saved screen state then gives
 * the current choice, and both together give the key of the list to read. A new choice saved
 * through `setScreenState` thus leads to another list on the next mapping.
 */
import { type ActionCreatorsMapObject, bindActionCreators, type Dispatch } from 'redux';
import { readFilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/readFilterDefinition';
import { generateFilterKey } from '~/extensions/marivo.pelnova/app/services/generateFilterKey';
import { setScreenState } from '~/extensions/trellik.cms/app/state/actions';
import { getScreenState } from '~/extensions/trellik.cms/app/state/selectors';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import {
  type CollectionState,
  find,
  getCollection,
  getRecord,
  next,
} from '~/platform/resource-store';
import { CATEGORIES_SCHEMA } from '../const';
import { getPlacesSettings } from '../services/placesSettings';
import { getCategories, getCurrentLocation, getFeaturedPlaces } from '../state/selectors';
import type { Category, Place } from '../state/types';

type Collections = Record<string, CollectionState>;

/**
 * One shared object, so that a missing category doesn't look like a changed prop on each mapping,
 * and reading `selectedCategory.id` gives `undefined` instead of failing.
 */
const NO_CATEGORY: Partial<Category> = {};

/** What a list of places reads from the store. The selector gives its lists by key. */
export const createMapStateToProps =
  (selectCollections: (state: unknown) => Collections | undefined) =>
  (state: unknown, ownProps: { route?: Route; search?: string }) => {
    const collections = selectCollections(state);
    if (!collections) {
      throw new Error(
        `Invalid collection selector passed to createMapStateToProps of the
           CmsListScreen. Expected an array but the selector returned: ${collections}`,
      );
    }
    // The remaining `params` are spread late in the result and so override settings and computed
    // props of the same name.
    const { shortcut, screenId, ...params } = getRouteParams(ownProps);
    const settings = getPlacesSettings(shortcut);
    const { filters } = readFilterDefinition(settings.filterDefinition);
    const { selectedCategoryId = '', activeFilter, ...kept } = getScreenState(state, screenId);
    // An empty `search` from the owner still wins over the saved text, since `??` passes over just
    // null and undefined.
    const searchText = ownProps.search ?? kept.searchText;
    // As soon as the shortcut defines filters, the saved category no longer picks the list.
    const selectionKey = filters.length > 0 ? generateFilterKey(activeFilter) : selectedCategoryId;
    const parentCategoryId: string | undefined = shortcut?.settings?.categoryId || undefined;
    // Category "5" reads the list "5", and "5_search" during a search, so results don't replace
    // the full list. The featured places use the key without the suffix and stay the same.
    const listKey = searchText ? `${selectionKey}_search` : selectionKey;
    return {
      ...settings,
      clusterExtent: Number(settings.clusterExtent),
      parentCategoryId,
      title: shortcut?.title ?? '',
      filters,
      categories: getCategories(state, parentCategoryId),
      selectedCategory:
        getRecord<Category>(CATEGORIES_SCHEMA, selectedCategoryId, state) ?? NO_CATEGORY,
      activeFilter: activeFilter || '{}',
      data: getCollection<Place>(collections[listKey], state),
      listSearch: searchText ?? '',
      featuredData: getFeaturedPlaces(state, selectionKey),
      latestLocation: getCurrentLocation(state),
      ...params,
      shortcut,
      screenId,
    };
  };

/**
 * The three store actions come last, so an entry in `actions` can't replace them.
 */
export const createMapDispatchToProps =
  (actions: ActionCreatorsMapObject = {}) =>
  (dispatch: Dispatch) =>
    bindActionCreators({ ...actions, find, next, setScreenState }, dispatch);

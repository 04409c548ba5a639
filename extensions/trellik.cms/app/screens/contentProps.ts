/*
 * Turns the store and the route into the props by which a content list decides what to load, and
 * binds the actions it loads with. The route's shortcut supplies parent, sorting and visible
 * categories, while the screen's kept state supplies the selected category, which in turn picks
 * the list of records.
 */
import { type ActionCreatorsMapObject, bindActionCreators, type Dispatch } from 'redux';
import { getActiveChannelId } from '~/extensions/trellik.i18n/app/state/selectors';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import {
  type CollectionState,
  clear,
  copyStatus,
  find,
  getCollection,
  getRecord,
  next,
} from '~/platform/resource-store';
import { CATEGORIES_SCHEMA } from '../const';
import { setScreenState } from '../state/actions';
import { getCategories, getScreenState } from '../state/selectors';
import type { Category } from '../state/types';

type Collections = Record<string, CollectionState>;

/**
 * One shared object, so that a missing value doesn't look like a changed prop after each store
 * update.
 */
const NONE = {};
/**
 * Keyed weakly by the full list, so an entry can go once the store has replaced that list.
 */
const chosen = new WeakMap<object, { visible: Category[]; categories: Category[] }>();

/** The categories that the screen offers. The same list as long as both lists are the same. */
export function getCategoriesToDisplay(categories: Category[], visible?: Category[]): Category[] {
  if (!visible?.length) return categories;
  const known = chosen.get(categories);
  // Compared by identity. ContentLoader takes a different list for changed categories and may then
  // select anew.
  if (known?.visible === visible) return known.categories;
  // Ids are compared as text, so 7 matches "7". With categories 5, 7, 9 and visible 9, 7 the
  // result is 7, 9: the order of the full list stays.
  const ids = new Set(visible.map(({ id }) => String(id)));
  // A filtered array has no load status of its own, and ContentLoader needs it to tell whether the
  // categories are busy or due.
  const shown = copyStatus(
    categories,
    categories.filter(({ id }) => ids.has(String(id))),
  );
  chosen.set(categories, { visible, categories: shown });
  return shown;
}

/** What a content list reads from the store. The selector gives its lists by category. */
export const createMapStateToProps =
  (selectCollections: (state: unknown) => Collections | undefined) =>
  (state: unknown, ownProps: { route?: Route }) => {
    const collections = selectCollections(state);
    // Fails early when the selector finds no collections, before the lookup by category below.
    if (!collections) {
      throw new Error(
        `Invalid collection selector passed to createMapStateToProps of the
           CmsListScreen. Expected an array but the selector returned: ${collections}`,
      );
    }
    const { shortcut, screenId, screenSettings = NONE } = getRouteParams(ownProps);
    const {
      parentCategory,
      visibleCategories,
      sortField,
      sortOrder,
      isInAppContentSearchEnabled = true,
    } = shortcut?.settings ?? {};
    const { selectedCategoryId = '' } = getScreenState(state, screenId);
    const parentCategoryId: string | undefined = parentCategory?.id;
    return {
      parentCategoryId,
      sortField,
      sortOrder,
      isSearchSettingEnabled: isInAppContentSearchEnabled,
      channelId: getActiveChannelId(state) || undefined,
      data: getCollection<unknown>(collections[selectedCategoryId], state),
      categories: getCategoriesToDisplay(getCategories(state, parentCategoryId), visibleCategories),
      screenSettings,
      selectedCategory: getRecord<Category>(CATEGORIES_SCHEMA, selectedCategoryId, state) ?? NONE,
    };
  };

/**
 * The fixed actions come last and can't be replaced by a screen's own.
 */
export const createMapDispatchToProps =
  (actions: ActionCreatorsMapObject = {}) =>
  (dispatch: Dispatch) =>
    bindActionCreators({ ...actions, find, setScreenState, clear, next }, dispatch);

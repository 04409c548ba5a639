import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import type { FilterOption } from './types';

/** A form may offer to choose nothing, which has no value. */
type Offered = Pick<FilterOption, 'name'> & Partial<FilterOption>;

/** A kind of entries whose fields may give a filter its options. */
export interface FilterModel {
  key?: string;
  definition?: { fields?: { key: string; name: string; options?: Offered[] }[] };
}

interface FilterModels {
  fetchCmsModel(key: string): (dispatch: AppDispatch, getState: () => object) => Promise<unknown>;
  /** With its load status. */
  getCmsModel(state: unknown, key: string): FilterModel;
}

/**
 * The models of `marivo.cms`. It uses these filters, so they can't import it: it registers its
 * models when it loads.
 */
export const filterModels = {} as FilterModels;

export const setFilterModels = (models: FilterModels) => {
  Object.assign(filterModels, models);
};

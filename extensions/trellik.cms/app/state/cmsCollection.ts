import { byParam, collection, keyed, type Settings } from '~/platform/resource-store';
import { CATEGORIES_SCHEMA } from '../const';

/** The records of a content schema: one list per category. */
export const cmsCollection = (schema: string, settings: Settings = { expirationTime: 900 }) =>
  keyed(collection(schema, '', settings), byParam('query', 'filter[categories]'));

/** Categories: one list per parent. */
export const childCategories = () =>
  keyed(
    collection(CATEGORIES_SCHEMA, '', { expirationTime: 7200 }),
    byParam('query', 'filter[parent]'),
  );

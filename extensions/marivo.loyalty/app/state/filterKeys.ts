import {
  generateFilterKey,
  NO_FILTER_KEY,
} from '~/extensions/marivo.pelnova/app/services/generateFilterKey';
import { ALL_KEYS, type KeyOf, type Meta } from '~/platform/resource-store';

export { NO_FILTER_KEY };

/** Every combination of filter and sort order keeps a list of its own. */
export const assembleFilterKey = (filter = '', ordering = '') =>
  `${generateFilterKey(filter)}${ordering && `__sort_${ordering}`}`;

/** Requests without filter and ordering, such as a change of one reward, reach every list. */
export const createKeyManager =
  (schema: string): KeyOf =>
  (action) => {
    const { schema: own, params } = ('meta' in action ? action.meta : {}) as Partial<Meta>;
    const query = params?.query;
    if (own !== schema || !query || !('filter' in query || 'ordering' in query)) return ALL_KEYS;
    return assembleFilterKey(query.filter as string, query.ordering as string);
  };

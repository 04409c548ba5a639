import { invalidate, type StoredRecord } from '~/platform/resource-store';
import { ext } from '../const';

/** Makes the content of every loaded category due for a reload, as after a change of language. */
export const invalidateLoadedCollections =
  () =>
  (dispatch: (action: object) => unknown, getState: () => any): Promise<unknown> => {
    const categories: StoredRecord[] = Object.values(getState()[ext()]?.categories ?? {});
    const schemas = categories.map(
      ({ relationships }) => (relationships?.schema?.data as { id?: string } | undefined)?.id,
    );
    const loaded = [...new Set(schemas)].filter((schema) => schema !== undefined && schema !== '');
    return Promise.all(loaded.map((schema) => dispatch(invalidate(schema as string))));
  };

import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { loaded, loadFailed } from '~/platform/resource-store';

/** The first failure of a run decides, so that one broken start tells one story. */
let wasOnline: boolean | undefined;

/**
 * Hands the answer of a request that the start has already sent to the resource store, as if the
 * store had loaded it.
 */
export const dispatchWithPrefetch =
  (response: Promise<unknown>, schema: string, tag = '', isJsonApi = false) =>
  async (dispatch: AppDispatch, getState: () => object) => {
    const source = isJsonApi ? 'jsonapi' : 'json';
    let body: { id?: string | number } | undefined;
    try {
      body = (await response) as typeof body;
    } catch (error) {
      console.debug('failed to dispatch prefetch', error);
      wasOnline ??= getIsInternetAvailable(getState()) ?? false;
      if (!wasOnline) throw new Error('Internet not available');
      const failure = loadFailed(schema, tag, source);
      dispatch(failure);
      throw failure;
    }
    // Plain records may count their ids; the store's own requests always bring texts.
    const id = body?.id ? String(body.id) : 0;
    const document = isJsonApi
      ? { data: { type: schema, id, attributes: body } }
      : { ...body, data: { type: schema, id: 0 } };
    return dispatch(loaded(document, schema, tag, { source }));
  };

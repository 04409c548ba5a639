import { getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import {
  type Call,
  callBackend,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { find, isBusy } from '~/platform/resource-store';
import { CMS_MODEL_INSTANCES_SCHEMA, CMS_MODELS_SCHEMA } from '../schemas';
import { getCmsModel } from './selectors';

/** A list and its filter ask for the same model at the same time. */
export const fetchCmsModel =
  (cmsModelKey: string) => async (dispatch: AppDispatch, getState: () => object) => {
    if (isBusy(getCmsModel(getState(), cmsModelKey))) return undefined;
    const query = { client_id: getClientId(getState()), type: CMS_MODELS_SCHEMA };
    return dispatch(find(CMS_MODELS_SCHEMA, '', { cmsModelKey, query }));
  };

export const fetchCmsModelInstances =
  (cmsModelKey: string, query: Record<string, unknown> = {}) =>
  (dispatch: AppDispatch) =>
    dispatch(
      find(CMS_MODEL_INSTANCES_SCHEMA, '', {
        cmsModelKey,
        query: { ...query, type: CMS_MODEL_INSTANCES_SCHEMA },
      }),
    );

/** An entry is saved when the answer names it, whatever its status. */
async function checkSaved(response: Response) {
  const { id } = await readJson<{ id?: string }>(response);
  if (!id) {
    throw Object.assign(new Error('The entry was refused'), { status: response.status });
  }
}

/** Changing and deleting twice does no harm: without an answer the second try tells what holds. */
function change(id: string, call: Call) {
  const send = () => callBackend('/cms/instance/{id}/', { params: { id }, ...call });
  return send().catch(send);
}

export const updateInstance = (id: string, data: object) => async () =>
  checkSaved(await change(id, { method: 'PATCH', body: { data } }));

export const deleteInstance = (id: string) => async () => {
  const { status } = await change(id, { method: 'DELETE' });
  // Gone already: the answer to the first try was lost.
  if (status !== 204 && status !== 404) throw new Error(`The entry was not deleted: ${status}`);
};

import { getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import {
  type Call,
  callBackend,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { find } from '~/platform/resource-store';
import { CMS_MODEL_INSTANCES_SCHEMA, CMS_MODELS_SCHEMA } from '../schemas';

const running = new Map<string, Promise<unknown>>();

/** A list and its filter ask for the same model at the same time: both get the same answer. */
export const fetchCmsModel =
  (cmsModelKey: string) => (dispatch: AppDispatch, getState: () => object) => {
    const load = () => {
      const query = { client_id: getClientId(getState()), type: CMS_MODELS_SCHEMA };
      return dispatch(find(CMS_MODELS_SCHEMA, '', { cmsModelKey, query }));
    };
    const request = running.get(cmsModelKey) ?? load().finally(() => running.delete(cmsModelKey));
    running.set(cmsModelKey, request);
    return request;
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

const change = (id: string, call: Call) =>
  callBackend('/cms/instance/{id}/', { params: { id }, ...call });

// Changing and deleting twice does no harm: without an answer the second try tells what holds.

export const updateInstance = (id: string, data: object) => async () => {
  const send = () => change(id, { method: 'PATCH', body: { data } });
  return checkSaved(await send().catch(send));
};

export const deleteInstance = (id: string) => async () => {
  const send = async () => (await change(id, { method: 'DELETE' })).status;
  let gone = [204];
  const status = await send().catch(() => {
    gone = [204, 404];
    return send();
  });
  if (!gone.includes(status)) throw new Error(`The entry was not deleted: ${status}`);
};

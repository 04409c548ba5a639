import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getAccessToken, getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import { getJsonHeaders } from '~/extensions/marivo.pelnova/app/services/requests/getJsonHeaders';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { request } from '~/platform/http';
import { expandEndpoint, find } from '~/platform/resource-store';
import { CMS_MODEL_INSTANCES_SCHEMA, CMS_MODELS_SCHEMA } from '../schemas';

export const fetchCmsModel =
  (cmsModelKey: string) => (dispatch: AppDispatch, getState: () => object) => {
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

const write =
  (method: string, path: string, params: Record<string, string>, data?: object) =>
  (_dispatch: AppDispatch, getState: () => object): Promise<Response> =>
    request(expandEndpoint(`${API_ENDPOINT}/cms/${path}/`, params), {
      method,
      headers: getJsonHeaders(getAccessToken(getState())),
      body: data && JSON.stringify({ data }),
    });

/** An entry is saved when the answer names it, whatever its status. */
async function checkSaved(answer: Promise<Response>) {
  const { id } = await (await answer).json();
  if (!id) throw new Error('The entry was refused');
}

export const createInstance = (cmsModelKey: string, data: object) => (dispatch: AppDispatch) =>
  checkSaved(dispatch(write('POST', 'instances/{cmsModelKey}', { cmsModelKey }, data)));

export const updateInstance = (id: string, data: object) => (dispatch: AppDispatch) =>
  checkSaved(dispatch(write('PATCH', 'instance/{id}', { id }, data)));

export const deleteInstance = (id: string) => async (dispatch: AppDispatch) => {
  const { status } = await dispatch(write('DELETE', 'instance/{id}', { id }));
  if (status !== 204) throw new Error(`The entry was not deleted: ${status}`);
};

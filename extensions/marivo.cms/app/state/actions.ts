import { getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import { find } from '~/platform/resource-store';
import { CMS_MODEL_INSTANCES_SCHEMA, CMS_MODELS_SCHEMA } from '../schemas';

type Dispatch = (action: unknown) => any;

export const fetchCmsModel =
  (cmsModelKey: string) => (dispatch: Dispatch, getState: () => object) => {
    const query = { client_id: getClientId(getState()), type: CMS_MODELS_SCHEMA };
    return dispatch(find(CMS_MODELS_SCHEMA, '', { cmsModelKey, query }));
  };

export const fetchCmsModelInstances =
  (cmsModelKey: string, query: Record<string, unknown> = {}) =>
  (dispatch: Dispatch) =>
    dispatch(
      find(CMS_MODEL_INSTANCES_SCHEMA, '', {
        cmsModelKey,
        query: { ...query, type: CMS_MODEL_INSTANCES_SCHEMA },
      }),
    );

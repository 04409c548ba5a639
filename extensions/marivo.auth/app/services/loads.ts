import type { AppDispatch, Load } from '~/extensions/trellik.state/app/AppDispatch';
import { find } from '~/platform/resource-store';
import * as schemas from '../schemas';
import { dispatchWithPrefetch } from '../start/dispatchWithPrefetch';
import * as prefetch from '../start/prefetch';

const load =
  (answer: Promise<unknown>, schema: string, tag = '', isJsonApi = false) =>
  (usePrefetch = false): Load =>
    usePrefetch && prefetch.isPrefetchFresh()
      ? dispatchWithPrefetch(answer, schema, tag, isJsonApi)
      : find(schema, tag);

export const fetchUserProfile = load(
  prefetch.prefetchUserProfile,
  schemas.USER_PROFILE_SCHEMA,
  'me',
  true,
);
export const fetchValidateSession = load(
  prefetch.prefetchValidateSession,
  schemas.VALIDATE_SESSION_SCHEMA,
);
export const fetchAppSettings = load(prefetch.prefetchAppSettings, schemas.APP_SETTINGS_SCHEMA);
export const fetchExtensionSettings = load(
  prefetch.prefetchExtensionSettings,
  schemas.EXTENSION_SETTINGS_SCHEMA,
);
export const fetchCustomUserFields = load(
  prefetch.prefetchCustomUserFields,
  schemas.CUSTOM_USER_FIELDS_SCHEMA,
  '',
  true,
);

export const fetchExternalToken = () => (dispatch: AppDispatch) =>
  dispatch(find(schemas.USER_EXTERNAL_TOKEN_SCHEMA));
export const fetchTransferToken =
  (permissions: string | string[] = []) =>
  (dispatch: AppDispatch) => {
    const permission = Array.isArray(permissions) ? permissions.join(',') : permissions;
    return dispatch(find(schemas.TRANSFER_TOKEN_SCHEMA, '', { query: { permission } }));
  };
export const fetchAcceptTos = () => (dispatch: AppDispatch) =>
  dispatch(find(schemas.USER_ACCEPT_TOS_SCHEMA));

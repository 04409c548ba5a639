/*
 * Loads the member's profile, session, settings and tokens into the resource store. Some loads can
 * take the answer of a request sent early; once that is no longer fresh, or without `usePrefetch`,
 * the store sends its own. Profile and session also look at what came back before they settle for
 * it.
 */
import { toFailure } from '~/extensions/marivo.pelnova/app/services/requests/Failure';
import type { AppDispatch, Load } from '~/extensions/trellik.state/app/AppDispatch';
import { find, loaded } from '~/platform/resource-store';
import * as schemas from '../schemas';
import { dispatchWithPrefetch } from '../start/dispatchWithPrefetch';
import * as prefetch from '../start/prefetch';
import { readVerdict } from '../start/readVerdict';

/**
 * `answer` is a promise that exists when this module loads, so later calls share the one early
 * answer. Its freshness is checked when the load is created, not when it is dispatched.
 */
const load =
  (answer: Promise<unknown>, schema: string, tag = '', isJsonApi = false) =>
  (usePrefetch = false): Load =>
    usePrefetch && prefetch.isPrefetchFresh()
      ? dispatchWithPrefetch(answer, schema, tag, isJsonApi)
      : find(schema, tag);

const loadUserProfile = load(prefetch.prefetchUserProfile, schemas.USER_PROFILE_SCHEMA, 'me', true);
const hasId = (record: unknown) => Boolean((record as { id?: unknown } | null)?.id);

export const fetchUserProfile = (usePrefetch = false): Load => {
  // Chosen before the wait: an early request that has run into its limit would be sent once more.
  const chosen = loadUserProfile(usePrefetch);
  return async (dispatch) => {
    // The plain record may lack the id, which the store's own request always names.
    const isUsable = !usePrefetch || (await prefetch.prefetchUserProfile.then(hasId, () => true));
    // A failed early request counts as usable and is left to `chosen`; an early record without an
    // id leads to a new request.
    return dispatch(isUsable ? chosen : loadUserProfile());
  };
};

const loadSession = load(prefetch.prefetchValidateSession, schemas.VALIDATE_SESSION_SCHEMA);

export const fetchValidateSession =
  (usePrefetch = false): Load =>
  async (dispatch) => {
    try {
      return await dispatch(loadSession(usePrefetch));
    } catch (failure) {
      // A failed request can still carry a verdict on the session. It is stored like a normal
      // answer; without one the failure goes on to the caller.
      const { status, response } = toFailure(failure).payload ?? {};
      const verdict = await readVerdict(status, response);
      if (!verdict) throw failure;
      return dispatch(loaded(verdict, schemas.VALIDATE_SESSION_SCHEMA, '', { source: 'json' }));
    }
  };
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
    // `['a', 'b']` is sent as `a,b`; without permissions the text is empty.
    const permission = Array.isArray(permissions) ? permissions.join(',') : permissions;
    return dispatch(find(schemas.TRANSFER_TOKEN_SCHEMA, '', { query: { permission } }));
  };

/** Whatever the backend says to it: only its status counts. */
export const fetchAcceptTos = () => (dispatch: AppDispatch) =>
  dispatch(find(schemas.USER_ACCEPT_TOS_SCHEMA)).then(
    () => undefined,
    (failure: unknown) => {
      // A failure without a status counts as 0 and is thrown on, while a 202 with an unreadable
      // body ends as success.
      const { status = 0 } = toFailure(failure).payload ?? {};
      if (status < 200 || status > 299) throw failure;
    },
  );

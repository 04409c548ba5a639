import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import type { Sent } from '~/platform/http';
import { forceStateRehydration, save } from '~/platform/persistence';
import { byParam, keyed, reference, resource, storage } from '~/platform/resource-store';
import { ext } from '../const';
import * as schemas from '../schemas';
import { NO_PERMISSION } from '../schemas';
import * as types from './actionTypes';
import { loadedByLogin } from './loadedByLogin';
import type { AppSettings, SettingsGroups } from './settings';
import type { AskedAfterLogin, UserRecord } from './types';

/** With the payload of the actions that a reducer knows. */
type Action<Payload = object> = UnknownAction & { payload?: Payload };

const TRANSFER_TOKEN_EXPIRY = 43_200;

const user = loadedByLogin(reference(schemas.USER_PROFILE_SCHEMA, 'me'));
const members = storage(schemas.USER_PROFILE_SCHEMA);
const externalToken = resource<{ external_token?: string }>(schemas.USER_EXTERNAL_TOKEN_SCHEMA);
const validateSession = loadedByLogin(
  resource<{ valid?: boolean; is_manager?: boolean }>(schemas.VALIDATE_SESSION_SCHEMA),
);

/** The login's answer, and beside it what is known of its member. */
interface Session {
  session_id: string;
  success: string;
  token: string;
  data: string;
  user: ReturnType<typeof user>;
  members: ReturnType<typeof members>;
  access_token: string;
  external_token: ReturnType<typeof externalToken>;
  validateSession: ReturnType<typeof validateSession>;
}

const credentials = [
  resource<Partial<Session>>(schemas.USER_CREDENTIALS_SCHEMA),
  resource<Partial<Session>>(schemas.USER_CUSTOMER_CREDENTIALS_SCHEMA),
];

function accessToken(state = '', action: Action<Partial<Session>>): string {
  if (action.type !== types.SET_ACCESS_TOKEN) return state;
  const token = action.payload?.access_token;
  if (typeof token !== 'string') throw new Error('The login answer holds no access token.');
  return token;
}

function sessionOf(state: Partial<Session>, action: Action<Partial<Session>>): Partial<Session> {
  if (action.type === types.RESTORE_SESSION) return { ...state, ...action.payload };
  return action.type === types.LOGOUT ? {} : { ...state };
}

/** The member's session: a new record for every action, so a start never restores it. */
function auth(state: Partial<Session> = {}, action: Action<Partial<Session>>): Session {
  const session = credentials.reduce(
    (value, reducer) => reducer(value, action),
    sessionOf(state, action),
  );
  return {
    session_id: '',
    success: '',
    token: '',
    data: '',
    ...session,
    user: user(session.user, action),
    members: members(session.members, action),
    access_token: accessToken(session.access_token, action),
    external_token: externalToken(session.external_token, action),
    validateSession: validateSession(session.validateSession, action),
  };
}

function askedAfterLoginData(
  state: Record<string, AskedAfterLogin> = {},
  action: Action<{ askedAfterLoginData?: Partial<AskedAfterLogin>; user?: UserRecord }>,
) {
  if (action.type !== types.SET_ASKED_AFTER_LOGIN) return state;
  const { askedAfterLoginData: asked, user: member } = action.payload ?? {};
  const id = String(member?.id);
  const before: AskedAfterLogin | undefined = state[id];
  return {
    ...state,
    [id]: {
      customUserFields: [...(before?.customUserFields ?? []), ...(asked?.customUserFields ?? [])],
      userAttributes: [...(before?.userAttributes ?? []), ...(asked?.userAttributes ?? [])],
    },
  };
}

type MergeResult = { success?: boolean; errorMessage?: string };

function merge(state: MergeResult = {}, action: Action & { error?: string }): MergeResult {
  if (action.type === types.USER_MERGE_SUCCESSFUL) return { success: true };
  if (action.type === types.USER_MERGE_FAILED) {
    return { success: false, errorMessage: action.error };
  }
  return state;
}

const flag =
  (type: string) =>
  (state: true | null = null, action: Action) =>
    action.type === type ? true : state;

const permission = byParam('query', 'permission');

/** The app opens with these, whatever has become of the last request for them. */
const restored = <S extends object>(field: string, reducer: Reducer<S, Action>) => {
  save(ext(), field);
  return forceStateRehydration([ext(), field], reducer, true);
};

export const reducer = combineReducers({
  appsettings: restored('appsettings', resource<AppSettings>(schemas.APP_SETTINGS_SCHEMA)),
  customUserFields: restored('customUserFields', resource(schemas.CUSTOM_USER_FIELDS_SCHEMA)),
  askedAfterLoginData: restored('askedAfterLoginData', askedAfterLoginData),
  extensionsettings: restored(
    'extensionsettings',
    resource<Sent<SettingsGroups>>(schemas.EXTENSION_SETTINGS_SCHEMA),
  ),
  auth,
  merge,
  userVerified: flag(types.USER_VERIFIED),
  admitted: flag(types.MEMBER_ADMITTED),
  loginScreenShown: flag(types.LOGIN_SCREEN_SHOWN),
  transferTokenStorage: storage(schemas.TRANSFER_TOKEN_SCHEMA),
  transferTokens: keyed(
    reference(schemas.TRANSFER_TOKEN_SCHEMA, '', { expirationTime: TRANSFER_TOKEN_EXPIRY }),
    (action) => permission(action) || NO_PERMISSION,
  ),
});

import { getDeviceInfo } from '~/extensions/marivo.pelnova/app/services/device/getDeviceInfo';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getStore } from '~/extensions/trellik.state/app/store';
import { inTime } from '~/platform/device/in-time';
import { create, type Params, type Scalar } from '~/platform/resource-store';
import { syncWithAccount } from '../country/syncWithAccount';
import * as schemas from '../schemas';
import { fetchUserProfile, fetchValidateSession } from '../services/loads';
import { pointsAccount } from '../services/pointsAccount';
import { saveSession } from '../services/session';
import { hideShortcuts } from '../start/hideShortcuts';
import { repeatFailedLoads } from '../start/repeatFailedLoads';
import { setAccessToken, userInitialized, userLoggedIn } from '../state/actions';
import { getAccessToken } from '../state/selectors';

type Fields = Record<string, unknown>;

/** Milliseconds for which a login waits for what it can do without. */
const LONGEST_WAIT = 10_000;

const ifItComes = (load: Promise<unknown>) => inTime(load, LONGEST_WAIT).catch(() => undefined);

/** Loads what a logged-in app needs, announces the login and keeps the session. */
export async function postLoginValidation(dispatch: AppDispatch) {
  // What was loaded for a guest knows nothing of the member's points.
  dispatch(pointsAccount.expirePointsData());
  const loads = [
    dispatch(fetchUserProfile()),
    ifItComes(dispatch(pointsAccount.fetchCustomerRelationship())),
    ifItComes(dispatch(fetchValidateSession())),
    ifItComes(dispatch(pointsAccount.fetchShopCustomerRelationships())),
  ] as const;
  // A login that is taken back takes along what it has loaded, so nothing may come after that.
  await Promise.allSettled(loads);
  const [profile] = await Promise.all(loads);
  const user = profile.payload.data.attributes;
  syncWithAccount(dispatch, user);
  dispatch(userInitialized(user));
  dispatch(userLoggedIn({ user }));
  dispatch(hideShortcuts());
  dispatch(repeatFailedLoads);
  const session = { access_token: getAccessToken(getStore()?.getState()) };
  saveSession(JSON.stringify(session)).catch(() =>
    console.warn('The session was not stored: the next start asks for the login again.'),
  );
}

interface LoginAnswer {
  access_token?: string;
  data?: { attributes?: { token?: string; access_token?: string } };
}

interface LoginRequest {
  schema: string;
  /** What the request sends, given the app's locale and the device information. */
  getBody(locale: string, device: Fields): Fields | string;
  params?: Params;
  sendsDevice?: boolean;
  getToken?(answer: LoginAnswer): string | undefined;
  /** Before the loads that follow, which may still fail. */
  onAccepted?(): void;
}

/** Its text would be for developers; the member gets the general one. */
function createMissingTokenError() {
  console.warn('The login answer holds no access token.');
  return Object.assign(new Error(), { code: 'UNEXPECTED_ERROR' });
}

const getDocumentToken = (answer: LoginAnswer) => answer.data?.attributes?.access_token;

let lastAttempt: Promise<unknown> = Promise.resolve();

/** Resolves when no login is under way any more, whatever has come of it. */
export const loginSettled = () => lastAttempt;

/** Every way in: exchange credentials for a token, keep the token, validate. */
const exchange =
  ({
    schema,
    getBody,
    params,
    sendsDevice = true,
    getToken = getDocumentToken,
    onAccepted,
  }: LoginRequest) =>
  (dispatch: AppDispatch, getState: () => object): Promise<void> => {
    async function attempt() {
      const device = sendsDevice ? ((await getDeviceInfo()) as Fields) : {};
      const body = getBody(getSelectedLocale(getState()) ?? '', device);
      const { payload } = await dispatch(create(schema, body, params));
      const token = getToken(payload);
      if (!token) throw createMissingTokenError();
      onAccepted?.();
      await dispatch(setAccessToken(token));
      try {
        await postLoginValidation(dispatch);
      } catch (failure) {
        // A login that is reported as failed must not leave the member half logged in.
        await dispatch(setAccessToken(''));
        throw failure;
      }
    }
    const running = attempt();
    lastAttempt = running.catch(() => undefined);
    return running;
  };

export const login = (email: string, password: string, acceptTos = true) =>
  exchange({
    schema: schemas.AUTH_TOKEN_SCHEMA,
    getBody: (_locale, device) => ({
      email,
      password,
      type: schemas.AUTH_TOKEN_SCHEMA,
      tokenType: 'access-token',
      subjectType: 'user',
      ...device,
      ...(acceptTos === false && { accept_tos: false }),
    }),
    getToken: (answer) => answer.data?.attributes?.token,
  });

/** Login with a token that the backend has issued, or with a configured form. */
export const loginWithConfig = (
  body: Fields,
  query: Record<string, Scalar> = {},
  onAccepted?: () => void,
) =>
  exchange({
    onAccepted,
    schema: schemas.USER_LOGIN_TOKEN_SCHEMA,
    getBody: (locale, device) => ({ locale, ...device, ...body }),
    params: {
      query: { ...query, type: schemas.USER_LOGIN_TOKEN_SCHEMA, client_id: getAppId() },
    },
  });

export const customLogin = (authenticator: string, loginData: Fields) =>
  exchange({
    schema: schemas.CUSTOM_LOGIN_SCHEMA,
    getBody: (locale) => JSON.stringify({ locale, ...loginData, accept_tos: true }),
    params: { query: { auth_name: authenticator } },
    sendsDevice: false,
    getToken: (answer) => answer.access_token,
  });

const withAccessToken = (schema: string, accessToken: string, fields: Fields = {}) =>
  exchange({
    schema,
    getBody: (locale, device) => ({ locale, access_token: accessToken, ...fields, ...device }),
  });

export const loginWithFacebook = (accessToken: string) =>
  withAccessToken(schemas.USER_FACEBOOK_CREDENTIALS_SCHEMA, accessToken);
export const loginWithGoogle = (idToken: string) =>
  withAccessToken(schemas.USER_GOOGLE_CREDENTIALS_SCHEMA, idToken);
export const loginWithApple = (identityToken: string, firstName: string, lastName: string) =>
  withAccessToken(schemas.USER_APPLE_CREDENTIALS_SCHEMA, identityToken, {
    first_name: firstName,
    last_name: lastName,
  });
export const loginWithOauth = (accessToken: string, provider: string) =>
  withAccessToken(schemas.USER_OAUTH_CREDENTIALS_SCHEMA, accessToken, {
    oauth_provider: provider,
    auth_method: 'oauth',
  });

export const loginWithMagicToken = (token: string) =>
  exchange({
    schema: schemas.USER_MAGIC_LINK_CREDENTIALS_SCHEMA,
    getBody: (locale) => ({ magic_link_token: token, locale }),
    sendsDevice: false,
  });

export const register = (signUp: Fields, onAccepted?: () => void) =>
  exchange({
    onAccepted,
    schema: schemas.USER_PROFILE_SCHEMA,
    getBody: (locale, device) => ({ locale, ...signUp, ...device }),
  });

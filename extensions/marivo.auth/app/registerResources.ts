import { API_ENDPOINT } from '~/config/servers';
import {
  ANSWER_TIMEOUT,
  UPLOAD_TIMEOUT,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { type ResourceConfig, registerResource } from '~/platform/resource-store';
import * as schemas from './schemas';
import {
  createAccountApiEndpoint,
  createAccountApiV2Endpoint,
  createClientApiEndpoint,
} from './services/endpoints';
import { usableSettings } from './state/usableSettings';

const JSON_HEADERS = { 'Content-Type': 'application/json' };
const JSON_API_HEADERS = { Accept: 'application/vnd.api+json' };
const JSON_API_WRITE_HEADERS = { ...JSON_API_HEADERS, ...JSON_HEADERS };

const json = (
  schema: string,
  endpoint: string,
  rest: Partial<ResourceConfig> = {},
): ResourceConfig => ({
  schema,
  resourceType: 'JSON',
  request: { endpoint, headers: JSON_HEADERS },
  ...rest,
});

/** A resource whose answer is a credential: the caller gets it, the state never does. */
const credentials = (schema: string, endpoint: string): ResourceConfig => ({
  schema,
  request: { endpoint, headers: JSON_API_HEADERS },
  create: { headers: JSON_API_WRITE_HEADERS, keep: false, timeoutMs: ANSWER_TIMEOUT },
});

/** Whatever looks through such a field expects a list. */
const withList = (name: string) => (record: object) => {
  const { [name]: list, ...rest } = record as Record<string, unknown>;
  return Array.isArray(list) ? record : rest;
};

export function registerResources() {
  const appId = getAppId();
  const account = (name: string, query?: string) => createAccountApiEndpoint(appId, name, query);
  const accountV2 = (name: string) => createAccountApiV2Endpoint(appId, name);
  const client = (name: string) => createClientApiEndpoint(appId, name);
  const post = (endpoint: string) => ({
    request: { endpoint, method: 'POST' as const, headers: JSON_HEADERS },
  });

  const resources: ResourceConfig[] = [
    json(schemas.APP_SETTINGS_SCHEMA, client('app-settings'), { accept: withList('pictures') }),
    json(schemas.CUSTOM_USER_FIELDS_SCHEMA, client('custom-fields')),
    // Null switches off what is built into the app.
    json(schemas.EXTENSION_SETTINGS_SCHEMA, client('extensions'), {
      keepsNull: true,
      accept: usableSettings,
    }),
    json(schemas.USER_ACCEPT_TOS_SCHEMA, account('accept-tos/'), post(account('accept-tos/'))),
    json(schemas.USER_CREDENTIALS_SCHEMA, account('authenticate/'), post(account('authenticate/'))),
    json(
      schemas.USER_CUSTOMER_CREDENTIALS_SCHEMA,
      account('customer-login/'),
      post(account('customer-login/')),
    ),
    credentials(schemas.USER_FACEBOOK_CREDENTIALS_SCHEMA, accountV2('fb-authenticate/')),
    credentials(schemas.USER_APPLE_CREDENTIALS_SCHEMA, account('apple-login/')),
    credentials(schemas.USER_GOOGLE_CREDENTIALS_SCHEMA, accountV2('google-signin/')),
    {
      schema: schemas.USER_PROFILE_SCHEMA,
      accept: withList('custom_fields'),
      request: { endpoint: account('profile/'), headers: JSON_API_HEADERS },
      create: {
        endpoint: account('create/'),
        headers: JSON_API_WRITE_HEADERS,
        keep: false,
        timeoutMs: ANSWER_TIMEOUT,
      },
      update: {
        endpoint: account('profile/'),
        headers: JSON_API_WRITE_HEADERS,
        timeoutMs: UPLOAD_TIMEOUT,
      },
    },
    credentials(schemas.AUTH_TOKEN_SCHEMA, account('token/')),
    json(schemas.USER_EXTERNAL_TOKEN_SCHEMA, account('external-token/')),
    {
      schema: schemas.TRANSFER_TOKEN_SCHEMA,
      request: {
        endpoint: account('permission-transfer-token/', '{query*}'),
        headers: JSON_API_HEADERS,
      },
    },
    json(schemas.CUSTOM_LOGIN_SCHEMA, account('customer-login/', '{query*}'), {
      create: { keep: false, timeoutMs: ANSWER_TIMEOUT },
    }),
    json(schemas.VALIDATE_SESSION_SCHEMA, account('validate-session/')),
    credentials(schemas.USER_OAUTH_CREDENTIALS_SCHEMA, account('login/')),
    credentials(schemas.USER_LOGIN_TOKEN_SCHEMA, `${API_ENDPOINT}/users/login/{?query*}`),
    credentials(schemas.USER_MAGIC_LINK_CREDENTIALS_SCHEMA, account('magic-link/')),
  ];
  resources.forEach(registerResource);
}

/*
 * Tells the resource store where each kind of loyalty record is fetched and which reader takes its
 * answer. `json` and `jsonApi` build the two forms of configuration, and `registerResources` fills
 * them with paths for the current app and registers the whole list. Requests that change something
 * on the backend carry `ANSWER_TIMEOUT` in their `create` or `update` part.
 */
import { API_ENDPOINT } from '~/config/servers';
import { ANSWER_TIMEOUT } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { type ResourceConfig, registerResource } from '~/platform/resource-store';
import * as schemas from './schemas';
import {
  readActivatedRecord,
  readActivity,
  readBounty,
  readBountyList,
  readFavourite,
  readFetchedRecord,
  readRelationship,
  readShopRelationship,
} from './state/readRecords';

const JSON_HEADERS = { 'Content-Type': 'application/json' };
/**
 * Names the wanted answer format only. Requests that also send a body merge in `JSON_HEADERS`,
 * which gives them both `Accept` and `Content-Type`.
 */
const JSON_API_HEADERS = { Accept: 'application/vnd.api+json' };

type Accept = ResourceConfig['accept'];

/**
 * For plain JSON endpoints, marked by `resourceType`. Without a reader, as for the shops, `accept`
 * stays undefined.
 */
const json = (schema: string, path: string, accept?: Accept): ResourceConfig => ({
  schema,
  accept,
  resourceType: 'JSON',
  request: { endpoint: `${API_ENDPOINT}${path}`, headers: JSON_HEADERS },
});

/**
 * For JSON:API endpoints, which set no `resourceType`. `rest` adds a reader or separate settings
 * for creating and updating; its type keeps it from replacing the schema or the fetch request.
 */
const jsonApi = (
  schema: string,
  path: string,
  rest: Pick<ResourceConfig, 'create' | 'update' | 'accept'> = {},
): ResourceConfig => ({
  schema,
  request: { endpoint: `${API_ENDPOINT}${path}`, headers: JSON_API_HEADERS },
  ...rest,
});

/**
 * Placeholders in braces, such as `{bountyId}` or `{?query*}`, are still unfilled in the
 * registered endpoints; their values belong to the single request.
 */
export function registerResources() {
  // Read on each call and not at import, so the app id has to be known by the time of mounting. An
  // id of 42 gives "/clients/42", and the bounty list then lies under
  // "/clients/42/bounties-list/".
  const client = `/clients/${getAppId()}`;
  const resources = [
    json(schemas.CLIENT_BOUNTY_SCHEMA, `${client}/bounties-list/`, readBountyList),
    jsonApi(schemas.SHOP_BOUNTIES_SCHEMA, `${client}/bounties/{?query*}`, { accept: readBounty }),
    jsonApi(schemas.FILTERED_BOUNTIES_SCHEMA, `${client}/bounties/{?query*}`, {
      accept: readBounty,
      update: {
        endpoint: `${API_ENDPOINT}${client}/bounties/{bountyId}/{?query*}`,
        headers: { ...JSON_API_HEADERS, ...JSON_HEADERS },
        timeoutMs: ANSWER_TIMEOUT,
      },
    }),
    jsonApi(schemas.FILTERED_CONTESTS_SCHEMA, `${client}/contests/{?query*}`, {
      accept: readBounty,
    }),
    json(schemas.CLIENT_SHOP_SCHEMA, `${client}/shops/`),
    json(
      schemas.CUSTOMER_RELATIONSHIP_SCHEMA,
      `/customer-relationships/client/${getAppId()}/`,
      readRelationship,
    ),
    jsonApi(schemas.SHOP_CUSTOMER_RELATIONSHIP_SCHEMA, '/customer-relationships/shop/', {
      accept: readShopRelationship,
    }),
    jsonApi(
      schemas.ACTIVITY_FEED_SCHEMA,
      `/customer-relationships/${getAppId()}/activity-feed/{?query*}`,
      { accept: readActivity },
    ),
    json(
      schemas.FETCHED_PROMO_BOUNTIES_SCHEMA,
      '/customer-relationships/promo-bounties/',
      readFetchedRecord,
    ),
    json(
      schemas.ACTIVATED_PROMO_BOUNTIES_SCHEMA,
      '/customer-relationships/activated-promo-bounties/',
      readActivatedRecord,
    ),
    {
      ...json(schemas.REDEEM_COUPON_SCHEMA, '/clients/{clientId}/redeem/{?query*}'),
      create: { timeoutMs: ANSWER_TIMEOUT },
    },
    jsonApi(schemas.FAVOURITE_REWARDS, `${client}/favourite-rewards/{?query*}`, {
      accept: readFavourite,
    }),
    jsonApi(schemas.POINT_POOL_RELATIONSHIP_SCHEMA, `${client}/point-pool-relationships/{?query*}`),
    jsonApi(schemas.SEND_POINTS_SCHEMA, '/customer-relationships/u2u-transfer/{?query*}', {
      create: {
        headers: { ...JSON_API_HEADERS, ...JSON_HEADERS },
        timeoutMs: ANSWER_TIMEOUT,
      },
    }),
  ];
  resources.forEach(registerResource);
}

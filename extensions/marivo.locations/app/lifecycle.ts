/*
 * Tells the resource store, when the app mounts, where categories, places and the overview are
 * loaded from. Endpoints are built from the API address and the app id, and share the JSON:API
 * headers. Screens and hooks that load these schemas rely on this having run before. The work is
 * enclosed in a tracing span, which is finished before its transaction.
 */
import { API_ENDPOINT } from '~/config/servers';
import { registerPointsData } from '~/extensions/marivo.loyalty/app/shared/pointsData';
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import {
  finishSpan,
  finishTransaction,
  startSpan,
  startTransaction,
} from '~/extensions/marivo.pelnova/app/services/tracing';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import type { App } from '~/platform/app-builder';
import { registerResource } from '~/platform/resource-store';
import { CATEGORIES_SCHEMA, ext, PLACES_OVERVIEW_SCHEMA, PLACES_SCHEMA } from './const';
import type { Place } from './state/types';

const TRANSACTION = `mounting ${ext()}`;
const JSON_API = 'application/vnd.api+json';
const headers = { Accept: JSON_API, 'Content-Type': JSON_API };

/** Without a name, a picture and an address members could not tell what it is. */
const readPlace = (place: Place) =>
  place.name || place.image || place.logo || getFormattedAddress(place.address) ? place : undefined;

export function appDidMount(app: App) {
  startTransaction(TRANSACTION, app);
  startSpan(TRANSACTION, 'appDidMount', {}, 'calling appDidMount()');
  const address = `${API_ENDPOINT}/clients/${getAppId()}/locations`;
  // `{?query*}` expands a query object into the address: { category: 'c1' } becomes ?category=c1.
  const endpoints = {
    [CATEGORIES_SCHEMA]: `${address}/categories/{?query*}`,
    [PLACES_SCHEMA]: `${address}/{?query*}`,
    [PLACES_OVERVIEW_SCHEMA]: `${address}/{?query*}`,
  };
  for (const [schema, endpoint] of Object.entries(endpoints)) {
    // Places and overview share an address, but only places are checked. One with just a logo
    // passes, one with none of the four details gives undefined. Overview entries may be clusters,
    // which needn't have such details.
    const accept = schema === PLACES_SCHEMA ? readPlace : undefined;
    registerResource({ schema, request: { endpoint, headers }, accept });
  }
  // Places tell the member's points in each shop.
  registerPointsData(PLACES_SCHEMA);
  finishSpan(TRANSACTION, 'appDidMount');
  finishTransaction(TRANSACTION);
}

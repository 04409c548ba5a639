import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { resolveResponse } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { request } from '~/platform/http';
import type { Place } from '../state/types';

const headers = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** One place; nothing when there is none of that id. Rejects without an answer. */
export async function fetchPlace(id: string | number): Promise<Place | undefined> {
  const address = `${API_ENDPOINT}/clients/${getAppId()}/locations/?id=${encodeURIComponent(id)}`;
  const { responseJson } = await resolveResponse<Place[]>(await request(address, { headers }));
  return responseJson?.[0];
}

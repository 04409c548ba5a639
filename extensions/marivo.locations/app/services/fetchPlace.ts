/*
 * Loads a single place by asking the locations endpoint for a list narrowed to one id.
 */
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { resolveResponse } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import type { Place } from '../state/types';

/** One place; nothing when there is none of that id. */
export async function fetchPlace(id: string | number): Promise<Place | undefined> {
  const response = await callBackend('/clients/{appId}/locations/', { query: { id }, token: null });
  const { responseJson } = await resolveResponse<Place[]>(response, true);
  // An empty list and a missing body both give `undefined`; a failing server makes the call reject
  // before this.
  return responseJson?.[0];
}

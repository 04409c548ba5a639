/*
 * Asks the backend for the member's expiring points and hands their sum and bookings to the
 * expiration screen.
 */
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { resolveResponse } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { complete, type Sent } from '~/platform/http';

export interface ExpiringPoints {
  /**
   * May be missing, which the screen treats like zero.
   */
  sum?: number;
  activities: { uuid: string; remaining_points: number; expiration_date: string }[];
}

/** A refusal must not read as "nothing expires", so it rejects. */
export async function fetchExpiringPoints(): Promise<ExpiringPoints> {
  const response = await callBackend('/customer-relationships/{clientId}/points-expiring/');
  const { responseJson } = await resolveResponse<Sent<ExpiringPoints>>(response, true);
  const { sum, activities } = responseJson;
  // Names the fields the screen reads: uuid as the row key, the other two as text.
  return { sum, activities: complete(activities, 'uuid', 'remaining_points', 'expiration_date') };
}

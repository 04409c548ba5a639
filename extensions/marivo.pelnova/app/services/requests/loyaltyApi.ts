import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getAccessToken, getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import { request } from '~/platform/http';
import { getApp } from '../getApp';
import { getJsonHeaders } from './getJsonHeaders';
import { isSuccessful, resolveResponse } from './responses';

/** Names the event behind a points change or a rating; normally only the fitting field is set. */
export interface LocationIdentifier {
  server_message_id?: string;
  fetched_bounty_id?: string;
  checkin_id?: string;
  rksv_bon_id?: string;
  coupon?: number | string;
  activated_bounty_id?: string;
  receipt_id?: string;
  activity_id?: string;
}

const JSON_TYPE = 'application/json';

const getState = () => getApp().getStore()?.getState();
const getAuthorization = () => `Token ${getAccessToken(getState()) ?? ''}`;
const getClientUrl = (path: string) => `${API_ENDPOINT}/clients/${getClientId(getState())}${path}`;

const sendJson = (url: string, method: string, body: object, timeoutMs?: number) =>
  request(url, {
    method,
    headers: getJsonHeaders(getAccessToken(getState())),
    body: JSON.stringify(body),
    timeoutMs,
  });

/** Milliseconds after which a redemption counts as unanswered. Pictures in a form take their time. */
const REDEMPTION_TIMEOUT = 30_000;
const FORM_TIMEOUT = 120_000;

/** A reward with a form is sent as form data, whose content type only the HTTP client can name. */
async function redeemBounty(body: FormData | Record<string, unknown>) {
  const url = getClientUrl('/bounties/redeem/');
  const response =
    body instanceof FormData
      ? await request(url, {
          method: 'POST',
          headers: { Accept: JSON_TYPE, Authorization: getAuthorization() },
          body,
          timeoutMs: FORM_TIMEOUT,
        })
      : await sendJson(url, 'POST', body, REDEMPTION_TIMEOUT);
  return response.json();
}

async function redeemInviteCode(code: string) {
  const url = getClientUrl('/invite-code-redeem/');
  return (await sendJson(url, 'POST', { invite_code: code })).json();
}

async function redeemTransferPoints(transferId: string) {
  try {
    const url = `${API_ENDPOINT}/customer-relationships/u2u-transfer/${encodeURIComponent(transferId)}/`;
    const response = await sendJson(url, 'PATCH', { status: 'REDEEMED' });
    const body = await response.json();
    return isSuccessful(response) ? body : { status: 'ERROR', errorCode: body.code };
  } catch {
    return { status: 'ERROR', errorCode: '' };
  }
}

async function fetchAvailableActionsAfterEvent(
  locationIdentifier: LocationIdentifier,
  shopId?: string | number,
) {
  const response = await request(
    `${API_ENDPOINT}/customer-relationships/available-actions-after-notification/?v2=true`,
    {
      method: 'POST',
      headers: { Authorization: getAuthorization(), 'Content-Type': JSON_TYPE },
      body: JSON.stringify({ ...locationIdentifier, ...(shopId ? { shop_id: shopId } : {}) }),
    },
  );
  return (await resolveResponse(response, true)).responseJson;
}

/** Loyalty calls that answer their caller directly, outside the resource store. */
export const loyaltyApi = {
  redeemBounty,
  redeemInviteCode,
  redeemTransferPoints,
  fetchAvailableActionsAfterEvent,
};

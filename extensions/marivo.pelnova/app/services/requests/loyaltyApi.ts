import {
  callBackend,
  type Outcome,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { resolveResponse } from './responses';
import { isSuccess, sendOrder } from './sendOrder';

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

export interface RedemptionAnswer<FetchedBounty> extends Outcome {
  promo_code?: unknown;
  /** The redeemed reward. */
  fetched_bounty?: FetchedBounty;
}

export interface InviteAnswer extends Outcome {
  points?: number;
}

export interface TransferAnswer {
  status?: 'REDEEMED' | 'ERROR';
  points?: number;
  errorCode?: string;
  /** Why it was refused; a redeemed transfer may have one, too. */
  code?: string;
}

/** What may follow the event. */
interface AvailableActions {
  actions?: { key?: string }[];
}

const redeemBounty = <FetchedBounty>(body: FormData | Record<string, unknown>) =>
  sendOrder<RedemptionAnswer<FetchedBounty>>(
    '/clients/{clientId}/bounties/redeem/',
    { body },
    isSuccess,
  );

const redeemInviteCode = (code: string) =>
  sendOrder<InviteAnswer>(
    '/clients/{clientId}/invite-code-redeem/',
    { body: { invite_code: code } },
    isSuccess,
  );

const redeemTransferPoints = (transferId: string) =>
  sendOrder<TransferAnswer>(
    '/customer-relationships/u2u-transfer/{transferId}/',
    { method: 'PATCH', params: { transferId }, body: { status: 'REDEEMED' } },
    (answer) =>
      answer?.status === 'REDEEMED' || (answer?.status !== undefined && answer.code === undefined),
  );

async function fetchAvailableActionsAfterEvent(
  locationIdentifier: LocationIdentifier,
  shopId?: string | number,
) {
  const response = await callBackend(
    '/customer-relationships/available-actions-after-notification/',
    {
      method: 'POST',
      query: { v2: true },
      body: { ...locationIdentifier, ...(shopId ? { shop_id: shopId } : {}) },
    },
  );
  return (await resolveResponse<AvailableActions>(response, true)).responseJson;
}

/** Loyalty calls that answer their caller directly, outside the resource store. */
export const loyaltyApi = {
  redeemBounty,
  redeemInviteCode,
  redeemTransferPoints,
  fetchAvailableActionsAfterEvent,
};

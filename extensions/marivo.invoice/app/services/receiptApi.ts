import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getAccessToken, getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import { getJsonHeaders } from '~/extensions/marivo.pelnova/app/services/requests/getJsonHeaders';
import { resolveResponse } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { getStore } from '~/extensions/trellik.state/app/store';
import { request } from '~/platform/http';

const getState = () => getStore()!.getState();

/** Gives the answer with its JSON body, whatever the status: refusals are read from the body. */
async function post(path: string, body: object) {
  const response = await request(`${API_ENDPOINT}${path}`, {
    method: 'POST',
    headers: getJsonHeaders(getAccessToken(getState())),
    body: JSON.stringify(body),
  });
  return resolveResponse(response);
}

export interface ReceiptPhoto {
  /** The picture in Base64. */
  image: string;
  exif?: object;
}

export const receiptApi = {
  /** Books the points of a fiscal code, with a photo when the backend has asked for one. */
  redeemFiscalCode: (receipt: string, image?: string) =>
    post(`/clients/${getClientId(getState())}/rksv-redeem/`, { image, receipt }),
  archive: (photo: ReceiptPhoto) => post('/receipt/archive/', photo),
  upload: (photo: ReceiptPhoto & { user_message?: string; product_count?: number }) =>
    post('/receipt/upload/', photo),
  /** Rejects when the receipt is still there. */
  async deleteFromArchive(id: string) {
    const response = await request(`${API_ENDPOINT}/receipt/archive/${encodeURIComponent(id)}/`, {
      method: 'DELETE',
      headers: { Authorization: `Token ${getAccessToken(getState()) ?? ''}` },
    });
    if (response.ok) return;
    throw new Error(`Failed to delete receipt with id ${id}, http status: ${response.status}`);
  },
  /** The receipt behind an entry of the points history; nothing when there is none to show. */
  async getReceipt(id: string): Promise<{ image?: string } | undefined> {
    try {
      const response = await request(`${API_ENDPOINT}/receipt/info/${encodeURIComponent(id)}/`, {
        headers: {
          'Content-Type': 'application/json',
          Authorization: `Token ${getAccessToken(getState()) ?? ''}`,
        },
      });
      return response.status === 200 ? await response.json() : undefined;
    } catch {
      return undefined;
    }
  },
};

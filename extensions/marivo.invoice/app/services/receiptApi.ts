import type { PointsEventResponse } from '~/extensions/marivo.loyalty/app/collecting/modals';
import {
  callBackend,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { resolveResponse } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { sendOnce } from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';

/** Gives the answer with its JSON body, whatever the status: refusals are read from the body. */
const post = async <Answer = unknown>(path: string, body: object) =>
  resolveResponse<Answer>(await sendOnce(path, { method: 'POST', body }));

type UploadAnswer = Pick<PointsEventResponse, 'code' | 'wait' | 'actions'>;

export interface ReceiptPhoto {
  /** The picture in Base64. */
  image: string;
  exif?: object;
}

export const receiptApi = {
  /** Books the points of a fiscal code, with a photo when the backend has asked for one. */
  redeemFiscalCode: (receipt: string, image?: string) =>
    post<PointsEventResponse>('/clients/{clientId}/rksv-redeem/', { image, receipt }),
  archive: (photo: ReceiptPhoto) => post('/receipt/archive/', photo),
  upload: (photo: ReceiptPhoto & { user_message?: string; product_count?: number }) =>
    post<UploadAnswer>('/receipt/upload/', photo),
  /** Rejects when the receipt is still there. */
  async deleteFromArchive(id: string) {
    const response = await callBackend('/receipt/archive/{id}/', {
      method: 'DELETE',
      params: { id },
    });
    if (response.ok) return;
    throw new Error(`Failed to delete receipt with id ${id}, http status: ${response.status}`);
  },
  /** The receipt behind an entry of the points history; nothing when there is none to show. */
  async getReceipt(id: string): Promise<{ image?: string } | undefined> {
    try {
      const response = await callBackend('/receipt/info/{id}/', { params: { id } });
      return response.status === 200 ? await readJson(response) : undefined;
    } catch {
      return undefined;
    }
  },
};

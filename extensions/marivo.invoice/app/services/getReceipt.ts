import {
  callBackend,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';

/** The receipt behind an entry of the points history; nothing when there is none to show. */
export async function getReceipt(id: string): Promise<{ image?: string } | undefined> {
  try {
    const response = await callBackend('/receipt/info/{id}/', { params: { id } });
    return response.status === 200 ? await readJson(response) : undefined;
  } catch {
    return undefined;
  }
}

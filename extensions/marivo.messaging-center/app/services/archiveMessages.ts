import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getAccessToken } from '~/extensions/marivo.auth/app/state/selectors';
import { getJsonHeaders } from '~/extensions/marivo.pelnova/app/services/requests/getJsonHeaders';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getStore } from '~/extensions/trellik.state/app/store';
import { request } from '~/platform/http';
import { Alert } from '~/platform/kit';
import { ext } from '../const';

/** Removes one message, or all, from the inbox. Shows a failure and tells whether it worked. */
export async function archiveMessages(id?: string | number): Promise<boolean> {
  const path = id === undefined ? '' : `${encodeURIComponent(id)}/`;
  try {
    const response = await request(`${API_ENDPOINT}/messaging/${path}`, {
      method: 'PATCH',
      headers: getJsonHeaders(getAccessToken(getStore()!.getState())),
      body: JSON.stringify({ archived: true }),
    });
    if (isSuccessful(response)) return true;
  } catch {
    // Without an answer the message is still there, as after a refusal.
  }
  Alert.alert(
    I18n.t(ext('messageListScreen.deleteErrorTitle')),
    I18n.t(ext('messageListScreen.deleteErrorMessage')),
  );
  return false;
}

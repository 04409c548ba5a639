import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { ext } from '../const';

/** Removes one message, or all, from the inbox. Shows a failure and tells whether it worked. */
export async function archiveMessages(id?: string | number): Promise<boolean> {
  try {
    const response = await callBackend(id === undefined ? '/messaging/' : '/messaging/{id}/', {
      method: 'PATCH',
      params: { id },
      body: { archived: true },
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

import { getPelnaSettings, isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { getStore } from '~/extensions/trellik.state/app/store';

/** Tells the backend what became of a message: tapped, opened from an alert, or displayed. */
export async function logMessageEvent(record: object, type: string) {
  const state = getStore()!.getState();
  const isEnabled = getPelnaSettings(state, 'firebase')?.enable_message_logs ?? true;
  if (isEnabled !== true || !isAuthenticated(state) || !type) return;
  try {
    await callBackend('/messaging/message-event/', { method: 'POST', body: { ...record, type } });
  } catch {
    // A lost event is nothing that the member should hear of.
  }
}

import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getAccessToken, getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getStore } from '~/extensions/trellik.state/app/store';
import { request } from '~/platform/http';

/** Tells the backend what became of a message: tapped, opened from an alert, or displayed. */
export async function logMessageEvent(record: object, type: string) {
  const state = getStore()!.getState();
  const token = getAccessToken(state);
  const isEnabled = getPelnaSettings(state, 'firebase')?.enable_message_logs ?? true;
  if (isEnabled !== true || !token || !type) return;
  try {
    await request(`${API_ENDPOINT}/messaging/message-event/`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: `Token ${token}` },
      body: JSON.stringify({ ...record, type }),
    });
  } catch {
    // A lost event is nothing that the member should hear of.
  }
}

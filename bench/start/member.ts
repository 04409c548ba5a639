import { client } from '~/config/client';
/** Logs in the next app opened. */
export function logIn() {
  const device = { permissions: { notifications: 'granted' } };
  sessionStorage.setItem('device', JSON.stringify(device));
  const session = { access_token: 'demo-anna' };
  localStorage.setItem(`app-${client.appId}:marivo.auth.session`, JSON.stringify(session));
}

/** From now on a stand-in server answers in other ways, see its README. */
export const setFaults = (server: string, faults: object[]) =>
  fetch(`${server}/__test/faults`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(faults),
  });

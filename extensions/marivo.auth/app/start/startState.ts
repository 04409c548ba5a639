import { fetchNetInfoStatus } from '~/extensions/marivo.pelnova/app/state/actions';

/** Shared by the three ways in which a start can end; the first one decides. */
let isSettled = false;
let isSessionAlertShown = false;

export const hasStartSettled = () => isSettled;
export const hasSessionAlert = () => isSessionAlertShown;

export function noteSessionAlert() {
  isSessionAlertShown = true;
}

/** Ends the start, and with `timedOut` takes the app offline, whatever the network says. */
export async function settleStart(timedOut: boolean) {
  if (isSettled) return false;
  isSettled = true;
  try {
    await fetchNetInfoStatus(timedOut);
  } catch (error) {
    console.warn('The network state could not be read', error);
  }
  return true;
}

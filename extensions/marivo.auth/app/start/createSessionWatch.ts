import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { type AnswerListener, getHeader } from '~/platform/http';
import { getAuthHeader } from '../services/headers';
import { fetchValidateSession } from '../services/loads';
import { isSessionRefused } from '../state/selectors';
import { FORBIDDEN, UNAUTHORIZED } from './readVerdict';
import { showSessionExpired } from './refreshUser';
import { hasSessionAlert, hasStartSettled } from './startState';

const CHECK = '/validate-session/';
/** Seconds that whoever was refused waits for the check. */
const LONGEST_CHECK = 10;
/** Milliseconds between checks after a 403, which may refuse a single thing. */
const CHECK_PAUSE = 60_000;

let isAccountEnding = false;

/** While an account is deleted, a refused login is the sign that it's gone. */
export const setAccountEnding = (isEnding: boolean) => {
  isAccountEnding = isEnding;
};

/** Asks the backend, and tells the member if their session has ended. */
export const checkSession = () => async (dispatch: AppDispatch, getState: () => object) => {
  await dispatch(fetchValidateSession());
  if (isSessionRefused(getState()) && !isAccountEnding) showSessionExpired(dispatch);
};

/** Tells the member of a session that has ended while the app runs. */
export function createSessionWatch(dispatch: AppDispatch, getState: () => object): AnswerListener {
  let asking: Promise<void> | undefined;
  let lastAsked = Number.NEGATIVE_INFINITY;

  async function ask() {
    lastAsked = Date.now();
    try {
      await dispatch(checkSession());
    } catch {
      console.debug('The session is checked with the next refusal');
    }
    asking = undefined;
  }

  return ({ status, url }, { headers }) => {
    if (status !== UNAUTHORIZED && status !== FORBIDDEN) return undefined;
    if (isAccountEnding || url.includes(CHECK)) return undefined;
    // The start checks the session itself.
    if (!hasStartSettled() || hasSessionAlert()) return undefined;
    const present = getAuthHeader(getState());
    if (!present || getHeader(headers, 'Authorization') !== present) return undefined;
    const isDue = status === UNAUTHORIZED || Date.now() - lastAsked >= CHECK_PAUSE;
    if (!asking && !isDue) return undefined;
    asking ??= ask();
    // The member is to read of the session, not of an unexpected error of what has been refused.
    return Promise.race([asking, delay(LONGEST_CHECK)]);
  };
}

import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { type AnswerListener, getHeader } from '~/platform/http';
import { getAuthHeader } from '../services/headers';
import { fetchValidateSession } from '../services/loads';
import { isSessionRefused } from '../state/selectors';
import { showSessionExpired } from './refreshUser';
import { hasSessionAlert, hasStartSettled } from './startState';

const UNAUTHORIZED = 401;
const CHECK_PATH = '/users/validate-session/';

let isAccountEnding = false;

/** While an account is deleted, a refused login is the sign that it's gone. */
export const setAccountEnding = (isEnding: boolean) => {
  isAccountEnding = isEnding;
};

/**
 * Tells the member of a session that has ended while the app runs. Who has been refused hears of it
 * afterwards, or would tell something else first, such as that a reward is not valid.
 */
export function createSessionWatch(dispatch: AppDispatch, getState: () => object): AnswerListener {
  let check: Promise<void> | undefined;

  async function ask() {
    try {
      await dispatch(fetchValidateSession());
      if (isSessionRefused(getState()) && !isAccountEnding) showSessionExpired(dispatch);
    } catch {
      console.debug('The session is checked with the next refusal');
    }
    check = undefined;
  }

  return ({ status }, { headers }, url) => {
    if (status !== UNAUTHORIZED || isAccountEnding || url.includes(CHECK_PATH)) return undefined;
    // The start checks the session itself.
    if (!hasStartSettled() || hasSessionAlert()) return undefined;
    const present = getAuthHeader(getState());
    if (!present || getHeader(headers, 'Authorization') !== present) return undefined;
    check ??= ask();
    return check;
  };
}

import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { type AnswerListener, getHeader } from '~/platform/http';
import { getAuthHeader } from '../services/headers';
import { fetchValidateSession } from '../services/loads';
import { isSessionRefused } from '../state/selectors';
import { showSessionExpired } from './refreshUser';
import { hasSessionAlert, hasStartSettled } from './startState';

const UNAUTHORIZED = 401;

let isAccountEnding = false;

/** While an account is deleted, a refused login is the sign that it's gone. */
export const setAccountEnding = (isEnding: boolean) => {
  isAccountEnding = isEnding;
};

/** Tells the member of a session that has ended while the app runs. */
export function createSessionWatch(dispatch: AppDispatch, getState: () => object): AnswerListener {
  let isAsking = false;

  async function ask() {
    isAsking = true;
    try {
      await dispatch(fetchValidateSession());
      if (isSessionRefused(getState()) && !isAccountEnding) showSessionExpired(dispatch);
    } catch {
      console.debug('The session is checked with the next refusal');
    }
    isAsking = false;
  }

  return ({ status }, { headers }) => {
    if (status !== UNAUTHORIZED || isAsking || isAccountEnding) return;
    // The start checks the session itself.
    if (!hasStartSettled() || hasSessionAlert()) return;
    const present = getAuthHeader(getState());
    if (present && getHeader(headers, 'Authorization') === present) ask();
  };
}

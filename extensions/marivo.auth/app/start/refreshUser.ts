import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { getStoredCountry } from '../country/getCurrentCountry';
import { resolveCountryInfo } from '../country/resolveCountryInfo';
import { SetupScreenConfig } from '../country/SetupScreenConfig';
import { setCurrentCountry } from '../country/syncCurrentCountry';
import { syncWithAccount } from '../country/syncWithAccount';
import { fetchUserProfile, fetchValidateSession } from '../services/loads';
import { pointsAccount } from '../services/pointsAccount';
import { logout } from '../services/profile';
import { clearSession, getSession } from '../services/session';
import { setAccessToken, userInitialized } from '../state/actions';
import { getUser, isAuthenticated, isSessionRefused } from '../state/selectors';
import type { UserRecord } from '../state/types';
import { hasSessionAlert, hasStartSettled, noteSessionAlert } from './startState';

/** Milliseconds for which the start waits to hear whether the login is still good. */
const LONGEST_CHECK = 5000;
/** Seconds for which it waits for the points of a member whose record is there. */
const LONGEST_WAIT = 3;

interface Session {
  access_token?: string;
  isEnded?: boolean;
}

function parseSession(session: string | null): Session {
  try {
    return JSON.parse(session ?? '{}') ?? {};
  } catch {
    console.warn('Cannot parse session');
    return {};
  }
}

/**
 * Puts the stored login into the state; rejects when nobody is logged in. Goes on with a logout that
 * the end of the app has cut off, and then waits for the restart.
 */
export async function refreshAccessToken(dispatch: AppDispatch) {
  const { access_token: token, isEnded } = parseSession(await getSession());
  if (!token) throw new Error('no session stored');
  // Before the logout: a session that can't be cleared would end the app again and again.
  if (isEnded) await clearSession();
  await dispatch(setAccessToken(token));
  if (!isEnded) return;
  dispatch(logout());
  await new Promise(() => {});
}

/** For the return to the front: a phone that was still locked at the start had no login to read. */
export async function restoreLogin(dispatch: AppDispatch, getState: () => object) {
  const isLate = hasStartSettled() && !isAuthenticated(getState());
  await refreshAccessToken(dispatch);
  if (isLate) await refreshUser(dispatch, getState, false);
}

export function showSessionExpired(dispatch: AppDispatch) {
  // Two checks may be under way.
  if (hasSessionAlert()) return;
  noteSessionAlert();
  Alert.alert(
    I18n.t(ext('validateSession.alertTitle')),
    I18n.t(ext('validateSession.alertText')),
    [{ text: 'OK', onPress: () => dispatch(logout({ skipPrivacyLog: false })) }],
    // What else fails now does so for this reason.
    { cancelable: false, isLast: true },
  );
}

/**
 * Resolves for a good session, and where no verdict comes in time; a late no still counts. After a
 * bad one the start ends through its limit, or the logout that the member confirms.
 */
function validateSession(dispatch: AppDispatch, getState: () => object, usePrefetch: boolean) {
  return new Promise<void>((resolve) => {
    const goOn = setTimeout(resolve, LONGEST_CHECK);
    dispatch(fetchValidateSession(usePrefetch)).then(
      () => {
        if (!isSessionRefused(getState())) return resolve();
        clearTimeout(goOn);
        showSessionExpired(dispatch);
      },
      (error: unknown) => {
        console.warn('validateSessionPromise', (error as Error)?.message);
        resolve();
      },
    );
  });
}

async function keepCountryOfAddress(user: UserRecord | undefined) {
  const code = user?.address?.country;
  if (!code || getStoredCountry() || !SetupScreenConfig.isEnabled()) return;
  try {
    const country = await resolveCountryInfo(code);
    if (country) await setCurrentCountry(country);
  } catch (error) {
    console.warn(`Country info for ${code} could not be resolved: ${(error as Error).message}`);
  }
}

/** Checks the restored session and loads its member, whose points may come later. */
export async function refreshUser(
  dispatch: AppDispatch,
  getState: () => object,
  usePrefetch = true,
) {
  const verdict = validateSession(dispatch, getState, usePrefetch);
  const record = dispatch(fetchUserProfile(usePrefetch));
  const member = Promise.all([
    record,
    dispatch(pointsAccount.fetchCustomerRelationship(usePrefetch)),
  ]);
  dispatch(pointsAccount.fetchShopCustomerRelationships()).catch(() => undefined);

  async function initialize() {
    // Whoever is refused the session is refused the rest, too, and is to read of the session alone.
    await Promise.allSettled([verdict, member]);
    try {
      await member;
    } catch (error) {
      console.warn('Error in refreshUser');
      throw error;
    }
    const user = getUser(getState());
    dispatch(userInitialized(user as UserRecord));
    syncWithAccount(dispatch, user).then(() => keepCountryOfAddress(user));
  }
  const withoutPoints = record.then(() => delay(LONGEST_WAIT));
  await Promise.race([initialize(), Promise.allSettled([verdict, withoutPoints])]);
}

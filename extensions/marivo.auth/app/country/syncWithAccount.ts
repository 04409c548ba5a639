import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { untilState } from '~/extensions/trellik.state/app/untilState';
import { hasPelnaSettings } from '../state/selectors';
import type { UserRecord } from '../state/types';
import { syncCurrentCountry } from './syncCurrentCountry';
import { updateUserLocale } from './updateUserLocale';

let hasBegun = false;

/**
 * Brings the language and country of the phone and of the account together, as the settings want it.
 * Once in a run: what is loaded again for missing data must not ask the member again.
 */
export async function syncWithAccount(dispatch: AppDispatch, user?: Partial<UserRecord>) {
  if (hasBegun) return;
  hasBegun = true;
  // At a first start they may come after the member.
  await untilState(hasPelnaSettings);
  updateUserLocale(dispatch, user);
  try {
    await syncCurrentCountry(user);
  } catch (error) {
    console.warn('The country was not stored', error);
  }
}

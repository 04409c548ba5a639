import { setQueueTargetComplete } from '~/extensions/trellik.application/app/state/actions';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { ext } from '../const';
import { getCurrentCountry } from '../country/getCurrentCountry';
import { resolveCountryInfo } from '../country/resolveCountryInfo';
import {
  SetupScreenConfig,
  shouldChangeLocale,
  syncLocaleWithCountry,
} from '../country/SetupScreenConfig';
import { setCurrentCountry } from '../country/syncCurrentCountry';
import { isAuthenticated } from '../state/selectors';
import { hideShortcuts } from './hideShortcuts';

/** The only allowed country is chosen without asking. */
async function chooseCountry(): Promise<string> {
  const chosen = getCurrentCountry();
  const allowed = SetupScreenConfig.getAllowedCountryCodes();
  if (chosen || allowed.length !== 1) return chosen;
  const country = await resolveCountryInfo(allowed[0]);
  if (country) await setCurrentCountry(country);
  return country?.cca2 ?? '';
}

/** Gives whether the country's language makes a restart due. */
async function adaptToCountry(dispatch: AppDispatch, getState: () => object) {
  const isGuestOfCountry = SetupScreenConfig.isEnabled() && !isAuthenticated(getState());
  const country = isGuestOfCountry ? await chooseCountry() : '';
  dispatch(hideShortcuts());
  return (
    country !== '' &&
    shouldChangeLocale(country, getSelectedLocale(getState()) ?? '') &&
    syncLocaleWithCountry(country)
  );
}

/** Lets navigation open the app, unless a restart is due. */
export async function finishAppStart(dispatch: AppDispatch, getState: () => object) {
  try {
    if (await adaptToCountry(dispatch, getState)) return;
  } catch (error) {
    // Else a record that the app can't read would keep the member out at every start.
    console.error('The menu could not be adapted to the country', error);
  }
  dispatch(setQueueTargetComplete(ext()));
}

import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { ext } from '../const';
import type { reducer } from './reducer';

type State = unknown;

export const getModuleState = sliceReader<typeof reducer>(ext());

export const getSelectedLocale = (state: State): string | undefined =>
  getModuleState(state)?.selectedLocale;

let activeLocales: { disabled?: Record<string, boolean>; locales: string[] } = { locales: [] };

/** The languages that the configuration offers. The same list while they stay the same. */
export function getActiveLocales(state: State): string[] {
  const { disabled } = getExtensionSettings(state, ext());
  if (disabled !== activeLocales.disabled) {
    const locales = Object.keys(disabled ?? {}).filter((locale) => disabled[locale] === false);
    activeLocales = { disabled, locales };
  }
  return activeLocales.locales;
}

/** The content channel of the current language, where every language has its own. */
export function getActiveChannelId(state: State): string | null | undefined {
  const { isMultilanguage, channels } = getExtensionSettings(state, ext());
  return isMultilanguage === true && channels ? channels[getSelectedLocale(state) ?? ''] : null;
}

import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { complete } from '~/platform/http';
import { ext } from '../../const';

export interface GenderOption {
  title: string;
  value: string;
}

/** The genders that the client offers, else two with the texts of the form. */
export function getGenders(
  authExtensionSettings: SettingsGroup<'auth'>,
  texts: { female: string; male: string },
): GenderOption[] {
  const own = complete(authExtensionSettings.genders_list, 'title', 'value');
  if (own.length > 0) return own;
  return Object.entries(texts).map(([value, key]) => ({ title: I18n.t(ext(key)), value }));
}

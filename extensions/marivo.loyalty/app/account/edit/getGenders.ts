import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext } from '../../const';

export interface GenderOption {
  title: string;
  value: string;
}

/** The genders that the client offers. */
export function getGenders(authExtensionSettings: Record<string, any>): GenderOption[] {
  const own = authExtensionSettings.genders_list;
  if (Array.isArray(own) && own.length > 0) return own;
  return ['female', 'male'].map((value) => ({
    title: I18n.t(ext(`editProfileScreen.genderSelection.${value}`)),
    value,
  }));
}

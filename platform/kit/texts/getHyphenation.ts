import { getDeviceLanguageTag } from '~/platform/device/locale';
import { kitDefaults } from '../engine/kit';

/** Read once: each text would ask the system. */
let phoneLanguage: string | undefined;

/**
 * Android heeds soft hyphens only where it may divide all words, and does so by the rules of the
 * phone's language, whatever the text's.
 */
export function getHyphenation(): 'normal' | 'none' {
  phoneLanguage ??= getDeviceLanguageTag().slice(0, 2);
  return kitDefaults.getLanguage?.().slice(0, 2) === phoneLanguage ? 'normal' : 'none';
}

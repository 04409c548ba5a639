/*
 * Exports the translations and, as a side effect of the import, registers the icons.
 */
import { registerIcons } from '~/platform/kit';
import { icons } from './icons';
import de from './translations/de';
import en from './translations/en';

export const trellik = { i18n: { translations: { de, en } } };

registerIcons(icons);

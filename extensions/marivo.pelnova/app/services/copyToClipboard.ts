/*
 * Puts a text on the clipboard and shows a notice of success or failure; a refused copy is logged
 * and doesn't reach the caller as a rejection.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { setString } from '~/platform/device/clipboard';
import { ext } from '../const';
import { showNotice } from './showNotice';

export async function copyToClipboard(text: string) {
  try {
    await setString(text);
    showNotice(I18n.t(ext('copyToClipboard.copiedText')));
  } catch (error) {
    console.warn('The text could not be copied', error);
    showNotice(I18n.t(ext('copyToClipboard.failedText')));
  }
}

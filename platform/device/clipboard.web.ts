/*
 * Records each text, then copies it with the clipboard service or, failing that, through a
 * selected field. Without a document either, only the record is made.
 */
import { record } from '../device/simulated-device';

/** Pages over http have no clipboard service, only this old way. */
function copySelection(text: string) {
  const field = Object.assign(document.createElement('textarea'), { value: text });
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  // Goes before the check, so that a refused copy leaves no field on the page.
  field.remove();
  if (!isCopied) throw new Error('The browser does not let the page copy');
}

export async function setString(text: string) {
  record('clipboard', 'setString', text);
  if (globalThis.navigator?.clipboard) await navigator.clipboard.writeText(text);
  else if (typeof document !== 'undefined') copySelection(text);
}

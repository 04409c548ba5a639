import { os } from '~/platform/device/system';

/** The zero of calls within the country, which a number with a country code leaves out. */
const INLAND_ZERO = /^(\s*(?:\+|00).*?)\(0\)/;
const SEPARATORS = /[\s()/\p{Pd}\p{Cf}]/gu;

/** iPhones suggest the member's own number as it stands in the contacts: "+43 (0)664 123-45". */
export function takePhoneNumber(text: string, before: string): string {
  const isTyped = text.length <= before.length + 1;
  if (isTyped || os() !== 'ios') return text;
  return text.replace(INLAND_ZERO, '$1').replace(SEPARATORS, '');
}

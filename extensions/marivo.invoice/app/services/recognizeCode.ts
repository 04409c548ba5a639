/** The loyalty settings that say what a client's codes look like. */
export interface CodeSettings {
  preprocess_regex?: unknown;
  coupon_regex_patterns?: unknown;
}

const RKSV_PARTS = 14;
const TSE_PARTS = [12, 13];
const COUPON_PARTS = 8;
const COUPON_INDEX = 6;

/** A broken pattern recognises nothing, instead of stopping the scan. */
function match(pattern: unknown, text: string) {
  try {
    return typeof pattern === 'string' ? new RegExp(pattern).exec(text) : null;
  } catch {
    console.warn('A configured pattern for codes is no regular expression');
    return null;
  }
}

/** Whether a text is the code that a cash register prints. */
export function isFiscalCode(text: string, { preprocess_regex: pattern }: CodeSettings = {}) {
  const isRksv =
    typeof pattern === 'string'
      ? match(pattern, text) !== null
      : text.split('_').length === RKSV_PARTS;
  return isRksv || TSE_PARTS.includes(text.split(';').length);
}

/** The coupon that a text names; undefined when it is no coupon code. */
export function getCoupon(
  text: string,
  { coupon_regex_patterns: patterns }: CodeSettings = {},
): string | undefined {
  if (Array.isArray(patterns) && patterns.length > 0) {
    for (const pattern of patterns) {
      const found = match(pattern, text);
      if (found) return found[1] ?? '';
    }
    return undefined;
  }
  const parts = text.split('/');
  return parts.length === COUPON_PARTS ? parts[COUPON_INDEX] : undefined;
}

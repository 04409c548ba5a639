/** Keeps the digits; a lone zero is no amount. */
export function sanitizeByIntegerFormat(typed: string): string {
  const digits = typed.replace(/\D/g, '');
  return digits === '0' ? '' : digits;
}

/** Keeps an amount of money, with at most two decimals after the given sign. */
export function sanitizeByCurrencyFormat(typed: string, decimalDelimiter: string): string {
  const text = typed.replace(/[^\d.,]/g, '').replace(/[.,]/g, decimalDelimiter);
  const [whole, decimals] = text.split(decimalDelimiter);
  const amount = whole === '00' ? '0' : whole;
  return decimals === undefined
    ? amount
    : `${amount || '0'}${decimalDelimiter}${decimals.slice(0, 2)}`;
}

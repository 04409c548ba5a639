/**
 * Builds a one-line address from the parts that are there. The inner join pairs code and city, the
 * outer one adds the street.
 */
export interface Address {
  street?: string | null;
  city_code?: string | number | null;
  city?: string | null;
  [field: string]: unknown;
}

/**
 * Empty parts are dropped before joining, so no separator is left over.
 */
const join = (separator: string, ...parts: unknown[]) =>
  parts
    .map((part) => String(part ?? ''))
    .filter(Boolean)
    .join(separator);

/** An address in one line, such as "Hauptplatz 3, 8010 Graz". */
export const getFormattedAddress = (address?: Address | null): string =>
  join(', ', address?.street, join(' ', address?.city_code, address?.city));

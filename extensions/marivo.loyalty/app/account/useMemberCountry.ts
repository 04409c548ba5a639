/*
 * Turns the country code of a member's address into a country record, anew whenever the code
 * changes.
 */
import { useEffect, useState } from 'react';
import type { CountryInfo } from '~/extensions/marivo.auth/app/country/getCurrentCountry';
import { resolveCountryInfo } from '~/extensions/marivo.auth/app/country/resolveCountryInfo';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';

/** The country of the member's address, with its name. */
export function useMemberCountry(user?: UserRecord) {
  const [country, setCountry] = useState<CountryInfo | null>(null);
  const code = user?.address?.country;
  useEffect(() => {
    // Lookups may end out of order; this keeps a late one for a former code from replacing the
    // current country.
    let isCurrent = true;
    if (code) resolveCountryInfo(code).then((found) => isCurrent && setCountry(found));
    else setCountry(null);
    return () => {
      isCurrent = false;
    };
  }, [code]);
  return country;
}

/*
 * Passes the selected locale from the store down through the context and to the device's spoken
 * language.
 */
import { type ReactNode, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { setSpokenLanguage } from '~/platform/device/locale';
import { LocalizationContext } from '../services/LocalizationContext';
import { getSelectedLocale } from '../state/selectors';

export function LocalizationProvider({ children }: { children: ReactNode }) {
  const locale = useSelector(getSelectedLocale);
  useEffect(() => {
    // The state starts with '', which is not passed on.
    if (locale) setSpokenLanguage(locale);
  }, [locale]);
  return <LocalizationContext value={locale}>{children}</LocalizationContext>;
}

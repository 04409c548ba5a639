import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { LocalizationContext } from '../services/LocalizationContext';
import { getSelectedLocale } from '../state/selectors';

export function LocalizationProvider({ children }: { children: ReactNode }) {
  return (
    <LocalizationContext value={useSelector(getSelectedLocale)}>{children}</LocalizationContext>
  );
}

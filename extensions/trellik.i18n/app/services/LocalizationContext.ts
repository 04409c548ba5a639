import { createContext } from 'react';

/** The current locale. Whoever reads it is drawn again when the member changes the language. */
export const LocalizationContext = createContext<string | undefined>(undefined);

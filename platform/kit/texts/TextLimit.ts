import { createContext } from 'react';

/**
 * By how much the texts inside may grow at the most when the system asks for larger ones: bars have
 * no room for more.
 */
export const TextLimit = createContext<number | undefined>(undefined);

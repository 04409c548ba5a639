import { createContext } from 'react';

/** How indicators inside a pager turn it to another page. */
export const PagerContext = createContext<((index: number) => void) | undefined>(undefined);

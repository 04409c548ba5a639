import type { ReactElement } from 'react';
import { useSameElement } from '~/platform/kit';

/** Draws its content again only when that would look different, whatever changes around it. */
export const Unchanged = ({ children }: { children: ReactElement }) => useSameElement(children);

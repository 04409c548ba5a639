import type { ReactNode } from 'react';

interface Props {
  isShown: boolean;
  children: ReactNode;
}

/** One page of a tab view. */
export const TabPage = ({ children }: Props): ReactNode => children;

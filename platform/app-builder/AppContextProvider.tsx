import type { ReactNode } from 'react';
import type { AppContext } from './types';

const context: AppContext = {};

/** Calls its child with the app context: what is drawn above and below a screen's content. */
export const AppContextProvider = ({
  children,
}: {
  children: (context: AppContext) => ReactNode;
}) => children(context);

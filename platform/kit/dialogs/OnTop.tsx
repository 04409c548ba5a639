import type { ReactElement } from 'react';

/** Phones show their own notes over open modals. */
export const OnTop = ({ children }: { children: ReactElement }) => children;

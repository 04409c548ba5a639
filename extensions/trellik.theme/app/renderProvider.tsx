/*
 * Ranks the theme's provider after the store's, because `ThemeStyleProvider` selects its style
 * from the store.
 */
import type { ReactElement } from 'react';
import { after, priorities, setPriority } from '~/platform/app-builder';
import { ThemeStyleProvider } from './components/ThemeStyleProvider';

export const renderProvider = setPriority(
  (children: ReactElement) => <ThemeStyleProvider>{children}</ThemeStyleProvider>,
  after(priorities.STORE),
);

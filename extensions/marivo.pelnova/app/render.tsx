import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { ReactElement } from 'react';
import { GlobalModalComponent } from './components/GlobalModalComponent';
import { ext } from './const';

const queryClient = new QueryClient();

/** The layer of the modal queue, above all screens. */
export const render = () => <GlobalModalComponent key={ext()} />;

/** One cache of paged lists for the whole app. */
export const renderProvider = (children: ReactElement) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { Fragment, type ReactElement } from 'react';
import { LayersAboveScreens } from './components/AboveScreens';
import { GlobalModalComponent } from './components/GlobalModalComponent';
import { ext } from './const';

const queryClient = new QueryClient({
  // Without a network a load fails, and the list offers another try.
  defaultOptions: { queries: { networkMode: 'always' } },
});

/** What lies above all screens. */
export const render = () => (
  <Fragment key={ext()}>
    <LayersAboveScreens />
    <GlobalModalComponent />
  </Fragment>
);

/** One cache of paged lists for the whole app. */
export const renderProvider = (children: ReactElement) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

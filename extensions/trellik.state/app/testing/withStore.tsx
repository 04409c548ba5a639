import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';

/** Surrounds what reads the store: `render(<Screen />, { wrapper: withStore(store) })`. */
export const withStore =
  (store: Store) =>
  ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

import type { ComponentType } from 'react';
import { AppContextProvider } from '~/platform/app-builder';

/** Hands over the token that the app context may hold for shops. */
export const withAccessToken = <Props extends object>(
  Component: ComponentType<Props & { accessToken?: string }>,
) =>
  function WithAccessToken(props: Props) {
    return (
      <AppContextProvider>
        {(context) => <Component {...props} accessToken={context['trellik.auth']?.accessToken} />}
      </AppContextProvider>
    );
  };

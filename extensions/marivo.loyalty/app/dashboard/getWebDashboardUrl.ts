import { DASHBOARD_BASE_URL } from '~/extensions/marivo.auth/app/const';

interface Login {
  accessToken: string | null;
  clientId?: string;
}

/**
 * The address that logs a manager in to the web dashboard. It holds the login: never log it. The
 * dashboard takes the values unencoded.
 */
export const getWebDashboardUrl = ({ accessToken, clientId }: Login, redirect?: string) =>
  [
    `${DASHBOARD_BASE_URL}/#/login-token?token=${accessToken ?? ''}`,
    `clientid=${clientId ?? ''}`,
    'utm_source=inappview&utm_medium=button',
    ...(redirect ? [`redirect=${redirect}`] : []),
  ].join('&');

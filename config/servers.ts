import { getDemoServer } from './demoServer';

const demoServer = getDemoServer();

/** The loyalty backend; all its addresses share this host. */
export const BASE_URL =
  demoServer ?? (process.env.EXPO_PUBLIC_BACKEND_URL || 'https://api.tesmar.example');
export const API_ENDPOINT = `${BASE_URL}/api/v1`;
/** Only two of the social logins use it. */
export const API_ENDPOINT_V2 = `${BASE_URL}/api/v2`;

/** The loyalty dashboard on the web. */
export const DASHBOARD_BASE_URL = demoServer
  ? `${demoServer}/dashboard`
  : process.env.EXPO_PUBLIC_DASHBOARD_URL || 'https://dashboard.tesmar.example';

/** The club's web site, whose pages members share. */
export const WEB_SITE_URL = demoServer
  ? `${demoServer}/web`
  : process.env.EXPO_PUBLIC_WEB_SITE_URL || 'https://www.tesmar.example';

import { client } from '~/config/client';

/** The app's id: in the addresses of everything that the app keeps in its resource store. */
export const APP_ID = String(client.appId);

/** The loyalty client's id, which the app learns from its settings: in the addresses of direct calls. */
export const CLIENT_ID = '7';

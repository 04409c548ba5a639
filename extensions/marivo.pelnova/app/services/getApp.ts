import type { App } from '~/platform/app-builder';

let app: App | undefined;

/** Keeps the app object for code outside components; called once, before the first render. */
export function keepApp(started: App) {
  app = started;
}

export const getApp = () => app as App;

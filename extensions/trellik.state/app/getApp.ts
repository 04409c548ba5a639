import type { App } from '~/platform/app-builder';

let app: App | undefined;

/** Keeps the app object for code outside components; called once, before every other start hook. */
export function keepApp(started: App) {
  app = started;
}

export const getApp = () => app as App;

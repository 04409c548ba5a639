import { buildConfig } from '~/config/buildConfig';
import type { App } from '~/platform/app-builder';

let app: App | undefined;

export function keepApp(started: App) {
  app = started;
}

/** The app's id: the one that the phone started it with, else the build's. */
export function getAppId(): number | string {
  if (!app) console.warn('You called getAppId before appWillMount has finished.');
  return app?.props.appId || buildConfig.appId;
}

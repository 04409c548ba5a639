import { buildConfig } from '~/config/buildConfig';
import { getApp } from '~/extensions/trellik.state/app/getApp';

/** The app's id: the one that the phone started it with, else the build's. */
export function getAppId(): number | string {
  const app = getApp();
  if (!app) console.warn('You called getAppId before appWillMount has finished.');
  return app?.props.appId || buildConfig.appId;
}

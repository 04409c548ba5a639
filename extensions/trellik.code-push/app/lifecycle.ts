import { isProduction } from '~/extensions/trellik.application/app/isProduction';
import type { App } from '~/platform/app-builder';
import { codePush } from './codePush';
import { syncPackage } from './syncPackage';

export function appWillMount() {
  return isProduction() ? codePush.notifyAppReady() : undefined;
}

export function appDidMount(app: App) {
  // Nobody looks at a preview long enough to answer a question.
  if (isProduction()) syncPackage(!app.props.isAppetize);
}

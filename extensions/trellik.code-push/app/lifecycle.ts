import { isProduction } from '~/extensions/trellik.application/app/services/isProduction';
import type { App } from '~/platform/app-builder';
import { codePush } from './services/codePush';
import { syncPackage } from './services/syncPackage';

export function appWillMount() {
  return isProduction() ? codePush.notifyAppReady() : undefined;
}

export function appDidMount(app: App) {
  // Nobody looks at a preview long enough to answer a question.
  if (isProduction()) syncPackage(!app.props.isAppetize);
}

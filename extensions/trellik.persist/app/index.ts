import { holdStart } from '~/platform/app-builder';
import { preloadState } from '~/platform/persistence';

export { enhancers, middleware, purgeStore } from '~/platform/persistence';

holdStart(preloadState());

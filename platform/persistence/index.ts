export { enhancers, middleware } from './enhancers';
export { forceStateRehydration } from './forceStateRehydration';
export { restartApp } from './restartApp';
export { preloadState, RESTORE } from './restore';
export { save } from './savedKeys';
export { flushStore, purgeStore } from './saving';

export {
  checkExpiration,
  clear,
  create,
  expire,
  expireAll,
  find,
  forEveryKey,
  invalidate,
  loaded,
  loadFailed,
  next,
  remove,
  update,
} from './actions';
export { sameContent, sameLoaded } from './compare';
export { expandEndpoint } from './expandEndpoint';
export { byParam, keyed } from './keyed';
export { createResourceMiddleware } from './middleware';
export { collection, reference, resource } from './pieces';
export {
  getAnswer,
  getCollection,
  getOne,
  getQuestion,
  getRecord,
  getRecords,
  isAnswer,
  type Question,
} from './reading';
export { registerDefaultResource, registerResource } from './registry';
export { getRequest, isRequest } from './requests';
export {
  copyStatus,
  getListState,
  getStatus,
  isBusy,
  isError,
  isExpired,
  isFirstLoad,
  isInitialized,
  isValid,
  type ListState,
  shouldRefresh,
} from './status';
export { storage } from './storage';
export { withResources } from './storages';
export { startOver } from './transitions';
export * from './types';

export { appDidMount, appWillUnmount } from './lifecycle';
export { middleware } from './middleware';
export { Flurry } from './services/Flurry';

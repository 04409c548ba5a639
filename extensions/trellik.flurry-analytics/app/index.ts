export { Flurry } from './Flurry';
export { appDidMount, appWillUnmount } from './lifecycle';
export { middleware } from './middleware';

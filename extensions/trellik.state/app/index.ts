export { appWillMount, renderProvider } from './lifecycle';
export { preventStateRehydration } from './preventStateRehydration';
export { getStore } from './store';

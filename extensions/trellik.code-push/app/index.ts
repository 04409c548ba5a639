import en from './translations/en';

export { codePush } from './codePush';
export { appDidMount, appWillMount } from './lifecycle';

export const trellik = { i18n: { translations: { en } } };

/** The same folders as the menu's own. */
export * as screens from './screens';

export const actions = {};
export const reducer = {};

/*
 * Gathers what the extension offers the app: its connected screens, the reducer and the bare
 * `AboutScreen`.
 */
import { AboutScreen } from './screens/AboutScreen';

export * as screens from './screens';
export { reducer } from './state/reducer';

export const components = { AboutScreen };
export const themes = {};

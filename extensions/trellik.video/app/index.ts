export * as screens from './screens';
export { reducer } from './state/reducer';

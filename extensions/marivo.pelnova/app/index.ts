export { reducer } from './state/reducer';

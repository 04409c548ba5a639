export { appDidMount } from './lifecycle';
export { fetchCmsModel } from './state/actions';
export { reducer } from './state/reducer';
export { getCmsModel } from './state/selectors';

/*
 * Builds the two arguments with which list screens are connected to the store. Route params name
 * the model and the screen, the screen state adds the filter text, and both together select the
 * instances.
 */
import { type ActionCreatorsMapObject, bindActionCreators, type Dispatch } from 'redux';
import { readFilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/readFilterDefinition';
import { setScreenState } from '~/extensions/trellik.cms/app/state/actions';
import { getScreenState } from '~/extensions/trellik.cms/app/state/selectors';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { fetchCmsModel, fetchCmsModelInstances } from '../state/actions';
import { getInstancesKey } from '../state/reducer';
import { getCmsModel, getCmsModelInstances } from '../state/selectors';

/** What a list of entries reads from the store. */
export const createMapStateToProps = () => (state: unknown, own: { route?: Route }) => {
  // These params are also spread last into the result, so one that shares a name with a store
  // value wins over it.
  const params = getRouteParams(own);
  const { cmsModelKey = '', filterDefinition } = params.shortcut?.settings ?? {};
  const { activeFilter = '' } = getScreenState(state, params.screenId);
  return {
    data: getCmsModelInstances(state, getInstancesKey(cmsModelKey, activeFilter)),
    model: getCmsModel(state, cmsModelKey),
    ...readFilterDefinition(filterDefinition),
    activeFilter,
    ...params,
  };
};

/**
 * The extra actions are spread first, so they can add to the three shared ones but not replace
 * them.
 */
export const createMapDispatchToProps =
  (extraActions: ActionCreatorsMapObject = {}) =>
  (dispatch: Dispatch) => ({
    actions: bindActionCreators(
      { ...extraActions, fetchCmsModelInstances, fetchCmsModel, setScreenState },
      dispatch,
    ),
  });

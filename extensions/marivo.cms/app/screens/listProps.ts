import { type ActionCreatorsMapObject, bindActionCreators, type Dispatch } from 'redux';
import { setScreenState } from '~/extensions/trellik.cms/app/state/actions';
import { getScreenState } from '~/extensions/trellik.cms/app/state/selectors';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { fetchCmsModel, fetchCmsModelInstances } from '../state/actions';
import { getInstancesKey } from '../state/reducer';
import { getCmsModel, getCmsModelInstances } from '../state/selectors';

function readFilterDefinition(definition: string) {
  try {
    const { filters = [], settings = {} } = definition ? JSON.parse(definition) : {};
    return { filters, filterSettings: settings };
  } catch (error) {
    console.debug('The filters of the list could not be read', error);
    return { filters: [], filterSettings: {} };
  }
}

/** Reading the same definition again must not look like new filters. */
const filterDefinitions = new Map<string, ReturnType<typeof readFilterDefinition>>();
function getFilterDefinition(definition: string) {
  const known = filterDefinitions.get(definition) ?? readFilterDefinition(definition);
  filterDefinitions.set(definition, known);
  return known;
}

/** What a list of entries reads from the store. */
export const createMapStateToProps = () => (state: unknown, own: { route?: Route }) => {
  const params = getRouteParams(own);
  const { cmsModelKey = '', filterDefinition = '{}' } = params.shortcut?.settings ?? {};
  const { activeFilter = '' } = getScreenState(state, params.screenId);
  return {
    data: getCmsModelInstances(state, getInstancesKey(cmsModelKey, activeFilter)),
    model: getCmsModel(state, cmsModelKey),
    ...getFilterDefinition(filterDefinition),
    activeFilter,
    ...params,
  };
};

export const createMapDispatchToProps =
  (extraActions: ActionCreatorsMapObject = {}) =>
  (dispatch: Dispatch) => ({
    actions: bindActionCreators(
      { ...extraActions, fetchCmsModelInstances, fetchCmsModel, setScreenState },
      dispatch,
    ),
  });

/*
 * Holds the loaded models and entries in one slice: the records themselves in `models` and
 * `instances`, and what was loaded for which key in `modelsMap` and `groupedInstances`. The
 * selectors start from the latter two to find a model or a list.
 */
import { combineReducers } from 'redux';
import { generateFilterKey } from '~/extensions/marivo.pelnova/app/services/generateFilterKey';
import { save } from '~/platform/persistence';
import {
  byParam,
  collection,
  type KeyOf,
  keyed,
  reference,
  storage,
} from '~/platform/resource-store';
import { ext } from '../const';
import { CMS_MODEL_INSTANCES_SCHEMA, CMS_MODELS_SCHEMA } from '../schemas';

const settings = { expirationTime: 7200 };

/** Where the entries of a kind are kept that were loaded with a filter. */
export const getInstancesKey = (cmsModelKey: string, filter?: unknown) =>
  `${cmsModelKey}_${generateFilterKey(filter)}`;

interface InstancesParams {
  cmsModelKey?: string;
  query?: { filter?: unknown };
}

/**
 * The filter is part of the key, so a filtered load of `recipes` does not replace its unfiltered
 * list. An action without a model key yields no list key.
 */
const keyOfInstances: KeyOf = (action) => {
  const { params } = (action as { meta?: { params?: InstancesParams } }).meta ?? {};
  return params?.cmsModelKey && getInstancesKey(params.cmsModelKey, params.query?.filter);
};

save(ext());

export const reducer = combineReducers({
  models: storage(CMS_MODELS_SCHEMA),
  modelsMap: keyed(reference(CMS_MODELS_SCHEMA, '', settings), byParam('cmsModelKey')),
  instances: storage(CMS_MODEL_INSTANCES_SCHEMA),
  groupedInstances: keyed(collection(CMS_MODEL_INSTANCES_SCHEMA, '', settings), keyOfInstances),
});

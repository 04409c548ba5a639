import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { getCollection, getOne, getRecord } from '~/platform/resource-store';
import { ext } from '../const';
import { CMS_MODEL_INSTANCES_SCHEMA, CMS_MODELS_SCHEMA } from '../schemas';
import type { reducer } from './reducer';
import type { CmsModel, CmsModelInstance } from './types';

type State = unknown;

const sliceOf = sliceReader<typeof reducer>(ext());

const NO_MODEL = Object.freeze({}) as CmsModel;

/** An empty record before the model has been asked for. */
export const getCmsModel = (state: State, cmsModelKey: string) =>
  getOne<CmsModel>(sliceOf(state).modelsMap[cmsModelKey], state) ?? NO_MODEL;

/** The page that the backend names for a model's entries; other pages must not ask about the member. */
export const getEntryPage = (state: State, modelId = ''): string | undefined =>
  getRecord<CmsModel>(CMS_MODELS_SCHEMA, modelId, state)?.html_layout;

export const getCmsModelInstances = (state: State, instancesKey: string) =>
  getCollection<CmsModelInstance>(sliceOf(state).groupedInstances[instancesKey], state);

export const getCmsModelInstance = (state: State, id: string) =>
  getRecord<CmsModelInstance>(CMS_MODEL_INSTANCES_SCHEMA, id, state);

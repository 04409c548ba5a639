import { getCollection, getOne } from '~/platform/resource-store';
import { ext } from '../const';
import type { CmsModel, CmsModelInstance } from './types';

type State = any;

const NO_MODEL = Object.freeze({}) as CmsModel;

/** An empty record before the model has been asked for. */
export const getCmsModel = (state: State, cmsModelKey: string) =>
  getOne<CmsModel>(state[ext()].modelsMap[cmsModelKey], state) ?? NO_MODEL;

export const getCmsModelInstances = (state: State, instancesKey: string) =>
  getCollection<CmsModelInstance>(state[ext()].groupedInstances[instancesKey], state);

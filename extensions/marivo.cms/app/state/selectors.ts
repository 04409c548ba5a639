import { getCollection, getOne } from '~/platform/resource-store';
import { ext } from '../const';
import type { CmsModel, CmsModelInstance } from './types';

type State = any;

export const getCmsModel = (state: State, cmsModelKey: string) =>
  getOne<CmsModel>(state[ext()].modelsMap[cmsModelKey], state);

export const getCmsModelInstances = (state: State, instancesKey: string) =>
  getCollection<CmsModelInstance>(state[ext()].groupedInstances[instancesKey], state);

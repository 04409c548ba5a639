import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, PAGE_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  pageInfo: storage(PAGE_SCHEMA),
  allPage: cmsCollection(PAGE_SCHEMA),
});

export const getAllPages = (state: any): ReturnType<typeof reducer>['allPage'] =>
  state[ext()].allPage;

import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { EVENTS_SCHEME, ext } from '../const';

save(ext());

export const reducer = combineReducers({
  events: storage(EVENTS_SCHEME),
  latestEvents: cmsCollection(EVENTS_SCHEME),
});

export const getLatestEvents = (state: any): ReturnType<typeof reducer>['latestEvents'] =>
  state[ext()].latestEvents;

import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, VIDEOS_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  videos: storage(VIDEOS_SCHEMA),
  latestVideos: cmsCollection(VIDEOS_SCHEMA),
});

export const getLatestVideos = (state: any): ReturnType<typeof reducer>['latestVideos'] =>
  state[ext()].latestVideos;

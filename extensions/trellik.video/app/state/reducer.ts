/*
 * Keeps the video records and the latestVideos collection under one schema, and registers the
 * extension for persistence.
 */
import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, VIDEOS_SCHEMA } from '../const';

// Unlike the theme extension's call, this one names no single field.
save(ext());

export const reducer = combineReducers({
  videos: storage(VIDEOS_SCHEMA),
  latestVideos: cmsCollection(VIDEOS_SCHEMA),
});

const sliceOf = sliceReader<typeof reducer>(ext());

export const getLatestVideos = (state: unknown) => sliceOf(state).latestVideos;

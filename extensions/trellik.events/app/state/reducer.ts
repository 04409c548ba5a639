/*
 * Builds the extension's slice of the store from the event records and a CMS collection of the
 * same schema, and lets readers reach the collection through the extension's name.
 */
import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { EVENTS_SCHEME, ext } from '../const';

save(ext());

export const reducer = combineReducers({
  events: storage(EVENTS_SCHEME),
  latestEvents: cmsCollection(EVENTS_SCHEME),
});

const sliceOf = sliceReader<typeof reducer>(ext());

export const getLatestEvents = (state: unknown) => sliceOf(state).latestEvents;

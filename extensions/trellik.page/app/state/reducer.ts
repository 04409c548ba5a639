/*
 * Keeps the pages of this extension in the store and reads them back. The slice is saved and read
 * under the same ext() key, so the two must stay in step.
 */
import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, PAGE_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  pageInfo: storage(PAGE_SCHEMA),
  allPage: cmsCollection(PAGE_SCHEMA),
});

const sliceOf = sliceReader<typeof reducer>(ext());

export const getAllPages = (state: unknown) => sliceOf(state).allPage;

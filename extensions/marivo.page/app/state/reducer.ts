/*
 * Keeps page lists by group and members' own versions by page id, and has the slice persisted.
 */
import { combineReducers } from 'redux';
import { NO_FILTER_KEY } from '~/extensions/marivo.pelnova/app/services/generateFilterKey';
import { forceStateRehydration, save } from '~/platform/persistence';
import {
  byParam,
  collection,
  type KeyOf,
  keyed,
  reference,
  storage,
} from '~/platform/resource-store';
import { ext, PAGE_DATA_SCHEMA, PAGE_SCHEMA } from '../const';

save(ext());

const groupOf = byParam('query', 'group_id');
/**
 * A request without a group is filed under NO_FILTER_KEY. getPages falls back to the same key, so
 * both have to change together.
 */
const keyOfGroup: KeyOf = (action) => groupOf(action) || NO_FILTER_KEY;

export const reducer = forceStateRehydration(
  ext(),
  combineReducers({
    data: storage(PAGE_DATA_SCHEMA),
    filteredPages: keyed(collection(PAGE_DATA_SCHEMA, '', { expirationTime: 3600 }), keyOfGroup),
    specificPagesStorage: storage(PAGE_SCHEMA),
    specificPages: keyed(reference(PAGE_SCHEMA), byParam('pageId')),
  }),
);

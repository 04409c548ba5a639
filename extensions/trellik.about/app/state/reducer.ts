/*
 * Keeps the extension's slice of the store, where `allAbout` holds the collections that
 * `AboutPage` looks up by category.
 */
import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, schema } from '../const';

save(ext());

export const reducer = combineReducers({
  aboutInfo: storage(schema),
  allAbout: cmsCollection(schema),
});

/*
 * Sets up the extension's state: the forms, the stored submissions and the lists of them.
 */
import { combineReducers } from 'redux';
import { save } from '~/platform/persistence';
import { byParam, collection, keyed, resource, storage } from '~/platform/resource-store';
import { ext, FORM_DATA_SCHEMA, FORM_SUBMISSIONS_SCHEMA } from '../const';
import type { AppForm } from './types';

save(ext());

/**
 * Each formId has its own submission list, under the key by which getFormSubmissions looks it up.
 */
export const reducer = combineReducers({
  data: resource<AppForm[]>(FORM_DATA_SCHEMA),
  forms: storage(FORM_SUBMISSIONS_SCHEMA),
  formSubmissions: keyed(
    collection(FORM_SUBMISSIONS_SCHEMA, '', { expirationTime: 900 }),
    byParam('formId'),
  ),
});

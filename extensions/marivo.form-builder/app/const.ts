/*
 * Names the extension and the two schemas for its resources.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('marivo.form-builder');

export const FORM_DATA_SCHEMA = ext('Form.GET_FORMS');
export const FORM_SUBMISSIONS_SCHEMA = ext('formSubmissions');

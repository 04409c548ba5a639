const NAME = 'marivo.form-builder';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

export const FORM_DATA_SCHEMA = ext('Form.GET_FORMS');
export const FORM_SUBMISSIONS_SCHEMA = ext('formSubmissions');

/*
 * Tells the resource store, once the app has mounted, where forms and submissions come from, and
 * then starts loading the forms.
 */
import { API_ENDPOINT } from '~/config/servers';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import type { App } from '~/platform/app-builder';
import { registerResource } from '~/platform/resource-store';
import { FORM_DATA_SCHEMA, FORM_SUBMISSIONS_SCHEMA } from './const';
import { readForm } from './services/readForm';
import { fetchAppForms } from './state/actions';

export function appDidMount(app: App) {
  const forms = `${API_ENDPOINT}/clients/${getAppId()}/forms/`;
  registerResource({
    schema: FORM_DATA_SCHEMA,
    resourceType: 'JSON',
    request: { endpoint: forms, headers: { 'Content-Type': 'application/json' } },
    accept: readForm,
  });
  // The parts in braces stay in the endpoint as URI template placeholders; {?query*} spreads an
  // object into pairs such as ?a=1&b=2.
  registerResource({
    schema: FORM_SUBMISSIONS_SCHEMA,
    request: {
      endpoint: `${forms}{formId}/submissions/{?query*}`,
      headers: { Accept: 'application/vnd.api+json' },
    },
  });
  // Needs a store that already exists, which the assertion takes for granted.
  const dispatch = app.getStore()!.dispatch as AppDispatch;
  dispatch(fetchAppForms());
}

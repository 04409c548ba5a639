/*
 * Reads the extension's part of the state for screens and services, so that they needn't know its
 * layout.
 */
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { getCollection, getStatus } from '~/platform/resource-store';
import { ext } from '../const';
import type { reducer } from './reducer';
import type { AppForm, FormSubmission } from './types';

type State = unknown;

const sliceOf = sliceReader<typeof reducer>(ext());

/** Nothing before the forms have loaded, or when there are none. */
export function getAppForms(state: State): AppForm[] | undefined {
  const forms = sliceOf(state).data;
  // An empty list gives undefined too, so useForm doesn't take it for newly loaded forms.
  return Object.keys(forms ?? {}).length > 0 ? forms : undefined;
}

/**
 * Takes the raw slice value, since getAppForms would hide an empty list.
 */
export const getAppFormsStatus = (state: State) => getStatus(sliceOf(state).data);

/**
 * Anything but a list gives undefined, so this can be called before the forms are there.
 */
export const getAppFormById = (forms: unknown, id: string): AppForm | undefined =>
  Array.isArray(forms) ? forms.find((form) => form?.id === id) : undefined;

export const getFormSubmissions = (state: State, formId: string) =>
  getCollection<FormSubmission>(sliceOf(state).formSubmissions[formId], state);

import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { readPath } from '~/platform/http';
import { Alert } from '~/platform/kit';
import type { FieldOption, FormDefinition, FormField } from '../state/types';
import { errorMessages, errorTitles } from './errorTexts';

/**
 * What the member has entered, by field. The field's type decides what that is: a text, a flag, the
 * chosen option, a list of pictures or files.
 */
export type FormValues = Record<string, unknown>;

/** The key of the chosen option. */
export const getChoice = (value: unknown) => (value as FieldOption | undefined)?.key;

export const getFields = (definition?: FormDefinition): FormField[] =>
  (definition?.sections ?? []).flatMap(({ fields }) => fields ?? []);

/** The member's record also holds records and lists, and no picture or file as forms take them. */
const isShownBy = ({ type }: FormField, own: unknown) =>
  typeof own !== 'object' && type !== 'image' && type !== 'file';

function getInitialValue(field: FormField, user?: Partial<UserRecord>) {
  const own =
    field.value_type === 'user' && user ? readPath(user, field.value_key ?? '') : undefined;
  if (field.type !== 'select') return own && isShownBy(field, own) ? own : undefined;
  const options = field.options ?? [];
  return options.filter(({ key }) => key === own).at(-1) ?? options[0];
}

/** Drop-downs start with their first option, and some fields with what the member's record holds. */
export function getInitialFormData(definition?: FormDefinition, user?: Partial<UserRecord>) {
  const entries = getFields(definition).map((field) => [field.key, getInitialValue(field, user)]);
  return Object.fromEntries(entries.filter(([, value]) => value !== undefined)) as FormValues;
}

/** Tells the member that something is missing. */
export function alertMissingFields() {
  const code = 'REQUIRED_FIELDS_MISSING';
  Alert.alert(getErrorTitle(code, errorTitles), getErrorMessage(code, errorMessages));
}

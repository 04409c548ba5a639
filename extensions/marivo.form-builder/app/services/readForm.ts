/*
 * Turns a form as the backend sent it, with properties possibly missing, into the types that the
 * app works with. The form's definition is rebuilt section by section and field by field on the
 * way.
 */
import { complete, type Sent } from '~/platform/http';
import type { AppForm, FormDefinition, FormField } from '../state/types';

/**
 * `options` is taken out first and put back only if present, so a field without options doesn't
 * get the property.
 */
const readField = ({ options, ...field }: Sent<FormField> & { key: string }) => ({
  ...field,
  name: field.name ?? '',
  type: field.type ?? '',
  ...(options && { options: complete(options, 'key', 'name') }),
});

/** The fields that can be filled in and sent, and the options that can be chosen. */
export const readFormDefinition = (definition?: Sent<FormDefinition>): FormDefinition => ({
  ...definition,
  sections: complete(definition?.sections).map(({ fields, ...section }) => ({
    ...section,
    fields: complete(fields, 'key').map(readField),
  })),
});

/**
 * A form without an id gives undefined, which the caller has to expect.
 */
export const readForm = ({ id, form_definition, ...form }: Sent<AppForm>): AppForm | undefined =>
  id === undefined
    ? undefined
    : { ...form, id, form_definition: readFormDefinition(form_definition) };

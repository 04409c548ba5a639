import type { ComponentType } from 'react';
import type { FormGeneratorProps } from '~/extensions/marivo.form-builder/app/components/FormGenerator';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import type { Style } from '~/platform/kit';
import type { Bounty } from '../../state/types';

export type FormValues = Record<string, unknown>;

/** The part of the form builder that a redemption uses. */
type FormGenerator = ComponentType<FormGeneratorProps & { style?: Style }> & {
  validateFormData(values: FormValues | undefined, definition: object, alerts: boolean): boolean;
  prepareDataForSubmission(values: FormValues, definition: object, prefix: string): FormData;
};

const PREFIX = 'form_data__';

const getDefinition = ({ app_form: form }: Bounty) => form?.form_definition ?? {};

/** The component that draws a reward's own form; nothing for a reward without one. */
export function getFormGenerator({ app_form: form }: Bounty) {
  if (!form || Object.keys(form).length === 0) return undefined;
  return getExtension('marivo.form-builder')?.FormGenerator as FormGenerator | undefined;
}

export const isFormValid = (reward: Bounty, values?: FormValues) =>
  getFormGenerator(reward)?.validateFormData(values, getDefinition(reward), false) ?? true;

const toText = (value: unknown) =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

/** The redemption as the backend takes it: with a form's files it has to be multipart. */
export function getRedemptionBody(reward: Bounty, fields: object, values?: FormValues) {
  const generator = getFormGenerator(reward);
  if (!generator || !values || Object.keys(values).length === 0) {
    return fields as Record<string, unknown>;
  }
  const body = generator.prepareDataForSubmission(values, getDefinition(reward), PREFIX);
  for (const [key, value] of Object.entries(fields)) body.append(key, toText(value));
  return body;
}

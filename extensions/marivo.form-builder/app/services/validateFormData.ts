import { isEmptyValue } from '~/extensions/marivo.auth/app/services/isEmptyValue';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import type { FormDefinition, FormField } from '../state/types';
import { alertMissingFields, type FormValues, getFields } from './formValues';
import { hasContent } from './hasContent';

/** Whether the field is filled in where it has to be. */
export const isFilled = ({ type, required }: FormField, value: unknown) =>
  !required || (type === 'checkbox' ? Boolean(value) : hasContent(value));

/** Whether the entered data can be sent; tells the member when not, unless asked to be silent. */
export function validateFormData(
  data: FormValues | undefined,
  definition?: FormDefinition,
  showAlert = true,
): boolean {
  if (isEmptyValue(data)) return (definition?.sections ?? []).length === 0;
  const isValid = getFields(definition).every(
    (field) => isNonEmptyString(field.key) && isFilled(field, data?.[field.key]),
  );
  if (!isValid && showAlert) alertMissingFields();
  return isValid;
}

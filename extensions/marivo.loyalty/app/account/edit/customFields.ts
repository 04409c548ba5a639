import {
  type CustomAnswer,
  type CustomAnswers,
  getChosen,
} from '~/extensions/marivo.auth/app/services/customAnswers';
import { getCustomFieldValue } from '~/extensions/marivo.auth/app/services/getCustomFieldValue';
import type {
  CustomUserField,
  FieldChoice,
  UserRecord,
} from '~/extensions/marivo.auth/app/state/types';

/** The choice that stands for none. */
export const PLACEHOLDER = 'placeholder';

export const getEditableCustomUserFields = (fields: CustomUserField[] = []) =>
  fields.filter(({ editable, show_in_app }) => editable && show_in_app);

/** The choice of a value, else the field's default. */
function findChoice({ metadata }: CustomUserField, value: unknown): FieldChoice | undefined {
  const choices = metadata?.choices ?? [];
  return choices.find((choice) => choice.value === value) ?? choices.find((c) => 'default' in c);
}

function getInitialValue(field: CustomUserField, user?: UserRecord) {
  const value = getCustomFieldValue(user, field.key) ?? field.metadata?.default ?? '';
  if (field.type === 'select') return findChoice(field, value);
  return field.type === 'bool' && typeof value !== 'boolean' ? undefined : value;
}

/** What a form starts with; a field without a value has no entry. */
export const getInitialCustomFieldValues = (
  fields: CustomUserField[],
  user?: UserRecord,
): CustomAnswers =>
  Object.fromEntries(
    fields
      .map((field) => [field.key, getInitialValue(field, user)] as const)
      .filter(([, value]) => value !== undefined),
  );

const isChoiceMissing = (choice?: FieldChoice) => !choice?.value || choice.value === PLACEHOLDER;

/** The first required field that the member has left open. */
export const findMissingCustomField = (fields: CustomUserField[], values: CustomAnswers) =>
  Object.keys(values)
    .map((key) => fields.find((field) => field.key === key))
    .find((field) => {
      if (!field?.required || field.type === 'bool') return false;
      const value = values[field.key];
      return field.type === 'select'
        ? isChoiceMissing(getChosen(value) as FieldChoice | undefined)
        : (value ?? '') === '';
    });

/** As the backend takes it: of a choice its value, of a shop its id. */
export function toSentValue(answer: CustomAnswer) {
  const chosen = getChosen(answer);
  const sent = chosen?.value ?? (chosen && 'id' in chosen ? chosen.id : answer);
  return sent === PLACEHOLDER ? '' : sent;
}

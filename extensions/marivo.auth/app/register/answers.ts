import { getShopPicker } from '~/extensions/marivo.pelnova/app/services/getShopPicker';
import { complete } from '~/platform/http';
import { getChosen, PLACEHOLDER } from '../services/customAnswers';
import { getCustomUserFieldByKey } from '../services/getCustomUserFieldByKey';
import type { CustomUserField, FieldChoice } from '../state/types';
import { type FormContext, isUserFieldRequired } from './requiredFields';
import { ATTRIBUTE_OF_ANSWER, getSignupFields } from './signupFields';
import { CUSTOM_USER_FIELD, type RegisterState, type SignupStep } from './types';

/** What the member has entered in one step, by the names that the checks know. */
export interface StepAnswers {
  customUserFields: CustomUserField[];
  termsFields: { terms_and_privacy?: boolean };
  userFields: Record<string, unknown>;
}

function getUserFields(key: string, form: RegisterState): Record<string, unknown> {
  if (key === 'friend_invite') return { friend_invite: form.friendInviteCode.value };
  const fields = getSignupFields(key);
  if (fields.length === 0) return { [key]: form[key as keyof RegisterState] };
  return Object.fromEntries(
    fields.map(([, { answer, member }]) => [answer ?? member, form[member]]),
  );
}

export function getAttributesForSignupStep(
  step: SignupStep | undefined,
  form: RegisterState,
  fields: CustomUserField[],
): StepAnswers {
  const answers: StepAnswers = { customUserFields: [], termsFields: {}, userFields: {} };
  for (const { key, type } of step?.groups.flatMap((group) => group.attributes) ?? []) {
    if (key === 'terms_and_privacy') answers.termsFields.terms_and_privacy = form.tosAccepted;
    else if (type === CUSTOM_USER_FIELD) {
      const field = getCustomUserFieldByKey(fields, key);
      if (field) answers.customUserFields.push(field);
    } else Object.assign(answers.userFields, getUserFields(key, form));
  }
  return answers;
}

/** What counts of an answer: the value of a choice, the code of a country, else the text itself. */
export function getAnswerValue(answer: unknown): unknown {
  const { value, cca2 } = (answer ?? {}) as { value?: unknown; cca2?: unknown };
  return value ?? cca2 ?? answer;
}

const isOpen = (answer: unknown) => {
  const value = getAnswerValue(answer);
  return typeof value === 'string' ? value.trim() === '' : !value;
};

/** Whatever a step marks as needed has to be filled in. */
export const hasMissingUserFields = (
  userFields: Record<string, unknown>,
  form: RegisterState,
  context: FormContext,
) =>
  Object.entries(userFields).some(([name, answer]) => {
    const attribute = ATTRIBUTE_OF_ANSWER[name];
    return attribute && isUserFieldRequired(attribute, context, form) && isOpen(answer);
  });

export const hasMissingCustomUserFields = (
  fields: CustomUserField[],
  answers: RegisterState['customUserFields'],
) =>
  fields.some(({ key, type, required }) => {
    if (!required || type === 'bool') return false;
    const answer = answers[key];
    // A number that was typed and deleted again is no answer either.
    return (answer ?? '') === '' || getChosen(answer)?.value === PLACEHOLDER;
  });

/** Whether members can answer the field; one of a new kind, or only half set up, has no input. */
export function hasInput({ type, metadata }: CustomUserField) {
  if (type === 'location') return Boolean(metadata?.shop_category_id && getShopPicker());
  if (type === 'select') {
    return complete(metadata?.choices, 'value').some(({ value }) => value !== PLACEHOLDER);
  }
  return ['text', 'number', 'bool', 'date'].includes(type);
}

/** A select field's choices, with one that names the field while none is a default. */
function getChoices({ metadata }: CustomUserField, title: string): FieldChoice[] {
  const choices = metadata?.choices ?? [];
  if (choices.some((choice) => choice.default === true)) return choices;
  const others = choices[0]?.value === PLACEHOLDER ? choices.slice(1) : choices;
  return [{ value: PLACEHOLDER, title }, ...others];
}

/** Switches start as the backend says, drop-down menus at their default or placeholder. */
export function initializeCustomUserFields(
  fields: CustomUserField[],
  getTitle: (field: CustomUserField) => string,
) {
  const choices: Record<string, FieldChoice[]> = {};
  const answers: RegisterState['customUserFields'] = {};
  for (const { key, type, metadata } of fields) {
    if (type === 'bool') answers[key] = metadata?.default === true;
  }
  for (const field of fields) {
    if (field.type !== 'select' || !Array.isArray(field.metadata?.choices)) continue;
    choices[field.key] = getChoices(field, getTitle(field));
    answers[field.key] =
      choices[field.key].find((choice) => choice.default === true) ?? choices[field.key][0];
  }
  return { choices, answers };
}

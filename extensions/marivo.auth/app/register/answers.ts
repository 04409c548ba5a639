import { getCustomUserFieldByKey } from '../services/getCustomUserFieldByKey';
import type { CustomUserField, FieldChoice } from '../state/types';
import { isUserFieldMissing, isUserFieldRequired } from './requiredFields';
import type { SignupPlan } from './signupPlan';
import { CUSTOM_USER_FIELD, type RegisterState, type SignupStep } from './types';

/** What the member has entered in one step, by the names that the checks know. */
export interface StepAnswers {
  customUserFields: CustomUserField[];
  termsFields: { terms_and_privacy?: boolean };
  userFields: Record<string, any>;
}

function getUserFields(key: string, form: RegisterState): Record<string, unknown> {
  switch (key) {
    case 'name':
      return { firstName: form.firstName, lastName: form.lastName };
    case 'city_code':
      return { cityCode: form.cityCode };
    case 'street_number':
      return { streetNumber: form.streetNumber };
    case 'customer_id':
      return { customer_id: form.customerId };
    case 'gender':
      return { gender: form.selectedGender };
    case 'friend_invite':
      return { friend_invite: form.friendInviteCode.value };
    default:
      return { [key]: form[key as keyof RegisterState] };
  }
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

const isBlank = (value: string) => value.trim() === '';
const hasNoName = ({ firstName, lastName }: RegisterState) =>
  isBlank(firstName) || isBlank(lastName);

/** By the names of a step's answers: the attribute, and whether it is still open. */
const OPEN_FIELDS: Record<string, [attribute: string, isOpen: (form: RegisterState) => boolean]> = {
  email: ['email', (form) => isBlank(form.email)],
  password: ['password', (form) => isBlank(form.password)],
  firstName: ['name', hasNoName],
  lastName: ['name', hasNoName],
  gender: ['gender', ({ selectedGender }) => !selectedGender?.value],
  birthday: ['birthday', (form) => form.birthday === ''],
  customer_id: ['customer_id', (form) => isBlank(form.customerId)],
  city: ['city', (form) => isBlank(form.city)],
  cityCode: ['city_code', (form) => form.cityCode === ''],
  country: ['country', (form) => form.country.cca2 === ''],
  street: ['street', (form) => isBlank(form.street)],
  streetNumber: ['street_number', (form) => isBlank(form.streetNumber)],
  state: ['state', (form) => isBlank(form.state)],
  phone: ['phone', (form) => form.phone === ''],
};

export const hasMissingUserFields = (
  userFields: Record<string, unknown>,
  form: RegisterState,
  plan: SignupPlan,
) =>
  Object.keys(userFields).some((name) => {
    const [attribute, isOpen] = OPEN_FIELDS[name] ?? [];
    return (
      attribute !== undefined &&
      isUserFieldMissing(attribute, plan) &&
      (attribute === 'password' || isUserFieldRequired(attribute, plan, form)) &&
      isOpen!(form)
    );
  });

export const hasMissingCustomUserFields = (
  fields: CustomUserField[],
  answers: RegisterState['customUserFields'],
) =>
  fields.some(({ key, type, required }) => {
    if (!required || type === 'bool') return false;
    const answer = answers[key];
    if (type === 'text' && answer === '') return true;
    return answer === undefined || answer === null || answer.value === PLACEHOLDER;
  });

/** The choice that stands for none. */
export const PLACEHOLDER = 'placeholder';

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

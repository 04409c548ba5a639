import { complete, type Sent } from '~/platform/http';
import { getCustomUserFieldByKey } from '../services/getCustomUserFieldByKey';
import { hasVerificationField } from '../state/selectors';
import type { CustomUserField } from '../state/types';
import type { MissingAuthData } from './getMissingAuthData';
import {
  type FormContext,
  isUserFieldMissing,
  isUserFieldOptional,
  isUserFieldRequired,
} from './requiredFields';
import {
  CUSTOM_USER_FIELD,
  EMPTY_FORM,
  type RegisterProps,
  type SignupAttribute,
  type SignupGroup,
  type SignupStep,
} from './types';

/** What the form asks for. Made once: later changes of the store don't move the steps. */
export interface SignupPlan extends FormContext {
  /** Definitions of the custom fields that the account lacks. */
  missingCustomUserFields: CustomUserField[];
  signupSteps: SignupStep[];
}

const SIGNUP_ATTRIBUTES = [
  'email',
  'name',
  'password',
  'gender',
  'birthday',
  'customer_id',
  'city',
  'city_code',
  'street',
  'street_number',
  'state',
  'phone',
  'country',
];

function getDefaultRequiredFields(props: RegisterProps): string[] {
  const { signupMode, needsTos, canRedeemInviteCode, user, authExtensionSettings } = props;
  if (signupMode)
    return ['email', 'password', 'passwordRepeat', 'terms_and_privacy', 'friend_invite'];
  const needsAddress =
    authExtensionSettings?.user_verification_field_required === true && !hasVerificationField(user);
  return [
    ...(canRedeemInviteCode ? ['friend_invite'] : []),
    ...(needsTos ? ['terms_and_privacy'] : []),
    ...(needsAddress ? ['email'] : []),
  ];
}

/** The backend's steps, reduced to what is still to be asked. */
function getConfiguredSteps(
  steps: Sent<SignupStep>[],
  context: FormContext,
  fields: CustomUserField[],
) {
  const placed = new Set<string>();
  const isAsked = ({ key, type }: SignupAttribute) => {
    if (type !== CUSTOM_USER_FIELD) return isUserFieldMissing(key, context);
    if (!getCustomUserFieldByKey(fields, key)) return false;
    placed.add(key);
    return true;
  };
  const signupSteps = steps
    .map(({ groups }) => ({
      groups: complete(groups)
        .map((group) => ({
          ...group,
          attributes: complete(group.attributes, 'key').filter(isAsked),
        }))
        .filter(({ attributes }) => attributes.length > 0),
    }))
    .filter(({ groups }) => groups.length > 0);
  const others = fields.filter(({ key }) => !placed.has(key));
  return [...signupSteps, ...toSteps(others.map(toAttribute))];
}

const toAttribute = ({ key }: { key: string }): SignupAttribute => ({
  key,
  type: CUSTOM_USER_FIELD,
});

const toSteps = (attributes: SignupAttribute[]): SignupStep[] =>
  attributes.length > 0 ? [{ groups: [{ attributes }] }] : [];

/** First what is needed, then what may be left out, then the terms. */
function getGeneratedSteps(context: FormContext, fields: CustomUserField[], needsTos: boolean) {
  const candidates = context.signupMode ? SIGNUP_ATTRIBUTES : context.missingUserAttributes;
  const required = candidates
    .filter((key) => isUserFieldRequired(key, context, EMPTY_FORM))
    .flatMap((key) => (key === 'email' ? ['email', 'emailRepeat'] : [key]));
  const optional = candidates.filter((key) => isUserFieldOptional(key, context, EMPTY_FORM));
  const toAttributes = (keys: string[], customFields: CustomUserField[]) => [
    ...keys.map((key) => ({ key })),
    ...customFields.map(toAttribute),
  ];
  return [
    ...toSteps(
      toAttributes(
        required,
        fields.filter((field) => field.required),
      ),
    ),
    ...toSteps(
      toAttributes(
        optional,
        fields.filter((field) => !field.required && field.ask_after_login),
      ),
    ),
    ...toSteps(needsTos ? [{ key: 'terms_and_privacy' }] : []),
  ];
}

export function createSignupPlan(props: RegisterProps, missing: MissingAuthData): SignupPlan {
  const { signupMode = true, needsTos = false, authExtensionSettings, customUserFields } = props;
  const context: FormContext = {
    signupMode,
    appSettings: props.appSettings,
    authExtensionSettings,
    user: props.user,
    defaultRequiredUserFields: getDefaultRequiredFields({ ...props, signupMode }),
    missingUserAttributes: missing.userAttributes ?? [],
  };
  const missingCustomUserFields = (missing.customUserFields ?? []).flatMap(
    (key) => getCustomUserFieldByKey(customUserFields, key) ?? [],
  );
  const configured = authExtensionSettings?.signup_steps;
  const steps = Array.isArray(configured)
    ? getConfiguredSteps(configured, context, missingCustomUserFields)
    : getGeneratedSteps(context, missingCustomUserFields, needsTos);

  const isRequired = ({ key }: SignupAttribute) =>
    isUserFieldRequired(key, context, EMPTY_FORM) ||
    getCustomUserFieldByKey(missingCustomUserFields, key)?.required === true;
  const addHint = (group: SignupGroup) => ({
    ...group,
    hideRequiredHint: !group.attributes.some(isRequired),
  });
  return {
    ...context,
    missingCustomUserFields,
    signupSteps: steps.map(({ groups }) => ({ groups: groups.map(addHint) })),
  };
}

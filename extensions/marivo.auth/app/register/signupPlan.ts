import { complete, type Sent } from '~/platform/http';
import { getCustomUserFieldByKey } from '../services/getCustomUserFieldByKey';
import { getAttributeSetting } from '../services/memberAttributes';
import { hasVerificationField } from '../state/selectors';
import type { CustomUserField } from '../state/types';
import type { MissingAuthData } from './getMissingAuthData';
import {
  type FormContext,
  isUserFieldMissing,
  isUserFieldOptional,
  isUserFieldRequired,
} from './requiredFields';
import { getSignupFields, SIGNUP_ATTRIBUTES } from './signupFields';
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

function getDefaultRequiredFields(props: RegisterProps, missing: string[]): string[] {
  const { signupMode, needsTos, canRedeemInviteCode, user, authExtensionSettings } = props;
  if (signupMode)
    return ['email', 'password', 'passwordRepeat', 'terms_and_privacy', 'friend_invite'];
  const needsAddress =
    authExtensionSettings?.user_verification_field_required === true && !hasVerificationField(user);
  return [
    ...(canRedeemInviteCode ? ['friend_invite'] : []),
    ...(needsTos ? ['terms_and_privacy'] : []),
    ...(needsAddress ? ['email'] : []),
    // Whatever their conditions say: without them the login would open this form again.
    ...missing.filter((key) => getAttributeSetting(authExtensionSettings, key).required),
  ];
}

/** An address is typed twice. */
const toAttributes = (keys: string[]): SignupAttribute[] =>
  keys.flatMap((key) => (key === 'email' ? [{ key }, { key: 'emailRepeat' }] : [{ key }]));

/**
 * The backend's steps, reduced to what is still to be asked, and a last one with what they don't
 * place: a form that doesn't show it could never be completed.
 */
function getConfiguredSteps(
  steps: Sent<SignupStep>[],
  context: FormContext,
  fields: CustomUserField[],
) {
  const isDue = ({ key, type }: SignupAttribute) =>
    type === CUSTOM_USER_FIELD
      ? getCustomUserFieldByKey(fields, key) !== undefined
      : isUserFieldMissing(key, context);
  const signupSteps = steps
    .map(({ groups }) => ({
      groups: complete(groups)
        .map((group) => ({ ...group, attributes: complete(group.attributes, 'key').filter(isDue) }))
        .filter(({ attributes }) => attributes.length > 0),
    }))
    .filter(({ groups }) => groups.length > 0);

  const placed = signupSteps.flatMap(({ groups }) => groups.flatMap((group) => group.attributes));
  const placedFields = placed.filter(({ type }) => type === CUSTOM_USER_FIELD);
  const placedAttributes = placed.filter(({ type }) => type !== CUSTOM_USER_FIELD);
  const has = (attributes: SignupAttribute[], key: string) =>
    attributes.some((attribute) => attribute.key === key);
  /** Of a name, a step may ask for one half alone. */
  const getUnplaced = (key: string) => {
    if (has(placedAttributes, key)) return [];
    const names = getSignupFields(key).map(([name]) => name);
    const unplaced = names.filter((name) => !has(placedAttributes, name));
    return unplaced.length < names.length ? unplaced : [key];
  };
  const otherAttributes = context.missingUserAttributes
    .filter(
      (key) =>
        isUserFieldRequired(key, context, EMPTY_FORM) ||
        isUserFieldOptional(key, context, EMPTY_FORM),
    )
    .flatMap(getUnplaced);
  const otherFields = fields.filter(({ key }) => !has(placedFields, key));
  return [
    ...signupSteps,
    ...toSteps([...toAttributes(otherAttributes), ...otherFields.map(toAttribute)]),
  ];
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
  const required = candidates.filter((key) => isUserFieldRequired(key, context, EMPTY_FORM));
  const optional = candidates.filter((key) => isUserFieldOptional(key, context, EMPTY_FORM));
  const requiredFields = fields.filter((field) => field.required);
  const optionalFields = fields.filter((field) => !field.required && field.ask_after_login);
  return [
    ...toSteps([...toAttributes(required), ...requiredFields.map(toAttribute)]),
    ...toSteps([...optional.map((key) => ({ key })), ...optionalFields.map(toAttribute)]),
    ...toSteps(needsTos ? [{ key: 'terms_and_privacy' }] : []),
  ];
}

export function createSignupPlan(props: RegisterProps, missing: MissingAuthData): SignupPlan {
  const { signupMode = true, needsTos = false, authExtensionSettings, customUserFields } = props;
  const missingUserAttributes = missing.userAttributes ?? [];
  const context: FormContext = {
    signupMode,
    appSettings: props.appSettings,
    authExtensionSettings,
    user: props.user,
    defaultRequiredUserFields: getDefaultRequiredFields(
      { ...props, signupMode },
      missingUserAttributes,
    ),
    missingUserAttributes,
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

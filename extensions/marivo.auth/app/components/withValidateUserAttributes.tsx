import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import {
  defaultBirthdayValidator,
  lenghtValidator,
  minAgeValidator,
  validateUserAttributes,
} from '../services/validateUserAttributes';
import { getPelnaSettings, getUser } from '../state/selectors';
import type { AttributeSettings } from '../state/settings';
import type { CustomUserField, UserRecord } from '../state/types';

/** What a form holds so far. */
export interface AttributeFormState {
  email?: string;
  customUserFields?: Record<string, unknown>;
}

export interface ValidateUserAttributesProps {
  /** True when every value passes; else the member has been told about the first that doesn't. */
  validateAttributeFields(fields: object): boolean;
  /** What the switch of a custom field shows. */
  getCustomUserFieldSwitchValue(field: CustomUserField, form: AttributeFormState): boolean;
  /** Some fields may only be switched on once an e-mail address is known. */
  isCustomUserFieldRequirementFulfilled(field: CustomUserField, form: AttributeFormState): boolean;
}

const createChecks = (
  attributes: AttributeSettings | undefined,
  user: UserRecord | undefined,
): ValidateUserAttributesProps => {
  const isCustomUserFieldRequirementFulfilled = (
    field: CustomUserField,
    { email }: AttributeFormState,
  ) => !field.metadata?.requirements?.email || Boolean(email || user?.email);
  return {
    validateAttributeFields: (fields) => validateUserAttributes(fields, attributes),
    isCustomUserFieldRequirementFulfilled,
    getCustomUserFieldSwitchValue: (field, form) =>
      form.customUserFields?.[field.key] === true &&
      isCustomUserFieldRequirementFulfilled(field, form),
  };
};

export function useValidateUserAttributes(): ValidateUserAttributesProps {
  const settings = useSelector((state) => getPelnaSettings(state, 'auth'));
  return createChecks(settings?.attributes, useSelector(getUser));
}

/** Gives a screen the checks of the member's data; the first one as the prop `propName`. */
export function withValidateUserAttributes<Props extends object>(
  Component: ComponentType<Props & Omit<ValidateUserAttributesProps, 'validateAttributeFields'>>,
  propName = 'validateAttributeFields',
) {
  function WithValidateUserAttributes(props: Props) {
    const { validateAttributeFields, ...checks } = useValidateUserAttributes();
    return <Component {...props} {...checks} {...{ [propName]: validateAttributeFields }} />;
  }
  return Object.assign(WithValidateUserAttributes, {
    defaultBirthdayValidator,
    lenghtValidator,
    minAgeValidator,
  });
}

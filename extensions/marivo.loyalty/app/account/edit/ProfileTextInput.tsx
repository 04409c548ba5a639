/*
 * Provides the text input of the profile forms and picks a keyboard from an attribute's key and
 * settings.
 */
import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import { getTestProps, type Style, TextInput, type TextInputProps } from '~/platform/kit';

/** The keyboard that suits an attribute. */
export function getKeyboardType(
  key: string,
  authExtensionSettings: SettingsGroup<'auth'>,
): TextInputProps['keyboardType'] {
  if (key === 'email') return 'email-address';
  if (key === 'city_code') return 'numeric';
  // The validator matters only for customer_id: another attribute of type "number" keeps the
  // default keyboard.
  const type = authExtensionSettings.attributes?.[key]?.validators?.type;
  return key === 'customer_id' && type === 'number' ? 'numeric' : 'default';
}

interface Props extends Omit<TextInputProps, 'style'> {
  /** The attribute or custom field; names the input for automated checks. */
  name: string;
  style?: Style;
}

/**
 * The caller's props come last, so they can replace these defaults, such as the limit of 160
 * characters. The placeholder is also the spoken label unless the caller passes one.
 */
export const ProfileTextInput = ({ name, ...props }: Props) => (
  <TextInput
    autoCorrect={false}
    keyboardAppearance="dark"
    returnKeyType="done"
    maxLength={160}
    {...getTestProps(`input.${name}`)}
    accessibilityLabel={props.placeholder}
    {...props}
  />
);

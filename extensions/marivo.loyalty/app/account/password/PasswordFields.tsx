/*
 * Renders the inputs of a password form and keeps no state itself. Each input reads its value from
 * the form of usePasswordForm and hands every change back through setPassword, so the account
 * section and the screen can use the same fields.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Divider, TextInput } from '~/platform/kit';
import { ext } from '../../const';
import type { PasswordForm } from './usePasswordForm';

interface FieldProps {
  form: PasswordForm;
  /**
   * Also ends the testID, as in "password.newPasswordRepeat".
   */
  name: keyof PasswordForm['passwords'];
  /**
   * A key below passwordChange, not the text; its translation serves as the accessibility label
   * too.
   */
  placeholder: string;
  /** Which password a manager may offer. */
  autoComplete: 'current-password' | 'new-password';
}

const PasswordField = ({ form, name, placeholder, autoComplete }: FieldProps) => {
  const label = I18n.t(ext(`passwordChange.${placeholder}`));
  return (
    <>
      <TextInput
        secureTextEntry
        autoCapitalize="none"
        autoComplete={autoComplete}
        autoCorrect={false}
        returnKeyType="done"
        placeholder={label}
        accessibilityLabel={label}
        value={form.passwords[name]}
        onChangeText={(text) => form.setPassword(name, text)}
        testID={`password.${name}`}
      />
      <Divider styleName="line" />
    </>
  );
};

/**
 * Left out for a first password; the form then drops the empty oldPassword before it is checked.
 */
export const OldPasswordField = ({ form }: { form: PasswordForm }) => (
  <PasswordField
    form={form}
    name="oldPassword"
    placeholder="placeholderoldPW"
    autoComplete="current-password"
  />
);

/** The new password, twice. */
export const NewPasswordFields = ({ form }: { form: PasswordForm }) => (
  <>
    <PasswordField
      form={form}
      name="newPassword"
      placeholder="placeholdernewPW"
      autoComplete="new-password"
    />
    <PasswordField
      form={form}
      name="newPasswordRepeat"
      placeholder="placeholdernewPWRepeat"
      autoComplete="new-password"
    />
  </>
);

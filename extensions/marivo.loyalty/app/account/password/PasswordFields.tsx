import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Divider, TextInput } from '~/platform/kit';
import { ext } from '../../const';
import type { PasswordForm } from './usePasswordForm';

interface FieldProps {
  form: PasswordForm;
  name: keyof PasswordForm['passwords'];
  placeholder: string;
}

const PasswordField = ({ form, name, placeholder }: FieldProps) => {
  const label = I18n.t(ext(`passwordChange.${placeholder}`));
  return (
    <>
      <TextInput
        secureTextEntry
        autoCapitalize="none"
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

export const OldPasswordField = ({ form }: { form: PasswordForm }) => (
  <PasswordField form={form} name="oldPassword" placeholder="placeholderoldPW" />
);

/** The new password, twice. */
export const NewPasswordFields = ({ form }: { form: PasswordForm }) => (
  <>
    <PasswordField form={form} name="newPassword" placeholder="placeholdernewPW" />
    <PasswordField form={form} name="newPasswordRepeat" placeholder="placeholdernewPWRepeat" />
  </>
);

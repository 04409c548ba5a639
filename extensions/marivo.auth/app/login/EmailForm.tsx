/*
 * Draws an e-mail field, a password field and a login button, and keeps no state of its own. Both
 * values come in as props and each edit goes out through a callback, so the parent must store the
 * text and pass it back. Nothing is checked before onSubmit; EmailLoginScreen does that in
 * performLogin.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Divider, getTestProps, type Style, Text, TextInput, View } from '~/platform/kit';
import { ext } from '../const';
import { EmailInput } from './EmailInput';

interface Props {
  username: string;
  password: string;
  onUsernameChange: (username: string) => void;
  onPasswordChange: (password: string) => void;
  onSubmit: () => void;
  /** The look of the buttons that stand below the form. */
  isFloating: boolean;
  /**
   * Spread into both fields as props, not passed as their style, so its keys must be prop names.
   * The props written after the spread win over equal keys in it.
   */
  inputStyle?: Style;
}

const text = textsOf(ext());

/**
 * The autoComplete given to EmailInput replaces that component's own "email", because EmailInput
 * spreads its props last. The button's size follows isFloating: true gives "general
 * lg-pelna-button", false gives "general md-pelna-button".
 */
export function EmailForm({
  username,
  password,
  onUsernameChange,
  onPasswordChange,
  onSubmit,
  isFloating,
  inputStyle,
}: Props) {
  return (
    <View>
      <Divider styleName="line" />
      <EmailInput
        {...inputStyle}
        // iPhones offer saved logins for a user name alone.
        autoComplete="username"
        placeholder={text('emailLoginScreen.placeholderEmail')}
        value={username}
        onChangeText={onUsernameChange}
        {...getTestProps('auth.input.email')}
      />
      <Divider styleName="line" />
      <TextInput
        {...inputStyle}
        secureTextEntry
        autoCapitalize="none"
        autoComplete="current-password"
        autoCorrect={false}
        returnKeyType="done"
        placeholder={text('emailLoginScreen.placeholderPassword')}
        value={password}
        onChangeText={onPasswordChange}
        {...getTestProps('auth.input.password')}
      />
      <Divider styleName="line" />
      <Divider />
      <PelnaButton
        iconName="email_login"
        defaultIcon="email"
        styleName={`general ${isFloating ? 'lg' : 'md'}-pelna-button`}
        floatingIcon={isFloating}
        onPress={onSubmit}
        {...getTestProps('auth.input.login')}
      >
        <Text>{text('loginButtonText')}</Text>
      </PelnaButton>
    </View>
  );
}

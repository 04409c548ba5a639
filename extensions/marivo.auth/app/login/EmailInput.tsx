import { TextInput, type TextInputProps } from '~/platform/kit';

/** Takes an e-mail address, and the keyboard at once. */
export const EmailInput = (props: TextInputProps) => (
  <TextInput
    autoFocus
    autoCapitalize="none"
    autoComplete="email"
    autoCorrect={false}
    keyboardType="email-address"
    returnKeyType="done"
    {...props}
  />
);

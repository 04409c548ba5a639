/*
 * Draws the step in which the member enters the address for the code. The parent holds the address
 * and sends the request; this component only decides whether the address looks complete enough to
 * enable the button.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Divider, getTestProps, type Style, Text, Title } from '~/platform/kit';
import { ext } from '../../const';
import { EmailInput } from '../EmailInput';

interface Props {
  email: string;
  isBusy: boolean;
  onEmailChange: (email: string) => void;
  onSubmit: () => void;
  style: Style;
}

const EMAIL = /.+@.+\..+/;

const text = textsOf(ext('otpScreen'));

export const EmailStep = ({ email, isBusy, onEmailChange, onSubmit, style }: Props) => (
  <>
    <Title styleName="h-center md-gutter">{text('title')}</Title>
    <Divider styleName="line" />
    <EmailInput
      {...style.textInputProps}
      placeholder={text('placeholderEmail')}
      value={email}
      editable={!isBusy}
      onChangeText={onEmailChange}
      {...getTestProps('otpScreen.email')}
    />
    <Divider styleName="line" />
    <Text styleName="h-center md-gutter">{text('description')}</Text>
    <PelnaButton
      disabled={!EMAIL.test(email)}
      loading={isBusy}
      onPress={onSubmit}
      {...getTestProps('otpScreen.sendCode')}
    >
      <Text>{text('getOtpButtonText')}</Text>
    </PelnaButton>
  </>
);

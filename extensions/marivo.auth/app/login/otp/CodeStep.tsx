/*
 * Draws the step in which the member types the code sent to the shown address. It keeps no state:
 * typed text leaves through onCodeChange and comes back as code, and the parent cleans it and
 * decides what a submission does. While isBusy is set, neither the field nor the address reacts.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getTestProps, Icon, type Style, Text, TextInput, Title, Touchable } from '~/platform/kit';
import { ext } from '../../const';

/**
 * OTPScreen submits by itself at this length, and here it limits the field and enables the button,
 * so all of them must go by the same number.
 */
export const CODE_LENGTH = 6;

interface Props {
  email: string;
  code: string;
  isBusy: boolean;
  /**
   * Gets the field's raw text, which the number pad alone does not limit to digits.
   */
  onCodeChange: (input: string) => void;
  onSubmit: () => void;
  /** Leads back to the address; without it the address is fixed. */
  onEmailPress?: () => void;
  style: Style;
}

const text = textsOf(ext('otpScreen'));

export const CodeStep = ({
  email,
  code,
  isBusy,
  onCodeChange,
  onSubmit,
  onEmailPress,
  style,
}: Props) => (
  <>
    <Title styleName="h-center md-gutter">{text('verificationTitle')}</Title>
    <Touchable
      styleName="horizontal center md-gutter"
      disabled={isBusy}
      onPress={onEmailPress}
      {...getTestProps('otpScreen.editEmail')}
    >
      {onEmailPress ? <Icon name="edit" style={style.iconStyle} /> : null}
      <Text style={{ flexShrink: 1, minWidth: 0 }}>{email}</Text>
    </Touchable>
    <TextInput
      {...style.textInputProps}
      autoFocus
      autoComplete="one-time-code"
      editable={!isBusy}
      keyboardType="number-pad"
      maxLength={CODE_LENGTH}
      returnKeyType="done"
      placeholder={text('verificationPlaceholder')}
      value={code}
      onChangeText={onCodeChange}
      style={style.verificationCodeInput}
      {...getTestProps('otpScreen.code')}
    />
    <Text styleName="h-center md-gutter">{text('verificationCodeAdditionalText')}</Text>
    <PelnaButton
      disabled={code.length !== CODE_LENGTH}
      loading={isBusy}
      onPress={onSubmit}
      {...getTestProps('otpScreen.submit')}
    >
      <Text>{text('verificationButtonText')}</Text>
    </PelnaButton>
  </>
);

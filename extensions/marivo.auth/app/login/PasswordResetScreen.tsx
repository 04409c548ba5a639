/*
 * Lets a member request a mail for resetting the password. The address starts with what was typed
 * on the login screen, gets a rough check of its form and goes to requestPasswordReset, whose
 * result picks the alert. Only success empties the field and leaves the screen, once the alert is
 * confirmed; after the other results the address stays for another try.
 */
import { useState } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { leaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  Alert,
  connectStyle,
  Divider,
  getTestProps,
  KeyboardAwareScrollView,
  Screen,
  type Style,
  Text,
  Title,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { loginRequired } from '../guard/loginRequired';
import { EmailInput } from './EmailInput';
import { requestPasswordReset } from './requestPasswordReset';

const EMAIL = /\S+@\S+\.\S+/;

/** Keeps the button in sight while the keyboard is open. */
const BELOW_INPUT = 90;

const text = textsOf(ext());

function PasswordResetScreenView(props: ScreenProps & { style: Style }) {
  const { navigation, style } = props;
  // The parameter only sets the first value; from then on the field belongs to this state. Opened
  // without a username, it starts empty.
  const [email, setEmail] = useState(getRouteParams<{ username?: string }>(props).username ?? '');
  const [isSending, setIsSending] = useState(false);
  // An empty text leaves out the HTML block at the bottom.
  const footer = text('passwordResetScreen.bottomDescription');

  // Builds the text keys from the result: 'success' reads successTitle and successMessage below
  // passwordResetScreen, with the address filled in. The alert cannot be dismissed by tapping
  // beside it, so a passed onPress is not skipped that way.
  const show = (result: string, onPress?: () => void) =>
    Alert.alert(
      text(`passwordResetScreen.${result}Title`),
      text(`passwordResetScreen.${result}Message`, { mail: email }),
      [{ text: 'OK', onPress }],
      { cancelable: false },
    );

  // The outcome comes back as a value: 'failed' shows a general error, 'unknown' says that no such
  // address was found, and anything else counts as success. The button stops loading before the
  // alert opens.
  async function handlePasswordReset() {
    if (!EMAIL.test(email)) {
      Alert.alert(text('errorTitles.badEmailAddress'), text('errorMessages.badEmailAddress'));
      return;
    }
    setIsSending(true);
    const result = await requestPasswordReset(email);
    setIsSending(false);
    if (result === 'failed') {
      Alert.alert(text('passwordResetScreen.errorTitle'), text('passwordResetScreen.errorMessage'));
    } else if (result === 'unknown') {
      show('noEmailFoundError');
    } else {
      // Clearing the field first does not empty the message, because show still holds the address
      // of the render in which the button was pressed.
      setEmail('');
      show('success', () => leaveScreen(navigation));
    }
  }

  return (
    <Screen {...getTestProps('screen.passwordReset')}>
      <KeyboardAwareScrollView style={style.screen} extraScrollHeight={BELOW_INPUT}>
        <View style={style.container}>
          <Title styleName="bold" style={style.title}>
            {text('passwordResetScreen.title')}
          </Title>
          <Text>{text('passwordResetScreen.description')}</Text>
          <Divider styleName="line md-gutter-top" />
          <EmailInput
            placeholder={text('passwordResetScreen.emailPlaceholder')}
            value={email}
            onChangeText={setEmail}
            {...getTestProps('auth.input.email')}
          />
          <Divider styleName="line" />
        </View>
        <PelnaButton
          styleName="general lg-pelna-button"
          buttonStyle={style.button}
          loading={isSending}
          onPress={handlePasswordReset}
          {...getTestProps('button.resetPassword')}
        >
          <Text styleName="bold" style={style.buttonText}>
            {text('passwordResetScreen.buttonText')}
          </Text>
        </PelnaButton>
        {footer ? (
          <PelnaHtml html={footer} styleName="lg-gutter-top" customTagStyles={style.description} />
        ) : null}
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/** Sends a mail with which the member chooses a new password. */
export const PasswordResetScreen = loginRequired(
  connectStyle(ext('PasswordResetScreen'))(PasswordResetScreenView),
  false,
);

/*
 * Runs the login with a one-time code in two steps: request a code for an address, then enter it.
 * The address, the code and the busy flag live here, and the step components only show them. An
 * entered code goes to submit, which lets logIn verify it and trade the token it gets for a login.
 * Success leaves the screen, while a failure of either call ends in the same alert.
 */
import { useRef, useState } from 'react';
import { getStatusCode } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Keyboard } from '~/platform/device/system';
import { Alert, connectStyle, KeyboardAwareScrollView, Screen, type Style } from '~/platform/kit';
import { ext } from '../../const';
import { handleUserAuthenticatedFlow } from '../../guard/handleUserAuthenticatedFlow';
import { loginWithConfig } from '../login';
import { CODE_LENGTH, CodeStep } from './CodeStep';
import { EmailStep } from './EmailStep';
import { otpApi } from './otpApi';

/**
 * One name stands for two texts: verificationError needs both verificationErrorTitle and
 * verificationErrorMessage.
 */
const showAlert = (name: string) =>
  Alert.alert(I18n.t(ext(`otpScreen.${name}Title`)), I18n.t(ext(`otpScreen.${name}Message`)));

interface Params {
  /**
   * Starts at the code step without requesting a code, so the caller must have had one sent and
   * must pass preFilledEmail, with which the code is verified.
   */
  verifyOnly?: boolean;
  preventEmailEdit?: boolean;
  preFilledEmail?: string;
  loginOnly?: boolean;
}

function OTPScreenView(props: ScreenProps & { style: Style }) {
  const { style } = props;
  const {
    verifyOnly = false,
    preventEmailEdit = false,
    preFilledEmail = '',
    loginOnly = false,
  } = getRouteParams<Params>(props);
  const dispatch = useAppDispatch();
  const [isCodeStep, setIsCodeStep] = useState(verifyOnly);
  const [email, setEmail] = useState(preFilledEmail);
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  // A ref, because it changes at once. State would still read false for a button press that comes
  // before the next render, and the same code would be sent twice.
  const isVerifying = useRef(false);

  async function sendCode() {
    setIsBusy(true);
    // A failed request comes back as success: false and not as a rejection, so the busy flag is
    // reset either way.
    const { success } = await otpApi.requestOTP(email);
    setIsBusy(false);
    if (success) setIsCodeStep(true);
    else showAlert('otpRequestError');
  }

  async function logIn(entered: string) {
    const { success, token } = await otpApi.verifyOTP(email, entered);
    if (!success) return false;
    const body = { pelnova_auth_token: token, login_only: loginOnly };
    try {
      await dispatch(loginWithConfig(body, { auth_method: 'email_login' }));
      return true;
    } catch (error) {
      console.warn('Failed to verify Token', getStatusCode(error));
      return false;
    }
  }

  // Takes the code as an argument, since the state that enterCode has just set is not visible
  // until the next render.
  async function submit(entered: string) {
    if (isVerifying.current) return;
    isVerifying.current = true;
    setIsBusy(true);
    if (await logIn(entered)) {
      // The flow replaces the screen, which stays busy until then.
      Keyboard.dismiss();
      handleUserAuthenticatedFlow();
      return;
    }
    isVerifying.current = false;
    setIsBusy(false);
    showAlert('verificationError');
  }

  const enterCode = (input: string) => {
    // Filtered before counting: "12-34" becomes "1234" and waits for two more digits, and the
    // sixth submits without a press.
    const digits = input.replace(/\D/g, '');
    setCode(digits);
    if (digits.length === CODE_LENGTH) submit(digits);
  };

  return (
    <Screen>
      <KeyboardAwareScrollView contentContainerStyle={style.contentContainer}>
        {isCodeStep ? (
          <CodeStep
            email={email}
            code={code}
            isBusy={isBusy}
            onCodeChange={enterCode}
            onSubmit={() => submit(code)}
            onEmailPress={preventEmailEdit ? undefined : () => setIsCodeStep(false)}
            style={style}
          />
        ) : (
          <EmailStep
            email={email}
            isBusy={isBusy}
            onEmailChange={setEmail}
            onSubmit={sendCode}
            style={style}
          />
        )}
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/** Login with a code that comes by e-mail. */
export const OTPScreen = connectStyle(ext('OTPScreen'))(OTPScreenView);

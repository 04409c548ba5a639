/*
 * Draws the button for signing in with Apple and carries a press through to the login. The press
 * goes to the terms first, then Apple is asked, and its answer is dispatched as a login. Failures
 * part on the way: one from Apple ends in an alert here, one from the login goes to the caller's
 * `onLoginFailed`.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import {
  PelnaButton,
  type PelnaButtonProps,
} from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { type AppleSignIn, signIn } from '~/platform/device/apple';
import { Alert, Text } from '~/platform/kit';
import blackLogo from '../assets/images/apple-black.png';
import whiteLogo from '../assets/images/apple-white.png';
import { ext } from '../const';
import { forgetAppleName, recallAppleName } from '../services/appleName';
import { getPelnaSettings } from '../state/selectors';
import { loginWithApple } from './login';
import { useTermsModal } from './useTermsModal';

interface Props extends Pick<PelnaButtonProps, 'viewStyle' | 'floatingIcon' | 'styleName'> {
  onLoginSuccess: () => void;
  onLoginFailed: (error: unknown, provider: 'apple') => void;
  showRegisterMessage?: boolean;
}

/** The two looks that Apple allows. */
const LIGHT = { color: '#000000', background: '#ffffff', border: '#e5e5e5', logo: blackLogo };
const DARK = { color: '#ffffff', background: '#000000', border: '#000000', logo: whiteLogo };

/** By Apple's number for the failure. */
const errors: Record<string, string> = {
  1001: 'appleAuthCanceledError',
  1002: 'appleAuthInvalidResponseError',
  1003: 'appleAuthNotHandledError',
  1004: 'appleAuthFailedError',
};

const text = textsOf(ext('appleSignInButton'));

/**
 * A code outside the table, or none at all, gives the text for an unknown error; '1001' gives the
 * one for a cancelled sign-in.
 */
export const resolveAppleErrorMessage = (code?: string): string =>
  text(errors[code ?? ''] ?? 'appleAuthUnknownError');

/** Sign in with Apple, or register that way. */
export function AppleSignInButton({
  onLoginSuccess,
  onLoginFailed,
  showRegisterMessage = false,
  ...buttonProps
}: Props) {
  const dispatch = useAppDispatch();
  const isBlack = useSelector(
    (state: unknown) => getPelnaSettings(state, 'auth')?.apple_login?.black_style === true,
  );
  const [inProgress, setInProgress] = useState(false);
  const look = isBlack ? DARK : LIGHT;

  // Catches failures of the login itself, so that the `catch` in `askApple` doesn't report them a
  // second time as Apple's.
  async function logIn(answer: AppleSignIn) {
    // Apple hands over the name only the first time somebody allows the app, so a later try
    // depends on what was kept.
    const { givenName, familyName } = (await recallAppleName(answer)) ?? {};
    try {
      await dispatch(loginWithApple(answer.identityToken ?? '', givenName ?? '', familyName ?? ''));
      // Comes after the login has gone through: if it fails, the name is still there for the next
      // try.
      forgetAppleName();
      onLoginSuccess();
    } catch (error) {
      onLoginFailed(error, 'apple');
    }
  }

  async function askApple() {
    setInProgress(true);
    try {
      await logIn(await signIn());
    } catch (error) {
      const { code } = error as { code?: string };
      Alert.alert(text('unexpectedAuthErrorTitle'), resolveAppleErrorMessage(code));
    }
    // Reached after a failure too, since both kinds are caught before; otherwise the button would
    // go on loading.
    setInProgress(false);
  }

  // A press calls `askForTerms`, not `askApple`; the modal has to be rendered along with the
  // button for the question to appear.
  const { askForTerms, termsModal } = useTermsModal(askApple);
  return (
    <>
      {termsModal}
      <PelnaButton
        {...buttonProps}
        buttonStyle={{ backgroundColor: look.background, borderColor: look.border }}
        imageSource={look.logo}
        iconStyle={{ tintColor: look.color }}
        loading={inProgress}
        onPress={askForTerms}
      >
        <Text style={{ color: look.color }}>
          {text(showRegisterMessage ? 'registerText' : 'buttonText')}
        </Text>
      </PelnaButton>
    </>
  );
}

/*
 * Shows the Google button and runs the login behind it. A press goes to the terms dialog first,
 * which is given askGoogle to continue with. That gets an id token from Google, logs in to the
 * backend with it and tells the parent the outcome through the callbacks. The two steps have
 * separate error handling, because a failure at Google and one at the backend are reported
 * differently.
 */
import { useSelector } from 'react-redux';
import { isRefusal } from '~/extensions/marivo.auth/app/login/isRefusal';
import { loginWithGoogle } from '~/extensions/marivo.auth/app/login/login';
import { useTermsModal } from '~/extensions/marivo.auth/app/login/useTermsModal';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import {
  PelnaButton,
  type PelnaButtonProps,
} from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { hasPlayServices, signIn, statusCodes } from '~/platform/device/google';
import { connectStyle, type Style, Text, useOnOpen } from '~/platform/kit';
import logo from '../assets/g-logo.png';
import { ext } from '../const';
import { closeGoogleSession } from '../services/closeGoogleSession';
import { configureGoogleSignIn } from '../services/configureGoogleSignIn';

interface Props
  extends Pick<PelnaButtonProps, 'buttonStyle' | 'viewStyle' | 'floatingIcon' | 'styleName'> {
  finishLogin: () => void;
  /**
   * Called without arguments when Google's step fails, and with the error and 'google' when the
   * backend login does.
   */
  handleLoginFailed: (error?: unknown, provider?: 'google') => void;
  isAuthenticating: (isAuthenticating: boolean) => void;
  showRegisterMessage?: boolean;
  /** Of the label. */
  textStyle?: Style;
  style: Style;
}

/**
 * `textStyle` is spread after this, so a colour given there wins.
 */
const LABEL = { color: '#757575' };

function PelnaGoogleSigninButtonView({
  finishLogin,
  handleLoginFailed,
  isAuthenticating,
  showRegisterMessage = false,
  buttonStyle,
  textStyle,
  style,
  ...buttonProps
}: Props) {
  const dispatch = useAppDispatch();
  const authSettings = useSelector((state: unknown) => getPelnaSettings(state, 'auth'));

  // signIn in askGoogle relies on this configuration, so it is made before the button can be
  // pressed to any effect.
  useOnOpen(() => configureGoogleSignIn(authSettings));

  async function askGoogle() {
    isAuthenticating(true);
    let idToken: string | null;
    try {
      // Comes before signIn, so that a rejection here skips Google's dialog and ends in the same
      // catch.
      await hasPlayServices();
      ({ idToken } = await signIn());
    } catch (error) {
      isAuthenticating(false);
      // Someone who cancels Google's dialog gets no failure message. Any other error counts as a
      // failed login, even one without a code.
      if ((error as { code?: string })?.code !== statusCodes.SIGN_IN_CANCELLED) handleLoginFailed();
      return;
    }
    try {
      await dispatch(loginWithGoogle(idToken ?? ''));
    } catch (error) {
      // The member may want to choose another account.
      if (isRefusal(error)) closeGoogleSession(authSettings);
      handleLoginFailed(error, 'google');
      return;
    }
    // Reached only after both steps have worked, since each catch returns.
    finishLogin();
  }

  // The button gets askForTerms and not askGoogle, so the login can't start past the terms;
  // `termsModal` has to be rendered for the dialog to appear.
  const { askForTerms, termsModal } = useTermsModal(askGoogle);
  return (
    <>
      {termsModal}
      <PelnaButton
        {...buttonProps}
        buttonStyle={{ ...style.googleSigninButton, ...buttonStyle }}
        imageSource={logo}
        noTintColor
        onPress={askForTerms}
      >
        <Text style={{ ...LABEL, ...textStyle }}>
          {I18n.t(ext(showRegisterMessage ? 'googleRegisterButtonText' : 'googleSignInButtonText'))}
        </Text>
      </PelnaButton>
    </>
  );
}

/** Login with a Google account, or registration that way. */
export const PelnaGoogleSigninButton = connectStyle(ext('PelnaGoogleSigninButton'))(
  PelnaGoogleSigninButtonView,
);

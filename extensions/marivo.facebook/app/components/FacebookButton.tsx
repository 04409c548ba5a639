/*
 * Draws the Facebook button and runs the login behind it. A press asks for the terms through
 * useTermsModal, which is handed loginOrSignup as the step to follow. That step fetches a token
 * from Facebook, dispatches the login with it and ends in finishLogin, handleLoginFailed or the
 * tracking alert.
 */
import { useStore } from 'react-redux';
import { isRefusal } from '~/extensions/marivo.auth/app/login/isRefusal';
import { loginWithFacebook } from '~/extensions/marivo.auth/app/login/login';
import { useTermsModal } from '~/extensions/marivo.auth/app/login/useTermsModal';
import { errorMessages } from '~/extensions/marivo.auth/app/services/errorTexts';
import {
  PelnaButton,
  type PelnaButtonProps,
} from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Text } from '~/platform/kit';
import logo from '../assets/f-logo.png';
import { ext } from '../const';
import { closeFacebookSession } from '../services/closeFacebookSession';
import { explainTracking } from '../services/explainTracking';
import { getFacebookToken, TRACKING_REFUSED } from '../services/getFacebookToken';

interface Props extends Pick<PelnaButtonProps, 'viewStyle' | 'floatingIcon' | 'styleName'> {
  finishLogin: () => void;
  /**
   * Gets a text when no token could be had, and the raw error with 'facebook' when the login with
   * the token failed.
   */
  handleLoginFailed: (error: unknown, provider?: 'facebook') => void;
  /**
   * Called with true only, once a token is there; ending the busy state is left to the owner of
   * finishLogin and handleLoginFailed.
   */
  isAuthenticating: (isAuthenticating: boolean) => void;
  showRegisterMessage?: boolean;
}

const FACEBOOK_BLUE = '#4267B2';
const WHITE = 'white';
/** Seconds until the terms have left the screen, over which the login could not open. */
const CLOSING_TIME = 0.5;

/** Login with Facebook, or registration that way. */
export function FacebookButton({
  finishLogin,
  handleLoginFailed,
  isAuthenticating,
  showRegisterMessage = false,
  ...buttonProps
}: Props) {
  const dispatch = useAppDispatch();
  const { getState } = useStore();

  async function loginOrSignup() {
    await delay(CLOSING_TIME);
    let token: string;
    try {
      token = await getFacebookToken();
    } catch (error) {
      // Anything can be thrown, even null, which could not be destructured. An error without text,
      // like the one from readToken, has an empty message, so || moves on to the general text
      // where ?? would not.
      const { code, message } = (error ?? {}) as { code?: string; message?: string };
      if (code === TRACKING_REFUSED) explainTracking(getState());
      else handleLoginFailed(message || errorMessages.UNEXPECTED_ERROR);
      return;
    }
    isAuthenticating(true);
    try {
      await dispatch(loginWithFacebook(token));
    } catch (error) {
      // The member may want to choose another account.
      if (isRefusal(error)) closeFacebookSession();
      handleLoginFailed(error, 'facebook');
      // Without this return a failed login would still reach finishLogin.
      return;
    }
    finishLogin();
  }

  const { askForTerms, termsModal } = useTermsModal(loginOrSignup);
  return (
    <>
      {termsModal}
      <PelnaButton
        {...buttonProps}
        buttonStyle={{ backgroundColor: FACEBOOK_BLUE, borderColor: FACEBOOK_BLUE }}
        imageSource={logo}
        iconStyle={{ tintColor: WHITE }}
        onPress={askForTerms}
      >
        <Text style={{ color: WHITE }}>
          {I18n.t(
            ext(showRegisterMessage ? 'facebookRegisterButtonText' : 'facebookLoginButtonText'),
          )}
        </Text>
      </PelnaButton>
    </>
  );
}

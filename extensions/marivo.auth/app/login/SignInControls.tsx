/*
 * Decides for each way to sign in whether it may be shown, and draws its control. A shouldRender
 * method checks the settings and, where needed, that the extension supplies a control; the render
 * methods ask it first and yield false, which React draws as nothing. Most controls have an inline
 * form with a divider below and a floating form for equal-looking buttons. Controls report back
 * through finishLogin, handleLoginFailed and setIsAuthenticating, which subclasses implement.
 */
import { PureComponent, type ReactNode } from 'react';
import { Divider, View } from '~/platform/kit';
import { AppleSignInButton } from './AppleSignInButton';
import { OTPButton } from './otp/OTPButton';
import {
  getControl,
  getOAuthProviders,
  isAppleLoginEnabled,
  isFacebookLoginEnabled,
  isFirebasePhoneLoginEnabled,
  isGoogleLoginEnabled,
  type OAuthProvider,
} from './signInMethods';
import type {
  ComponentDefinition,
  LoginScreenProps,
  LoginScreenState,
  SignInProvider,
} from './types';

const LIGHT = { backgroundColor: '#ffffff', borderColor: '#e5e5e5' };
const BLACK = '#000000';

/** Looks of the controls that stand below the e-mail form, where all buttons are equal. */
const FLOATING = { styleName: 'general lg-pelna-button', floatingIcon: true };
/**
 * Takes only the border colour from LIGHT, whereas the phone button below also takes its
 * background.
 */
const FLOATING_GOOGLE = {
  ...FLOATING,
  buttonStyle: { borderColor: LIGHT.borderColor },
  textStyle: { color: BLACK },
};
const FLOATING_PHONE = {
  ...FLOATING,
  buttonStyle: LIGHT,
  iconStyle: { tintColor: BLACK },
  textStyle: { color: BLACK },
};

/** The control of each way in; drawn only while the settings and the installed extensions allow it. */
export abstract class SignInControls<
  Props extends LoginScreenProps = LoginScreenProps,
  State extends LoginScreenState = LoginScreenState,
> extends PureComponent<Props, State> {
  /**
   * The last provider settings and the list made from them. It starts with settings undefined, so
   * missing settings match at once and give the empty list.
   */
  private oauth: { settings?: object; providers: OAuthProvider[] } = { providers: [] };

  /**
   * The controls receive these three as plain function values, so a subclass must supply them
   * bound to the instance.
   */
  abstract setIsAuthenticating(isAuthenticating: boolean): void;
  abstract finishLogin(): void;
  abstract handleLoginFailed(error?: unknown, provider?: SignInProvider): void;

  /**
   * The settings alone are not enough: without the extension's control there would be nothing to
   * draw.
   */
  shouldRenderFacebookLogin() {
    const { authExtensionSettings, settings } = this.props;
    return (
      Boolean(getControl('marivo.facebook', 'FacebookButton')) &&
      isFacebookLoginEnabled(authExtensionSettings, settings)
    );
  }

  shouldRenderAppleLogin() {
    return isAppleLoginEnabled(this.props.authExtensionSettings);
  }

  shouldRenderGoogleSigninButton() {
    return isGoogleLoginEnabled(this.props.authExtensionSettings);
  }

  shouldRenderFirebasePhoneAuthButton() {
    return isFirebasePhoneLoginEnabled(this.props.authExtensionSettings);
  }

  shouldRenderSMSLoginButton() {
    // Only true counts, so a missing setting keeps SMS login off.
    return (
      this.props.authExtensionSettings?.enable_sms_login === true &&
      Boolean(getControl('marivo.phone-auth', 'PhoneAuthButton'))
    );
  }

  /**
   * An installed extension with an empty provider list shows nothing.
   */
  shouldRenderOAuthLogin() {
    return (
      Boolean(getControl('marivo.oauth', 'OAuthProvidersList')) &&
      this.getOAuthProviders().length > 0
    );
  }

  /**
   * The optional key is for callers that draw controls from a list; it ends up on the wrapping
   * View.
   */
  renderFacebookLogin(key?: unknown): ReactNode {
    return this.shouldRenderFacebookLogin() && this.renderInline(this.renderFacebookButton(), key);
  }

  /**
   * Has no wrapper and no divider, since the caller's container does the spacing. The flag
   * showRegisterMessage is handed to the control.
   */
  renderFloatingFacebookLogin(showRegisterMessage = false): ReactNode {
    return (
      this.shouldRenderFacebookLogin() &&
      this.renderFacebookButton({ ...FLOATING, showRegisterMessage })
    );
  }

  renderAppleLogin(key?: unknown): ReactNode {
    return this.shouldRenderAppleLogin() && this.renderInline(this.renderAppleButton(), key);
  }

  renderFloatingAppleLogin(showRegisterMessage = false): ReactNode {
    return (
      this.shouldRenderAppleLogin() && this.renderAppleButton({ ...FLOATING, showRegisterMessage })
    );
  }

  renderGoogleSigninButton(key?: unknown): ReactNode {
    return (
      this.shouldRenderGoogleSigninButton() && this.renderInline(this.renderGoogleButton(), key)
    );
  }

  renderFloatingGoogleSigninButton(showRegisterMessage = false): ReactNode {
    return (
      this.shouldRenderGoogleSigninButton() &&
      this.renderGoogleButton({ ...FLOATING_GOOGLE, showRegisterMessage })
    );
  }

  renderFirebasePhoneAuthButton(): ReactNode {
    return (
      this.shouldRenderFirebasePhoneAuthButton() && this.renderInline(this.renderPhoneButton())
    );
  }

  renderFloatingFirebasePhoneAuthButton(showRegisterMessage = false): ReactNode {
    return (
      this.shouldRenderFirebasePhoneAuthButton() &&
      this.renderPhoneButton({ ...FLOATING_PHONE, showRegisterMessage })
    );
  }

  /**
   * The order of the props matters: definition.props may replace setIsAuthenticating, but the
   * title and text style that follow always win. A missing text becomes an empty title.
   */
  renderSMSLoginButton(definition: ComponentDefinition = {}, key?: unknown): ReactNode {
    const { text = '', textStyle = {}, props } = definition;
    return (
      this.shouldRenderSMSLoginButton() &&
      this.renderInline(
        this.renderOptional('marivo.phone-auth', 'PhoneAuthButton', {
          setIsAuthenticating: this.setIsAuthenticating,
          ...props,
          buttonTitle: text,
          textStyle,
        }),
        key,
      )
    );
  }

  /**
   * This list has no inline wrapper, so the key goes straight to the control. The extension
   * expects the busy callback under the name isAuthenticating, not setIsAuthenticating.
   */
  renderOAuthLogin(key?: unknown): ReactNode {
    return (
      this.shouldRenderOAuthLogin() &&
      this.renderOptional('marivo.oauth', 'OAuthProvidersList', {
        key: toKey(key),
        providers: this.getOAuthProviders(),
        isAuthenticating: this.setIsAuthenticating,
      })
    );
  }

  renderOtpButton(key?: unknown): ReactNode {
    return (
      this.props.authExtensionSettings?.otpConfig?.enabled === true &&
      this.renderInline(
        <OTPButton onLoginSuccess={this.finishLogin} onLoginFailed={this.handleLoginFailed} />,
        key,
      )
    );
  }

  /**
   * The extra props come last, so the floating look is added and could also replace the callbacks.
   */
  private renderAppleButton(props = {}) {
    return (
      <AppleSignInButton
        onLoginSuccess={this.finishLogin}
        onLoginFailed={this.handleLoginFailed}
        {...props}
      />
    );
  }

  private renderFacebookButton(props = {}) {
    return this.renderOptional('marivo.facebook', 'FacebookButton', {
      isAuthenticating: this.setIsAuthenticating,
      ...props,
    });
  }

  private renderGoogleButton(props = {}) {
    return this.renderOptional('marivo.google-signin', 'PelnaGoogleSigninButton', {
      isAuthenticating: this.setIsAuthenticating,
      ...props,
    });
  }

  private renderPhoneButton(props = {}) {
    return this.renderOptional('marivo.firebase-phone-auth', 'FirebasePhoneAuthButton', {
      setIsAuthenticating: this.setIsAuthenticating,
      ...props,
    });
  }

  /**
   * Draws a control that another extension supplies. The caller must have passed the matching
   * shouldRender check, because the assertion below only silences the compiler and React throws on
   * an undefined component. The key is taken out of the props because React treats it apart from
   * them. The remaining props follow the two callbacks and can replace them.
   */
  private renderOptional(
    extension: string,
    name: string,
    { key, ...props }: { key?: string; [prop: string]: unknown },
  ) {
    const Control = getControl(extension, name)!;
    return (
      <Control
        key={key}
        finishLogin={this.finishLogin}
        handleLoginFailed={this.handleLoginFailed}
        {...props}
      />
    );
  }

  /**
   * Puts the spacing inside the wrapper, so a control that is not drawn leaves no gap.
   */
  protected renderInline(control: ReactNode, key?: unknown) {
    return (
      <View key={toKey(key)} styleName="vertical">
        {control}
        <Divider />
      </View>
    );
  }

  /** The same list between renders, so that its control draws only when the settings change. */
  private getOAuthProviders() {
    const settings = this.props.authExtensionSettings?.oauth_providers;
    // Compares by identity, not by content: a new settings object rebuilds the list, while a
    // change made inside the same object would go unnoticed.
    if (this.oauth.settings !== settings) {
      this.oauth = { settings, providers: getOAuthProviders(settings) };
    }
    return this.oauth.providers;
  }
}

/**
 * Keeps undefined as it is, so that no key is set; String would turn it into the key "undefined",
 * shared by all such siblings. The number 0 becomes "0".
 */
export const toKey = (key: unknown) => (key === undefined ? undefined : String(key));

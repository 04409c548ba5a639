/*
 * Carries out what the buttons of a backend-defined login screen ask for. The ways to log in meet
 * in performLogin, which lets one login run at a time, sends it and then either finishes or hands
 * the failure to handleRefusal. A refusal opens a follow-up screen if the current definition names
 * one for its code, and otherwise shows an alert. The typed values live in the state under
 * `inputs`, of which the "login" record is sent.
 */
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { ext as webViewExt } from '~/extensions/trellik.web-view/app/const';
import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { errorMessages, errorTitles } from '../../services/errorTexts';
import { BaseLoginScreen } from '../BaseLoginScreen';
import {
  getCurrentDefinition,
  getInitialInputs,
  getMainDefinition,
  getRefusalCode,
  isIncomplete,
} from './definition';
import type { CustomComponent, CustomLoginProps, CustomLoginState, LoginRecord } from './types';

/** What the buttons of a login screen do that the backend defines, and how a refusal is answered. */
export abstract class CustomLoginActions extends BaseLoginScreen<
  CustomLoginProps,
  CustomLoginState
> {
  /**
   * The first authenticator of the settings; customLogin gets undefined when there is none.
   */
  private readonly authenticator?: string;
  /** A phone sign-in may report its token more than once. */
  private hasFirebaseToken = false;
  /** Not the same as authenticating, which a phone sign-in reports of its own steps before. */
  private isLoginRunning = false;

  /**
   * The inputs are worked out here once, so a later change of the definition or of the carried
   * login doesn't reach them.
   */
  constructor(props: CustomLoginProps) {
    super(props);
    this.authenticator = props.authExtensionSettings?.authenticators?.[0]?.name;
    this.state = {
      ...this.state,
      inputs: getInitialInputs(getCurrentDefinition(props), props.login),
      areTermsShown: false,
    };
  }

  setInput(stateKey: string, field: string, value: string) {
    this.setState(({ inputs }) => ({
      inputs: { ...inputs, [stateKey]: { ...inputs[stateKey], [field]: value } },
    }));
  }

  hideTerms() {
    this.setState({ areTermsShown: false });
  }

  /**
   * An empty field is reported first, so the terms appear only for a login that could be sent.
   */
  handleLoginPress(isTosRequired: boolean) {
    if (isIncomplete(this.state.inputs.login)) {
      Alert.alert(
        I18n.t(ext('customLoginScreen.emptyFieldsTitle')),
        I18n.t(ext('customLoginScreen.emptyFieldsText')),
      );
    } else if (isTosRequired) this.setState({ areTermsShown: true });
    else this.performLogin();
  }

  acceptTerms() {
    this.performLogin();
  }

  /** Logs in with the customer's data, or with a token that the query describes. */
  async performLogin(query?: Record<string, unknown>, login = this.state.inputs.login) {
    // The flag is set before the first await, so a second call in the same tick already finds it.
    // A failure clears it, a success leaves it set.
    if (this.isLoginRunning) return;
    this.isLoginRunning = true;
    // The login is stored because openRegistration reads it from the state, and a token login
    // didn't come from there.
    this.setState(({ inputs }) => ({
      inputs: { ...inputs, login },
      isAuthenticating: true,
      areTermsShown: false,
    }));
    const { loginWithConfig, customLogin } = this.props.actions;
    try {
      // A query, even an empty object, selects loginWithConfig; without one the data goes to the
      // customer's authenticator.
      await (query ? loginWithConfig(login, query) : customLogin(this.authenticator, login));
    } catch (failure) {
      this.isLoginRunning = false;
      this.handleRefusal(failure, login);
      return;
    }
    this.finishLogin();
  }

  private handleRefusal(failure: unknown, login: LoginRecord) {
    // Lets a new phone token through after a failed attempt; otherwise logInWithFirebase would
    // ignore it.
    this.hasFirebaseToken = false;
    this.setIsAuthenticating(false);
    const code = getRefusalCode(failure) ?? '';
    // With screens { USER_DOES_NOT_EXIST: 'join' }, that code opens the definition stored under
    // 'join'. The alerts further down are read from the main definition instead.
    const nextScreen = getCurrentDefinition(this.props).screens?.[code];
    if (nextScreen) {
      // These come back as props of the next screen, whose constructor carries `login` on into its
      // own inputs.
      const params = {
        login,
        onLoginSuccess: this.props.onLoginSuccess,
        customLoginScreenKey: nextScreen,
        isInAppStack: true,
      };
      NavigationStacks.openStack(NAV_APP_SCREENS_STACK, params, ext('CustomLoginScreen'));
      return;
    }
    const buttons = getMainDefinition(this.props).alerts?.[code]?.actions?.map(({ text, url }) => ({
      text,
      // A button without a url just closes the alert.
      onPress: () => url && openURL(url),
    }));
    Alert.alert(
      getErrorTitle(failure, errorTitles),
      getErrorMessage(failure, errorMessages),
      buttons ?? [{ text: 'OK' }],
    );
  }

  openRegistration(params: LoginRecord = {}) {
    // Empty fields are dropped so that they don't overwrite the backend's params: { city: 'Bonn' }
    // with a typed city of '' stays 'Bonn'.
    const filled = Object.entries(this.state.inputs.login).filter(([, value]) => value !== '');
    navigateTo(this.props.registerScreen, {
      customLoginConfig: { ...params, ...Object.fromEntries(filled) },
      onRegisterSuccess: this.props.onLoginSuccess,
    });
  }

  openWebPage(url: string) {
    const params = { url, ignoreLoginProtection: true, showNavigationToolbar: true };
    NavigationStacks.openStack(NAV_APP_SCREENS_STACK, params, webViewExt('WebViewWithShareScreen'));
  }

  /** Leaves all follow-up screens at once. */
  navigateBackAndReset() {
    NavigationStacks.closeStack(NAV_APP_SCREENS_STACK);
    // The phone extension may not be installed, hence the check before the call.
    const resetLogin = getExtension('marivo.firebase-phone-auth')?.resetLogin;
    if (typeof resetLogin === 'function') resetLogin();
  }

  /**
   * A url beats the action, so an entry with both just opens the page. The terms are required
   * unless require_tos is false, and an unknown action does nothing.
   */
  handleButtonPress({ url, action, require_tos: isTosRequired = true, params }: CustomComponent) {
    if (url) this.openWebPage(url);
    else if (action === 'login') this.handleLoginPress(isTosRequired);
    else if (action === 'login-finish') this.openRegistration(params);
    else if (action === 'login-reset') this.navigateBackAndReset();
  }

  /**
   * Without a query the token goes through customLogin, with one through loginWithConfig.
   */
  logInWithFirebase(idToken: string, phoneNumber: string | undefined, query?: object) {
    if (this.hasFirebaseToken) return;
    this.hasFirebaseToken = true;
    this.performLogin(query as Record<string, unknown> | undefined, {
      firebase_token: idToken,
      phone_number: phoneNumber,
    });
  }

  finishWithPhoneAuthTokenReceived(token: string, isRegistrationAllowed?: boolean) {
    // login_only is sent unless registration is explicitly allowed, so a missing second argument
    // also means login only.
    const query = { auth_method: 'sms_login', ...(!isRegistrationAllowed && { login_only: true }) };
    this.performLogin(query, { pelnova_auth_token: token });
  }
}

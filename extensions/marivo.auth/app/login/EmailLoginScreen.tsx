/*
 * Logs a member in with e-mail address and password, and offers the other ways in around the form.
 * The typed texts live in this class's state; EmailForm shows them and calls performLogin, which
 * runs the login action and then finishes, shows an alert or moves on to the code step. While the
 * login runs, a spinner replaces the whole screen. The showNewDesign prop chooses between two
 * orders of the same building blocks.
 */
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { getStatusCode } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import {
  Alert,
  Divider,
  getTestProps,
  KeyboardAwareScrollView,
  Screen,
  Spinner,
  Text,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { loginRequired } from '../guard/loginRequired';
import { errorMessages, errorTitles } from '../services/errorTexts';
import { BaseLoginScreen } from './BaseLoginScreen';
import { connectLoginScreen } from './connectLoginScreen';
import { EmailForm } from './EmailForm';
import { login } from './login';
import { TextLink } from './TextLink';
import type { LoginScreenProps, LoginScreenState } from './types';

interface Props extends LoginScreenProps {
  /** The form first, and below it buttons that all look alike. */
  showNewDesign?: boolean;
}

/**
 * Kept here and not in the form, because the spinner unmounts the form. After a failed login the
 * fields come back filled.
 */
interface State extends LoginScreenState {
  username: string;
  password: string;
}

/** Keeps the password and the button in sight while the keyboard is open. */
const BELOW_INPUT = 130;

const text = textsOf(ext());

/**
 * Takes a thrown error as well as a bare code such as 'EMPTY_FIELDS'; both go through the same
 * lookup of title and message.
 */
const showFailure = (failure: unknown) =>
  Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages));

class EmailLoginScreenView extends BaseLoginScreen<Props, State> {
  constructor(props: Props) {
    super(props);
    // The spread keeps the fields that the base class has put into the state; without it they
    // would be lost.
    this.state = { ...this.state, username: '', password: '' };
  }

  async performLogin() {
    const { username, password, isAuthenticating } = this.state;
    // A further press is dropped once the state says that a login is running.
    if (isAuthenticating) return;
    if (!username || !password) {
      showFailure('EMPTY_FIELDS');
      return;
    }
    this.setIsAuthenticating(true);
    try {
      await this.props.actions.login(username, password, false);
    } catch (failure) {
      // The flag must fall before anything else happens, since render shows nothing but the
      // spinner while it is set. On success it is left to finishLogin, so the form does not flash
      // up in between.
      this.setIsAuthenticating(false);
      // This code is no error for the member: the login wants a code sent by e-mail as well, so
      // the next screen opens in place of an alert.
      if (getStatusCode(failure) === 'REQUEST_EMAIL_OTP') this.openCodeStep();
      else showFailure(failure);
      return;
    }
    this.finishLogin();
  }

  /**
   * The typed address goes along, so the member need not enter it again.
   */
  private openCodeStep() {
    navigateTo(ext('OTPScreen'), {
      verifyOnly: true,
      preventEmailEdit: true,
      loginOnly: true,
      preFilledEmail: this.state.username,
    });
  }

  /**
   * The reset screen takes username as the first value of its e-mail field; it may still be empty
   * here.
   */
  openPasswordResetScreen() {
    navigateTo(ext('PasswordResetScreen'), { username: this.state.username });
  }

  override renderLoginComponent() {
    return (
      <EmailForm
        username={this.state.username}
        password={this.state.password}
        onUsernameChange={(username) => this.setState({ username })}
        onPasswordChange={(password) => this.setState({ password })}
        onSubmit={this.performLogin}
        isFloating={this.props.showNewDesign === true}
        inputStyle={this.props.style.textInputStyle}
      />
    );
  }

  /**
   * Without a reset address in the app settings there is no link at all.
   */
  renderPasswordResetButton() {
    return this.props.appSettings.password_reset_url ? (
      <TextLink
        textKey="emailLoginScreen.forgotPasswordText"
        onPress={this.openPasswordResetScreen}
        testID="button.forgotPassword"
      />
    ) : null;
  }

  /**
   * Separates the form from the other ways in, so it appears only if at least one of them does.
   * Phone login counts only in the new design, because the default layout never draws it. With
   * phone login as the sole extra, the new layout has a divider and the default one has none. The
   * lines and the text share the row as 35, 30 and 35 parts.
   */
  renderSocialLoginDivider() {
    const isShown =
      this.shouldRenderFacebookLogin() ||
      this.shouldRenderAppleLogin() ||
      this.shouldRenderGoogleSigninButton() ||
      (this.props.showNewDesign && this.shouldRenderFirebasePhoneAuthButton());
    if (!isShown) return null;
    const line = (
      <View style={{ flex: 35 }}>
        <Divider styleName="line" />
      </View>
    );
    return (
      <>
        <View styleName="horizontal v-center md-gutter-horizontal">
          {line}
          <View style={{ flex: 30 }}>
            <Text styleName="h-center">{text('emailLoginScreen.orDivider')}</Text>
          </View>
          {line}
        </View>
        <Divider />
      </>
    );
  }

  /**
   * The divider stands between the two groups in both layouts. Here the inline controls come first
   * and the form follows; the new layout turns this round and uses the floating variants.
   */
  renderDefaultLayout() {
    return (
      <>
        {this.renderFacebookLogin()}
        {this.renderAppleLogin()}
        {this.renderGoogleSigninButton()}
        {this.renderSocialLoginDivider()}
        {this.renderLoginComponent()}
        {this.renderPasswordResetButton()}
      </>
    );
  }

  renderNewScreenLayout() {
    return (
      <>
        {this.renderLoginComponent()}
        {this.renderPasswordResetButton()}
        {this.renderSocialLoginDivider()}
        <View style={this.props.style.floatingButtons}>
          {this.renderFloatingFacebookLogin()}
          {this.renderFloatingAppleLogin()}
          {this.renderFloatingGoogleSigninButton()}
          {this.renderFloatingFirebasePhoneAuthButton()}
        </View>
      </>
    );
  }

  override renderContent() {
    return this.props.showNewDesign ? this.renderNewScreenLayout() : this.renderDefaultLayout();
  }

  /**
   * The base render is replaced completely, so the spinner, the scroll view and the call to
   * renderContent all have to be here.
   */
  override render() {
    if (this.state.isAuthenticating) {
      return (
        <Screen styleName="center">
          <Spinner />
        </Screen>
      );
    }
    return (
      <Screen {...getTestProps('screen.login.email')}>
        <KeyboardAwareScrollView extraScrollHeight={BELOW_INPUT} {...getTestProps('scrollView')}>
          <Divider />
          {this.renderContent()}
          <Divider />
        </KeyboardAwareScrollView>
      </Screen>
    );
  }
}

/** Login with e-mail address and password. */
export const EmailLoginScreen = loginRequired(
  connectLoginScreen('EmailLoginScreen', EmailLoginScreenView, { login }),
  false,
);

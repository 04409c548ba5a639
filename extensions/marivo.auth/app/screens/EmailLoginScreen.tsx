import { connect } from 'react-redux';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/errorTexts';
import { getTestProps } from '~/extensions/marivo.pelnova/app/services/getTestProps';
import { getStatusCode } from '~/extensions/marivo.pelnova/app/services/responses';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import {
  Alert,
  connectStyle,
  Divider,
  KeyboardAwareScrollView,
  Screen,
  Spinner,
  Text,
  TextInput,
  Touchable,
  View,
} from '~/platform/kit';
import { loginRequired } from '../components/loginRequired';
import { ext } from '../const';
import { BaseLoginScreen } from '../login/BaseLoginScreen';
import type { LoginScreenProps, LoginScreenState } from '../login/types';
import { errorMessages, errorTitles } from '../services/errorTexts';
import { login } from '../services/login';

interface Props extends LoginScreenProps {
  /** The form first, and below it buttons that all look alike. */
  showNewDesign?: boolean;
}

interface State extends LoginScreenState {
  username: string;
  password: string;
}

/** Keeps the password and the button in sight while the keyboard is open. */
const BELOW_INPUT = 130;

const text = (key: string) => I18n.t(ext(key));

const showFailure = (failure: unknown) =>
  Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages));

class EmailLoginScreenView extends BaseLoginScreen<Props, State> {
  constructor(props: Props) {
    super(props);
    this.state = { ...this.state, username: '', password: '' };
  }

  async performLogin() {
    const { username, password, isAuthenticating } = this.state;
    if (isAuthenticating) return;
    if (!username || !password) {
      showFailure('EMPTY_FIELDS');
      return;
    }
    this.setIsAuthenticating(true);
    try {
      await this.props.actions.login(username, password, false);
    } catch (failure) {
      this.setIsAuthenticating(false);
      if (getStatusCode(failure) === 'REQUEST_EMAIL_OTP') this.openCodeStep();
      else showFailure(failure);
      return;
    }
    this.finishLogin();
  }

  private openCodeStep() {
    navigateTo(ext('OTPScreen'), {
      verifyOnly: true,
      preventEmailEdit: true,
      loginOnly: true,
      preFilledEmail: this.state.username,
    });
  }

  openPasswordResetScreen() {
    navigateTo(ext('PasswordResetScreen'), { username: this.state.username });
  }

  override renderLoginComponent() {
    const { showNewDesign = false, style } = this.props;
    const { username, password } = this.state;
    const inputProps = {
      autoCapitalize: 'none',
      autoCorrect: false,
      returnKeyType: 'done',
    } as const;
    return (
      <View>
        <Divider styleName="line" />
        <TextInput
          {...style.textInputStyle}
          {...inputProps}
          autoFocus
          autoComplete="email"
          keyboardType="email-address"
          placeholder={text('emailLoginScreen.placeholderEmail')}
          value={username}
          onChangeText={(value) => this.setState({ username: value })}
          {...getTestProps('auth.input.email')}
        />
        <Divider styleName="line" />
        <TextInput
          {...style.textInputStyle}
          {...inputProps}
          secureTextEntry
          autoComplete="current-password"
          placeholder={text('emailLoginScreen.placeholderPassword')}
          value={password}
          onChangeText={(value) => this.setState({ password: value })}
          {...getTestProps('auth.input.password')}
        />
        <Divider styleName="line" />
        <Divider />
        <PelnaButton
          iconName="email_login"
          defaultIcon="email"
          styleName={showNewDesign ? 'general lg-pelna-button' : 'general md-pelna-button'}
          floatingIcon={showNewDesign}
          onPress={this.performLogin}
          {...getTestProps('auth.input.login')}
        >
          <Text>{text('loginButtonText')}</Text>
        </PelnaButton>
      </View>
    );
  }

  renderPasswordResetButton() {
    if (!this.props.appSettings.password_reset_url) return null;
    return (
      <Touchable
        styleName="md-gutter-vertical"
        onPress={this.openPasswordResetScreen}
        {...getTestProps('button.forgotPassword')}
      >
        <Text styleName="h-center">{text('emailLoginScreen.forgotPasswordText')}</Text>
      </Touchable>
    );
  }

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
  connect(
    BaseLoginScreen.createMapStateToProps(),
    BaseLoginScreen.createMapDispatchToProps({ login }),
  )(connectStyle(ext('EmailLoginScreen'))(EmailLoginScreenView) as any),
  false,
);

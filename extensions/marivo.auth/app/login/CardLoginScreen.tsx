/*
 * Draws a start page with a logo, an info text, a button to the e-mail login, a register button
 * and the licence link. Nobody is logged in here: the e-mail button navigates to EmailLoginScreen
 * and passes the onLoginSuccess prop along. The settings decide whether the e-mail part and the
 * register button appear. What is not overridden comes from BaseLoginScreen, while
 * connectLoginScreen supplies the props and the style.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { getApplicationName } from '~/platform/device/info';
import { getTestProps, ScalableImage, ScrollView, Text, View } from '~/platform/kit';
import logo from '../assets/images/wendrik_logo.png';
import { LicenseLink } from '../components/withShowLicenseLink';
import { ext } from '../const';
import { loginRequired } from '../guard/loginRequired';
import { BaseLoginScreen } from './BaseLoginScreen';
import { connectLoginScreen } from './connectLoginScreen';

const text = textsOf(ext());

class CardLoginScreenView extends BaseLoginScreen {
  protected override setHeader() {
    super.setHeader(false);
  }

  /**
   * The callback has to travel as a parameter because the login ends on the other screen. With
   * showNewDesign that screen puts its form first and the floating buttons below it.
   */
  override openEmailLoginScreen() {
    const { onLoginSuccess } = this.props;
    navigateTo(ext('EmailLoginScreen'), { onLoginSuccess, showNewDesign: true });
  }

  override renderOnboardingIntroSlider() {
    return super.renderOnboardingIntroSlider('buttons');
  }

  override renderLoginComponent() {
    const { settings, style } = this.props;
    // Only an explicit false hides this part. If providers, email or enabled is missing, the
    // comparison sees undefined and the button stays. The two texts around the button vanish with
    // it, so no lone "or" remains.
    if (settings.providers?.email?.enabled === false) return null;
    return (
      <View styleName="vertical stretch">
        <Text style={style.text}>{text('loginScreen.alreadyHaveAnAccount')}</Text>
        <PelnaButton
          styleName="general lg-pelna-button"
          floatingIcon
          defaultIcon="email"
          iconStyle={style.loginButtonText}
          buttonStyle={style.loginButton}
          onPress={this.openEmailLoginScreen}
          {...getTestProps('auth.emailLoginButton')}
        >
          <Text style={style.loginButtonText}>{text('loginButtonText')}</Text>
        </PelnaButton>
        <Text style={style.text}>{text('loginScreen.loginOr')}</Text>
      </View>
    );
  }

  override renderRegisterButton() {
    const { settings, style } = this.props;
    // The default is the reverse of the e-mail button's: a missing signupEnabled hides
    // registration, and only true shows it.
    if (settings.signupEnabled !== true) return null;
    return (
      <PelnaButton
        styleName="general lg-pelna-button"
        floatingIcon
        iconName="register"
        defaultIcon="email"
        iconStyle={style.registerButtonText}
        buttonStyle={style.registerButton}
        onPress={this.openRegisterScreen}
        {...getTestProps('auth.registerButton')}
      >
        <Text style={style.registerButtonText}>{text('registerButtonText')}</Text>
      </PelnaButton>
    );
  }

  override renderContent() {
    const { style } = this.props;
    // The logo's wrapper is one accessible heading labelled with the app's name, so a screen
    // reader has a name to read in place of the picture.
    return (
      <ScrollView style={style.screen} contentContainerStyle={style.content}>
        <View styleName="h-center" accessible role="heading" aria-label={getApplicationName()}>
          <ScalableImage source={logo} width={style.logo.width} />
        </View>
        <Text style={style.text}>{text('cardLoginScreen.infoText')}</Text>
        {this.renderLoginComponent()}
        {this.renderRegisterButton()}
        <LicenseLink style={style.licenseLink} />
      </ScrollView>
    );
  }
}

/** The start of an app that is first of all a customer card. */
export const CardLoginScreen = loginRequired(
  connectLoginScreen('CardLoginScreen', CardLoginScreenView),
  false,
);

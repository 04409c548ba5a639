/*
 * Stacks the intro, the inline sign-in controls, the register and login parts, the language button
 * and the licence link in one scroll view. The class only fixes their order; the inherited render
 * methods decide whether each control appears.
 */
import { Divider, getTestProps, ScrollView } from '~/platform/kit';
import { withShowLicenseLink } from '../components/withShowLicenseLink';
import { loginRequired } from '../guard/loginRequired';
import { BaseLoginScreen } from './BaseLoginScreen';
import { connectLoginScreen } from './connectLoginScreen';

class LoginScreenView extends BaseLoginScreen {
  /**
   * The licence link arrives as an optional function prop, and the optional call skips it when
   * absent.
   */
  override renderContent() {
    return (
      <ScrollView {...getTestProps('loginScrollView')}>
        {this.renderIntro()}
        <Divider />
        {this.renderFacebookLogin()}
        {this.renderAppleLogin()}
        {this.renderGoogleSigninButton()}
        {this.renderFirebasePhoneAuthButton()}
        {this.renderOAuthLogin()}
        {this.renderOtpButton()}
        {this.renderRegisterButton()}
        {this.renderLoginComponent()}
        {this.renderLanguageButton()}
        {this.props.showLicenseLink?.()}
      </ScrollView>
    );
  }
}

/** The app's login screen when the settings name no other. */
export const LoginScreen = loginRequired(
  withShowLicenseLink(connectLoginScreen('LoginScreen', LoginScreenView)),
  false,
);

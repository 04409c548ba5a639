/*
 * Draws a login screen from a definition that the backend sends, and a follow-up screen in the
 * same way. The definition's list of components is walked in order, and each entry's type selects
 * a renderer from a table. Inputs read and write the state that CustomLoginActions holds, and
 * buttons call its methods, which do the actual login. The exported component wraps the connected
 * view and gives it the follow-up screen's key.
 */
import { Fragment, type ReactNode } from 'react';
import { BackButtonHandler } from '~/extensions/trellik.navigation/app/components/BackButtonHandler';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { ImageBackground, KeyboardAwareScrollView } from '~/platform/kit';
import { TOSModal } from '../../components/TOSModal';
import { withShowLicenseLink } from '../../components/withShowLicenseLink';
import { ext } from '../../const';
import { loginRequired } from '../../guard/loginRequired';
import { connectLoginScreen } from '../connectLoginScreen';
import { customLogin, loginWithConfig } from '../login';
import { getControl } from '../signInMethods';
import { TextLink } from '../TextLink';
import { CustomButton } from './CustomButton';
import {
  CustomDateInput,
  CustomDivider,
  CustomGutter,
  CustomImage,
  CustomInput,
  CustomLink,
  CustomSectionHeader,
  CustomText,
} from './CustomElements';
import { CustomLoginActions } from './CustomLoginActions';
import { getCurrentDefinition, getMainDefinition, isIncomplete } from './definition';
import type { CustomComponent } from './types';

/**
 * The key is the entry's position in the list.
 */
type Renderer = (component: CustomComponent, key: number) => ReactNode;

/**
 * Passed on by the newer Firebase button; its presence is what makes performLogin choose
 * loginWithConfig over customLogin.
 */
const FIREBASE_QUERY = { auth_method: 'firebase', login_only: true };

class CustomLoginScreenView extends CustomLoginActions {
  /**
   * The header follows the main definition even on a follow-up screen, whose own
   * hide_navigation_bar is not read.
   */
  override componentDidMount() {
    this.checkForOnboarding();
    this.setHeader(getMainDefinition(this.props).hide_navigation_bar !== true);
  }

  /**
   * A follow-up screen lives in a stack of its own, so leaving it means closing that stack, not
   * what the base screen does.
   */
  override leave() {
    if (this.props.isInAppStack) this.navigateBackAndReset();
    else super.leave();
  }

  /**
   * Maps a component's type to its drawing. The arrow functions read props and state when they are
   * called, so the table can be built once per screen and still draw current values.
   */
  private readonly renderers: Record<string, Renderer> = {
    input: (component, key) => (
      <CustomInput
        key={key}
        component={component}
        {...this.getInput(component)}
        style={this.props.style}
      />
    ),
    'date-picker': (component, key) => (
      <CustomDateInput key={key} component={component} {...this.getInput(component)} />
    ),
    button: (component, key) => this.renderButton(component, key),
    text: (component, key) => <CustomText key={key} component={component} />,
    image: (component, key) => <CustomImage key={key} component={component} />,
    // A link without a url is still drawn, but a press on it does nothing.
    link: (component, key) => (
      <CustomLink
        key={key}
        component={component}
        onPress={() => component.url && this.openWebPage(component.url)}
      />
    ),
    divider: (component, key) => <CustomDivider key={key} component={component} />,
    gutter: (component, key) => <CustomGutter key={key} component={component} />,
    'section-header': (component, key) => <CustomSectionHeader key={key} component={component} />,
    'password-reset': (_component, key) =>
      this.props.appSettings.password_reset_url ? (
        <TextLink
          key={key}
          textKey="emailLoginScreen.forgotPasswordText"
          onPress={() => navigateTo(ext('PasswordResetScreen'))}
          testID="button.forgotPassword"
        />
      ) : null,
    // The entry contributes just its style; the link comes from the showLicenseLink prop and is
    // left out when that is absent.
    license: ({ style }, key) => (
      <Fragment key={key}>{this.props.showLicenseLink?.(style)}</Fragment>
    ),
    'email-register-button': (component, key) => this.renderRegisterButton(component, key),
    'login-component': (_component, key) => this.renderLoginComponent(key),
    'language-picker': (_component, key) => this.renderLanguageButton(key),
    'apple-login': (_component, key) => this.renderAppleLogin(key),
    'facebook-login': (_component, key) => this.renderFacebookLogin(key),
    'google-sign-in': (_component, key) => this.renderGoogleSigninButton(key),
  };

  /** Nothing for a type that nobody knows. */
  private renderComponent(component: CustomComponent, key: number) {
    // The type comes from the backend, so only the table's own keys count: a plain lookup of
    // "constructor" would find an inherited function and call it. A missing type becomes '' and
    // draws nothing.
    const { type = '' } = component;
    return Object.hasOwn(this.renderers, type) ? this.renderers[type](component, key) : null;
  }

  /**
   * Ties an input to its place in the state: state-key "login" with value "card" reads and writes
   * inputs.login.card. The fallback to '' keeps the field controlled before anything is stored.
   * Without a state key, the text lands under '' and is not part of the login that is sent.
   */
  private getInput({ 'state-key': stateKey = '', value: field = '' }: CustomComponent) {
    return {
      value: this.state.inputs[stateKey]?.[field] ?? '',
      onChange: (value: string) => this.setInput(stateKey, field, value),
    };
  }

  /**
   * Phone sign-ins bring their own controls, which deliver a token; the other actions share one
   * plain button, and handleButtonPress decides what a press does.
   */
  private renderButton(component: CustomComponent, key: number) {
    switch (component.action) {
      case 'firebase-phone-auth':
        return this.renderFirebaseButton(component, key);
      case 'firebase-phone-auth-new':
        return this.renderFirebaseButton(component, key, FIREBASE_QUERY);
      case 'sms-login': {
        const { finishWithPhoneAuthTokenReceived } = this;
        // The callback is added after the entry's props, so a prop of the same name from the
        // backend can't replace it.
        const props = { ...component.props, finishWithPhoneAuthTokenReceived };
        return this.renderSMSLoginButton({ ...component, props }, key);
      }
      default:
        return (
          <CustomButton
            key={key}
            component={component}
            isIncomplete={isIncomplete(this.state.inputs.login)}
            onPress={() => this.handleButtonPress(component)}
          />
        );
    }
  }

  /**
   * Draws nothing when the phone extension offers no such control. The control reports its own
   * progress through setIsAuthenticating, which is why performLogin keeps a separate flag for a
   * running login.
   */
  private renderFirebaseButton(component: CustomComponent, key: number, query?: object) {
    const Button = getControl('marivo.firebase-phone-auth', 'FirebasePhoneAuthButton');
    if (!Button) return null;
    return (
      <Button
        key={key}
        buttonTitle={component.text}
        defaultIcon={component.defaultIcon}
        iconName={component.iconName}
        setIsAuthenticating={this.setIsAuthenticating}
        onFirebaseIdTokenReceived={(user: { phoneNumber?: string }, idToken: string) =>
          this.logInWithFirebase(idToken, user.phoneNumber, query)
        }
      />
    );
  }

  /**
   * The current definition may be empty, so the components default to none and the intro is shown
   * unless render_intro is false.
   */
  override renderContent() {
    const {
      components = [],
      render_intro: hasIntro = true,
      containerStyle,
      background_image: background,
    } = getCurrentDefinition(this.props);
    // Built once and placed below either with or without a background image.
    const content = (
      <KeyboardAwareScrollView contentContainerStyle={containerStyle}>
        {hasIntro ? this.renderIntro() : null}
        {components.map((component, index) => this.renderComponent(component, index))}
      </KeyboardAwareScrollView>
    );
    // The device's back button is taken over just on a follow-up screen that may be left; there it
    // closes the whole stack instead of going back one screen.
    return (
      <>
        {this.props.isInAppStack && this.canLeave() ? (
          <BackButtonHandler onPress={this.navigateBackAndReset} />
        ) : null}
        <TOSModal
          visible={this.state.areTermsShown}
          onAccept={this.acceptTerms}
          onReject={this.hideTerms}
        />
        {background ? (
          <ImageBackground source={{ uri: background }} resizeMode="cover" style={{ flex: 1 }}>
            {content}
          </ImageBackground>
        ) : (
          content
        )}
      </>
    );
  }
}

/**
 * The view reads its definition into the state in the constructor, so a different follow-up key
 * must mount a new view; with the old one the inputs would still be those of the screen before.
 */
const ConnectedScreen = withShowLicenseLink(
  connectLoginScreen('CustomLoginScreen', CustomLoginScreenView, { customLogin, loginWithConfig }),
);

/** A login that the backend defines. A follow-up screen that leads to another one starts afresh. */
export const CustomLoginScreen = loginRequired(
  (props: ScreenProps) => (
    <ConnectedScreen key={getRouteParams(props).customLoginScreenKey} {...props} />
  ),
  false,
);

/*
 * Gives a login screen its frame and leaves the content to subclasses. Mounting sets the header
 * and starts the check for the onboarding, which updates repeat until the settings are in. An
 * update that finds a valid, logged-in member on the focused screen leads into the app;
 * `finishLogin` reaches the same `enterApp` by a shorter way. Two private flags keep the check and
 * the entry from happening twice, while the React state decides whether a bare screen, the loading
 * state, the slides or the content is drawn.
 */
import type { ReactNode } from 'react';
import { FullScreenModalWrapper } from '~/extensions/marivo.pelnova/app/components/FullScreenModalWrapper';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaIntroSlider } from '~/extensions/marivo.pelnova/app/components/PelnaIntroSlider';
import { toFailure } from '~/extensions/marivo.pelnova/app/services/requests/Failure';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { HeaderBackButton } from '~/extensions/trellik.navigation/app/components/header/HeaderBackButton';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { getApplicationName } from '~/platform/device/info';
import { afterInteractions } from '~/platform/device/interactions';
import AsyncStorage from '~/platform/device/storage';
import { Alert, getTestProps, Screen, Text, Touchable, View } from '~/platform/kit';
import { isFirstLoad, isInitialized } from '~/platform/resource-store';
import { ext } from '../const';
import { MemberLoading } from '../guard/MemberLoading';
import { isUserValid } from '../state/selectors';
import { createMapDispatchToProps, createMapStateToProps } from './createMapStateToProps';
import { LoginIntro } from './LoginIntro';
import { loginSettled } from './login';
import { SignInControls, toKey } from './SignInControls';
import { TextLink } from './TextLink';
import type {
  ComponentDefinition,
  LoginScreenProps,
  LoginScreenState,
  SignInProvider,
} from './types';

/** Spelt so on the devices of all members. */
const ONBOARDING_SHOWN_KEY = 'onbaordingShown';
/**
 * In milliseconds: the slides open first, and the content is rendered beneath them this much
 * later.
 */
const CONTENT_DELAY = 500;
const HAND_OVER_DELAY = 500;

const FADE_OUT = {
  animationIn: 'fadeIn',
  animationInTiming: 0,
  animationOut: 'fadeOut',
  animationOutTiming: 600,
} as const;

const text = textsOf(ext());

/**
 * What every login screen shares: the onboarding of a first start, the loading state, the way into
 * the app after a login and the alert after a failed one. A screen brings its own `renderContent`.
 */
export abstract class BaseLoginScreen<
  Props extends LoginScreenProps = LoginScreenProps,
  State extends LoginScreenState = LoginScreenState,
> extends SignInControls<Props, State> {
  static createMapStateToProps = createMapStateToProps;
  static createMapDispatchToProps = createMapDispatchToProps;

  /**
   * Fields and not state, because they must hold at once and shouldn't cause a render; `setState`
   * may take effect later.
   */
  private checkedForOnboarding = false;
  private hasEntered = false;

  constructor(props: Props) {
    super(props);
    // Methods such as `leave`, `enterApp` and `closeOnboarding` are handed on as bare callbacks
    // and would lose `this` without it.
    bindMethods(this);
    // `shouldShowOnboarding` is left undefined until the check has decided; `render` draws a bare
    // screen for that long.
    this.state = { isAuthenticating: false, shouldShowContent: false } as State;
  }

  abstract renderContent(): ReactNode;

  override componentDidMount() {
    this.setHeader();
    this.props.actions.setLoginScreenShown();
    this.checkForOnboarding();
  }

  /** A login that can't be left has what the menu draws in its place; it may be the only way out. */
  protected setHeader(isShown = true) {
    const drawBackButton = (props: object) => <HeaderBackButton {...props} onPress={this.leave} />;
    // `needsHeader` outweighs the argument: `setHeader(false)` still shows the header when the
    // login was opened over a drawer, whose button sits there.
    this.props.navigation.setOptions({
      // Seen where the header has no picture.
      title: getApplicationName(),
      headerShown: isShown || this.props.needsHeader === true,
      ...(this.canLeave() && { headerLeft: drawBackButton }),
    });
  }

  /**
   * A login opened by the guard passes `canGoBack: false` and so gets no back button from here.
   * Without that parameter the navigation alone decides.
   */
  protected canLeave(): boolean {
    const { canGoBack = true, navigation } = this.props;
    return canGoBack && navigation.canGoBack();
  }

  protected leave() {
    this.props.navigation.goBack();
  }

  override componentDidUpdate() {
    this.checkForOnboarding();
    const { navigation, isUserAuthenticated, user } = this.props;
    // The token can be there before the record, so both are asked for. The focus keeps a login
    // screen that lies beneath another one from leading into the app as well.
    if (!this.hasEntered && isUserAuthenticated && isUserValid(user) && navigation.isFocused()) {
      this.handOver();
    }
  }

  /** Leads into the app however the member has become logged in, once the login has held. */
  private async handOver() {
    await loginSettled();
    // Props are read afresh after the wait: a login that was undone in the meantime leaves the
    // member here.
    if (!this.props.isUserAuthenticated) return;
    // Several updates may get this far before the first timer fires; the flag in `enterApp` lets
    // just one through.
    afterInteractions(() => setTimeout(this.enterApp, HAND_OVER_DELAY));
  }

  /** Once: a second call would open again what the account needs, over what the member has entered. */
  enterApp() {
    if (this.hasEntered) return;
    this.hasEntered = true;
    this.props.onLoginSuccess?.();
  }

  async checkForOnboarding() {
    const { appSettings, extensionSettingsLoading, hasSettings, onboardingSlides } = this.props;
    const isWaiting = !isInitialized(appSettings) || extensionSettingsLoading;
    if (this.checkedForOnboarding || isWaiting) return;
    // Set before the first `await`, or an update during the read from storage would start a second
    // check.
    this.checkedForOnboarding = true;
    const showContent = () =>
      this.setState({ shouldShowContent: true, shouldShowOnboarding: false });
    try {
      // A failed read is treated like an onboarding already shown, so trouble with the storage
      // doesn't keep anybody from the login.
      if (await AsyncStorage.getItem(ONBOARDING_SHOWN_KEY)) return showContent();
    } catch (error) {
      console.warn('Whether the onboarding was shown could not be read', error);
      return showContent();
    }
    if (onboardingSlides.length > 0) {
      this.setState({ shouldShowOnboarding: true });
      setTimeout(() => this.setState({ shouldShowContent: true }), CONTENT_DELAY);
    } else showContent();
    // Without settings nobody knows of any slides: the next login screen looks again.
    if (!hasSettings) return;
    // Stored even if there were no slides, provided the settings were there: slides added later
    // don't show on this device.
    AsyncStorage.setItem(ONBOARDING_SHOWN_KEY, '1').catch((error) =>
      console.warn('The onboarding will show again', error),
    );
  }

  closeOnboarding() {
    // Must be false and not undefined, which would bring back the bare screen.
    this.setState({ shouldShowOnboarding: false });
  }

  setIsAuthenticating(isAuthenticating: boolean) {
    this.setState({ isAuthenticating });
  }

  /**
   * Skips the wait for `loginSettled` and the extra delay of `handOver`. Whichever of the two
   * comes first enters; the other finds the flag set.
   */
  finishLogin() {
    afterInteractions(this.enterApp);
  }

  handleLoginFailed(error?: unknown, provider: SignInProvider = '') {
    // Comes first so that the controls are back in place behind the alert.
    this.setIsAuthenticating(false);
    // A single error code gets texts of its own, and only for a known provider: 'google' leads to
    // `loginScreen.google.title`, while a call without a provider falls back to the general title.
    if (toFailure(error).payload?.response?.data?.code !== 'REGISTRATION_METHOD_DISABLED') {
      Alert.alert(text('loginScreen.loginFailedTitle'), text('loginScreen.loginFailedMessage'));
      return;
    }
    const isKnown = ['facebook', 'google', 'apple'].includes(provider);
    Alert.alert(
      text(isKnown ? `loginScreen.${provider}.title` : 'loginScreen.loginFailedTitle'),
      text(isKnown ? `loginScreen.${provider}.message` : 'loginScreen.loginFailedMessage'),
      [
        {
          text: text('loginScreen.disabledSocailRegistrationConfirm'),
          // Back to the other ways in; the app's first login screen has them itself.
          onPress: () => this.canLeave() && this.leave(),
        },
      ],
    );
  }

  /**
   * A logged-in member counts as loading, so the content doesn't flash up between the login and
   * the entry into the app. The slides are hidden during that time too, as `render` draws them in
   * the other branch.
   */
  isLoading() {
    const { isUserAuthenticated, customUserFields, appSettings, extensionSettingsLoading } =
      this.props;
    return (
      this.state.isAuthenticating ||
      isUserAuthenticated ||
      isFirstLoad(customUserFields) ||
      isFirstLoad(appSettings) ||
      extensionSettingsLoading
    );
  }

  openEmailLoginScreen() {
    // The callback travels along, so a login by email ends the same way as one made here.
    navigateTo(ext('EmailLoginScreen'), { onLoginSuccess: this.props.onLoginSuccess });
  }

  openRegisterScreen() {
    const { registerScreen, onLoginSuccess } = this.props;
    // The register screen takes the same callback under another name, `onRegisterSuccess`.
    navigateTo(registerScreen, { onRegisterSuccess: onLoginSuccess });
  }

  openLanguageScreen() {
    navigateTo(ext('SelectLanguageScreen'));
  }

  renderIntro(): ReactNode {
    return <LoginIntro appSettings={this.props.appSettings} style={this.props.style} />;
  }

  /**
   * `definition.props` is spread last and may replace the icon, the handler or the test ID. The
   * button is missing unless the setting is exactly true.
   */
  renderRegisterButton(definition: ComponentDefinition = {}, key?: unknown): ReactNode {
    if (this.props.settings.signupEnabled !== true) return null;
    return (
      <PelnaButton
        key={toKey(key)}
        iconName="register"
        defaultIcon="edit"
        onPress={this.openRegisterScreen}
        {...getTestProps('auth.registerButton')}
        {...definition.props}
      >
        <Text style={definition.textStyle}>{definition.text || text('registerButtonText')}</Text>
      </PelnaButton>
    );
  }

  renderLoginComponent(key?: unknown): ReactNode {
    // A provider that isn't configured counts as switched off.
    if (this.props.settings.providers?.email?.enabled !== true) return null;
    return (
      <Touchable
        key={toKey(key)}
        onPress={this.openEmailLoginScreen}
        {...getTestProps('auth.loginButton')}
      >
        <View styleName="vertical h-center md-gutter-vertical">
          <Text styleName="h-center">{text('loginScreen.alreadyHaveAnAccount')}</Text>
          <Text styleName="h-center bold">{text('loginScreen.loginLinkText')}</Text>
        </View>
      </Touchable>
    );
  }

  renderLanguageButton(key?: unknown): ReactNode {
    return this.props.authExtensionSettings?.choose_language_before_signup === true ? (
      <TextLink
        key={toKey(key)}
        textKey="loginScreen.chooseLocale"
        onPress={this.openLanguageScreen}
        testID="button.changeLanguage"
      />
    ) : null;
  }

  renderOnboardingIntroSlider(styleName?: string): ReactNode {
    const { onboardingSlides, authExtensionSettings } = this.props;
    return (
      <PelnaIntroSlider
        slides={onboardingSlides}
        closeOnboarding={this.closeOnboarding}
        hasOneScreenInfo={authExtensionSettings?.one_screen_onboarding_slides === true}
        styleName={styleName}
      />
    );
  }

  override render(): ReactNode {
    const { shouldShowOnboarding, shouldShowContent } = this.state;
    // Compares with undefined and not for falseness: false means that the check is done and the
    // content may come.
    if (shouldShowOnboarding === undefined) return <Screen {...getTestProps('screen.login')} />;
    return (
      <Screen {...getTestProps('screen.login')}>
        {this.isLoading() ? (
          <MemberLoading />
        ) : (
          <>
            <FullScreenModalWrapper
              isModalVisible={shouldShowOnboarding}
              closeModal={this.closeOnboarding}
              shouldShowNavBar={false}
              {...FADE_OUT}
            >
              {this.renderOnboardingIntroSlider()}
            </FullScreenModalWrapper>
            {shouldShowContent && this.renderContent()}
          </>
        )}
      </Screen>
    );
  }
}

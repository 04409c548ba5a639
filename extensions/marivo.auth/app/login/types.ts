import type { ActionCreatorsMapObject } from 'redux';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import type { Style } from '~/platform/kit';
import type { OnboardingSlideRecord } from '../components/OnboardingSlide';
import type { AppSettings, SettingsGroup } from '../state/settings';
import type { CustomUserField, UserRecord } from '../state/types';

export interface LoginScreenProps extends ScreenProps {
  /** Of the auth extension, from the app's configuration. */
  settings: {
    signupEnabled?: boolean;
    providers?: Record<'email' | 'facebook', { enabled?: boolean } | undefined>;
  };
  /** As stored, with its load status. */
  appSettings: AppSettings;
  authExtensionSettings?: SettingsGroup<'auth'>;
  hasSettings: boolean;
  extensionSettingsLoading: boolean;
  onboardingSlides: OnboardingSlideRecord[];
  customUserFields?: CustomUserField[];
  registerScreen: string;
  isUserAuthenticated: boolean;
  user?: UserRecord;
  /** Leads into the app. */
  onLoginSuccess?: () => void;
  canGoBack?: boolean;
  /** The way to the menu stands in the header. */
  needsHeader?: boolean;
  actions: ActionCreatorsMapObject;
  showLicenseLink?: (style?: Style) => React.ReactNode;
  style: Style;
}

export interface LoginScreenState {
  isAuthenticating: boolean;
  shouldShowContent: boolean;
  /** Unset until the check has decided. */
  shouldShowOnboarding?: boolean;
}

export type SignInProvider = 'facebook' | 'google' | 'apple' | '';

/** A control as the server defines it. */
export interface ComponentDefinition {
  text?: string;
  textStyle?: Style;
  props?: Record<string, unknown>;
}

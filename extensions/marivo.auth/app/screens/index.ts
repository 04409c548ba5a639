import { MaintenanceModeScreen } from './MaintenanceModeScreen';
import { Placeholder } from './Placeholder';

/** The extension's screens, known to navigation under its name and theirs. */
export const screens = {
  LoginScreen: Placeholder,
  RegisterScreen: Placeholder,
  EmailLoginScreen: Placeholder,
  CustomLoginScreen: Placeholder,
  TOSScreen: Placeholder,
  UserMergeScreen: Placeholder,
  CardLoginScreen: Placeholder,
  GroupedRegisterScreen: Placeholder,
  PasswordResetScreen: Placeholder,
  FraudScreen: Placeholder,
  AppOutOfDateScreen: Placeholder,
  EmailVerificationScreen: Placeholder,
  SelectLanguageScreen: Placeholder,
  MaintenanceModeScreen,
  OTPScreen: Placeholder,
};

/** Opened over the whole app. */
export const modalScreens = {
  AppOutOfDateScreen: screens.AppOutOfDateScreen,
  MaintenanceModeScreen,
  MagicLinkModal: Placeholder,
  SetupScreen: Placeholder,
};

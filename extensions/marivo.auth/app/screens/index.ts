import { AppOutOfDateScreen } from './AppOutOfDateScreen';
import { EmailLoginScreen } from './EmailLoginScreen';
import { EmailVerificationScreen } from './EmailVerificationScreen';
import { FraudScreen } from './FraudScreen';
import { LoginScreen } from './LoginScreen';
import { MaintenanceModeScreen } from './MaintenanceModeScreen';
import { Placeholder } from './Placeholder';
import { SelectLanguageScreen } from './SelectLanguageScreen';
import { SetupScreen } from './SetupScreen';
import { UserMergeScreen } from './UserMergeScreen';

/** The extension's screens, known to navigation under its name and theirs. */
export const screens = {
  LoginScreen,
  RegisterScreen: Placeholder,
  EmailLoginScreen,
  CustomLoginScreen: Placeholder,
  TOSScreen: Placeholder,
  UserMergeScreen,
  CardLoginScreen: Placeholder,
  GroupedRegisterScreen: Placeholder,
  PasswordResetScreen: Placeholder,
  FraudScreen,
  AppOutOfDateScreen,
  EmailVerificationScreen,
  SelectLanguageScreen,
  MaintenanceModeScreen,
  OTPScreen: Placeholder,
};

/** Opened over the whole app. */
export const modalScreens = {
  AppOutOfDateScreen,
  MaintenanceModeScreen,
  MagicLinkModal: Placeholder,
  SetupScreen,
};

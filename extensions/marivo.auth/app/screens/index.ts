import { AppOutOfDateScreen } from './AppOutOfDateScreen';
import { EmailVerificationScreen } from './EmailVerificationScreen';
import { FraudScreen } from './FraudScreen';
import { MaintenanceModeScreen } from './MaintenanceModeScreen';
import { Placeholder } from './Placeholder';
import { SelectLanguageScreen } from './SelectLanguageScreen';
import { SetupScreen } from './SetupScreen';
import { UserMergeScreen } from './UserMergeScreen';

/** The extension's screens, known to navigation under its name and theirs. */
export const screens = {
  LoginScreen: Placeholder,
  RegisterScreen: Placeholder,
  EmailLoginScreen: Placeholder,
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

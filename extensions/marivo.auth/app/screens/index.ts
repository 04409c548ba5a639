import { AppOutOfDateScreen } from './AppOutOfDateScreen';
import { CardLoginScreen } from './CardLoginScreen';
import { CustomLoginScreen } from './CustomLoginScreen';
import { EmailLoginScreen } from './EmailLoginScreen';
import { EmailVerificationScreen } from './EmailVerificationScreen';
import { FraudScreen } from './FraudScreen';
import { GroupedRegisterScreen } from './GroupedRegisterScreen';
import { LoginScreen } from './LoginScreen';
import { MagicLinkModal } from './MagicLinkModal';
import { MaintenanceModeScreen } from './MaintenanceModeScreen';
import { OTPScreen } from './OTPScreen';
import { PasswordResetScreen } from './PasswordResetScreen';
import { RegisterScreen } from './RegisterScreen';
import { SelectLanguageScreen } from './SelectLanguageScreen';
import { SetupScreen } from './SetupScreen';
import { TOSScreen } from './TOSScreen';
import { UserMergeScreen } from './UserMergeScreen';

/** The extension's screens, known to navigation under its name and theirs. */
export const screens = {
  LoginScreen,
  RegisterScreen,
  EmailLoginScreen,
  CustomLoginScreen,
  TOSScreen,
  UserMergeScreen,
  CardLoginScreen,
  GroupedRegisterScreen,
  PasswordResetScreen,
  FraudScreen,
  AppOutOfDateScreen,
  EmailVerificationScreen,
  SelectLanguageScreen,
  MaintenanceModeScreen,
  OTPScreen,
};

/** Opened over the whole app. */
export const modalScreens = {
  AppOutOfDateScreen,
  MaintenanceModeScreen,
  MagicLinkModal,
  SetupScreen,
};

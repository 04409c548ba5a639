/** The extension's screens, known to navigation under its name and theirs. */
export { AppOutOfDateScreen } from './AppOutOfDateScreen';
export { CardLoginScreen } from './CardLoginScreen';
export { CustomLoginScreen } from './CustomLoginScreen';
export { EmailLoginScreen } from './EmailLoginScreen';
export { EmailVerificationScreen } from './EmailVerificationScreen';
export { FraudScreen } from './FraudScreen';
export { GroupedRegisterScreen } from './GroupedRegisterScreen';
export { LoginScreen } from './LoginScreen';
export { MaintenanceModeScreen } from './MaintenanceModeScreen';
export { OTPScreen } from './OTPScreen';
export { PasswordResetScreen } from './PasswordResetScreen';
export { RegisterScreen } from './RegisterScreen';
export { SelectLanguageScreen } from './SelectLanguageScreen';
export { TOSScreen } from './TOSScreen';
export { UserMergeScreen } from './UserMergeScreen';

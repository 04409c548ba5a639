/** The extension's screens, known to navigation under its name and theirs. */

export { SelectLanguageScreen } from '../country/SelectLanguageScreen';
export { CardLoginScreen } from '../login/CardLoginScreen';
export { CustomLoginScreen } from '../login/custom/CustomLoginScreen';
export { EmailLoginScreen } from '../login/EmailLoginScreen';
export { LoginScreen } from '../login/LoginScreen';
export { OTPScreen } from '../login/otp/OTPScreen';
export { PasswordResetScreen } from '../login/PasswordResetScreen';
export { GroupedRegisterScreen } from '../register/GroupedRegisterScreen';
export { RegisterScreen } from '../register/RegisterScreen';
export { AppOutOfDateScreen } from '../start/AppOutOfDateScreen';
export { MaintenanceModeScreen } from '../start/MaintenanceModeScreen';
export { EmailVerificationScreen } from './EmailVerificationScreen';
export { FraudScreen } from './FraudScreen';
export { TOSScreen } from './TOSScreen';
export { UserMergeScreen } from './UserMergeScreen';

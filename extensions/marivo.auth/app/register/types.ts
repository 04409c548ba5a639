import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import type { Style } from '~/platform/kit';
import type { ValidateUserAttributesProps } from '../components/withValidateUserAttributes';
import type { CountryInfo } from '../country/getCurrentCountry';
import type { CustomAnswers } from '../services/customAnswers';
import type { TermsLinks } from '../services/termsLinks';
import type { AppSettings, SettingsGroup } from '../state/settings';
import type { CustomUserField, UserRecord } from '../state/types';
import type { RegisterActions } from './registerActions';

export interface GenderOption {
  title: string;
  /** 0 stands for no choice. */
  value: string | 0;
}

/** The answers that members type. */
const NOTHING_TYPED = {
  email: '',
  emailRepeat: '',
  password: '',
  passwordRepeat: '',
  firstName: '',
  lastName: '',
  customerId: '',
  city: '',
  cityCode: '',
  street: '',
  streetNumber: '',
  state: '',
  phone: '',
};

export type TypedAnswers = typeof NOTHING_TYPED;

/** The form. Conditions of the backend's settings read it by these names. */
export interface RegisterState extends TypedAnswers {
  selectedGender: GenderOption | null;
  /** In the app's date format. */
  birthday: string;
  country: CountryInfo;
  customUserFields: CustomAnswers;
  friendInviteCode: { checked: boolean; value: string };
  tosAccepted: boolean;
  tosModalVisible: boolean;
  currentSignupStepIndex: number;
  isLoading: boolean;
}

export const EMPTY_FORM: RegisterState = {
  ...NOTHING_TYPED,
  selectedGender: null,
  birthday: '',
  country: { name: '', cca2: '' },
  customUserFields: {},
  friendInviteCode: { checked: false, value: '' },
  tosAccepted: false,
  tosModalVisible: false,
  currentSignupStepIndex: 0,
  isLoading: false,
};

/** What a screen may say about one input. */
export interface FieldProps {
  label?: string;
  description?: string;
  injectedStyle?: { fieldContainer?: Style };
  footer_html?: string;
  keyboardType?: string;
  allowedCountryCodes?: string[];
}

export const CUSTOM_USER_FIELD = 'custom_user_field';

export interface SignupAttribute {
  key: string;
  type?: string;
  props?: FieldProps;
  description?: string;
}

export interface SignupGroup {
  title?: string;
  description?: string;
  componentKey?: string;
  attributes: SignupAttribute[];
  /** Nothing in the group must be filled in. */
  hideRequiredHint?: boolean;
}

export interface SignupStep {
  groups: SignupGroup[];
}

/** Members of the route's parameters; they win over what the store says. */
export interface RegisterParams {
  /** False: a logged-in member completes the account. */
  signupMode?: boolean;
  needsTos?: boolean;
  onRegisterSuccess?: () => void;
  onVerificationSuccess?: () => void;
  /** Sent with the sign-up of a server-defined login. */
  customLoginConfig?: Record<string, unknown> | null;
}

export interface RegisterProps extends ScreenProps, RegisterParams, ValidateUserAttributesProps {
  appSettings?: AppSettings;
  authExtensionSettings?: SettingsGroup<'auth'>;
  canRedeemInviteCode: boolean;
  customUserFields: CustomUserField[];
  user?: UserRecord;
  allowedCountries: string[];
  termsLinks: TermsLinks;
  /** The form has done its part, and doesn't serve for what may still be due. */
  onCompleted?: () => void;
  actions: RegisterActions;
  style: Style;
}

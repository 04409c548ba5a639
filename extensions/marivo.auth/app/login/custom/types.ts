import type { TextInputProps } from 'react-native';
import type { Style } from '~/platform/kit';
import type { LoginScreenProps, LoginScreenState } from '../types';

/** One entry of a screen that the backend defines; which fields count depends on `type`. */
export interface CustomComponent {
  type?: string;
  'state-key'?: string;
  value?: string;
  text?: string;
  textStyle?: Style;
  placeholder?: string;
  style?: Style;
  props?: { style?: Style; [prop: string]: unknown };
  url?: string;
  image_url?: string;
  testID?: string;
  /** What a press on a button does when it has no `url`. */
  action?: string;
  require_tos?: boolean;
  /** Go along to the registration. */
  params?: LoginRecord;
  skipDisable?: boolean;
  iconName?: string;
  defaultIcon?: string;
  fullWidth?: boolean;
  buttonStyle?: Style;
  'auto-capitalize'?: TextInputProps['autoCapitalize'];
  'keyboard-type'?: TextInputProps['keyboardType'];
  'secure-text-entry'?: boolean;
  materialDesign?: boolean;
  dateTouchBodyStyle?: Style;
  dateInputStyle?: Style;
  placeholderTextStyle?: Style;
  dividerStyle?: Style;
  height?: number;
}

export interface CustomScreenDefinition {
  components?: CustomComponent[];
  render_intro?: boolean;
  containerStyle?: Style;
  background_image?: string;
  hide_navigation_bar?: boolean;
  /** The screen that answers an error code. */
  screens?: Record<string, string | undefined>;
  /** The buttons of the alert that answers an error code. */
  alerts?: Record<string, { actions?: { text?: string; url?: string }[] } | undefined>;
}

export type LoginRecord = Record<string, string | undefined>;

export interface CustomLoginProps extends LoginScreenProps {
  customLoginScreenKey?: string;
  /** Carried over from the screen before. */
  login?: LoginRecord;
  /** A follow-up screen, which lives beside the login. */
  isInAppStack?: boolean;
}

export interface CustomLoginState extends LoginScreenState {
  /** By state key and field; only "login" is sent. */
  inputs: Record<string, LoginRecord>;
  areTermsShown: boolean;
}

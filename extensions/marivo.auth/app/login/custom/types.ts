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
  props?: Record<string, any>;
  url?: string;
  testID?: string;
  [field: string]: any;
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

export type LoginRecord = Record<string, any>;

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

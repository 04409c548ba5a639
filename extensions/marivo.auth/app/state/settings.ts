import type { TabStyle } from '~/extensions/trellik.navigation/app/types';
import type { Sent } from '~/platform/http';
import type { CustomScreenDefinition } from '../login/custom/types';
import type { SignupStep } from '../register/types';
import type { Condition } from '../services/conditions';

export interface AttributeValidator {
  type: string;
  min_length: number;
  max_length: number;
  minimum_age: number;
  /** Shown as it arrives. */
  error_message: string;
}

/** What is asked about one attribute of the member. */
export interface AttributeSetting {
  required: boolean;
  /** Replace `required`. */
  required_conditions: Condition[];
  ask_after_login: boolean;
  editable: boolean;
  show_in_app: boolean;
  validators: AttributeValidator;
}

export type AttributeSettings = Sent<Record<string, AttributeSetting>>;

export interface PasswordSetting {
  regex: string;
  alert: { title: string; message: string };
}

export interface SetupScreenSetting {
  enabled: boolean;
  residence_country: boolean;
  allowed_country_codes: string[];
  countries_config: Record<string, { locales: string[]; trellik_user_group_id: string }>;
}

export interface AuthSettings {
  login_screen_name: string;
  register_screen_name: string;
  custom_authentication_screen: CustomScreenDefinition;
  custom_authentication_screens: Record<string, CustomScreenDefinition>;
  authenticators: { name: string }[];
  enable_facebook_login: boolean;
  apple_login: { enabled: boolean; black_style: boolean };
  google_login: { enabled_android: boolean; enabled_ios: boolean; web_client_id: string };
  otpConfig: { enabled: boolean };
  enable_firebase_phone_auth: boolean;
  enable_sms_login: boolean;
  oauth_providers: Record<string, { enabled: boolean; config: Record<string, unknown> }>;
  choose_language_before_signup: boolean;
  one_screen_onboarding_slides: boolean;
  tos_checkboxes: { description: string }[];
  tos_modal_double_checkbox: boolean;
  terms_file: string;
  privacy_policy_file: string;
  current_tos_version: number;
  require_email_verification: boolean;
  enable_account_merging: boolean;
  user_verification_field_required: boolean;
  check_for_different_server_language_enabled: boolean;
  enabled_anonymous_users: boolean;
  offline_mode_settings: { enabled: boolean; timeout: number; shortcut_id: string };
  setup_screen: SetupScreenSetting;
  attributes: Record<string, AttributeSetting>;
  genders_list: { title: string; value: string }[];
  password_validator: PasswordSetting;
  signup_steps: SignupStep[];
  account_edit_disabled: boolean;
  app_user_account_delete_disabled: boolean;
}

export interface ApplicationSettings {
  onboarding_slides: {
    key: string | number;
    image: string;
    title: string;
    subtitle: string;
    text: string;
    background_image: string;
  }[];
  available_country_codes: string[];
  /** The builds in `blacklist` go on. */
  maintenance_mode: { enabled: boolean; blacklist: { android: number[]; ios: number[] } };
  required_version: {
    enabled: boolean;
    condition: 'always' | 'logged_in' | 'logged_out';
    android: number;
    ios: number;
  };
  playstore_url: string;
  appstore_url: string;
  /** With "{{url}}", "{{width}}", "{{height}}" and "{{transformation}}". */
  resize_image_source_format_string: string;
  disable_font_scaling: boolean;
  disable_internal_link_handling: boolean;
  html_links_underline: boolean;
  number_locale_formatting: boolean;
  disable_uppercase_page_titles: boolean;
  require_camera_permission_for_dashboard: boolean;
  send_device_metadata: boolean;
  flurry_analytics_app_start_disabled: boolean;
}

/** An item in every header. */
export interface NavigationBarItemSetting {
  extension: string;
  props: Record<string, unknown>;
}

/** What the settings say about a screen: what it draws, and what it is given. */
export interface ScreenConfiguration {
  components: unknown[];
  props: Record<string, unknown>;
  /** Of the promo codes. */
  showTabBar: boolean;
}

export interface NavigationSettings {
  tab_styles: TabStyle[];
  tab_badges_enabled: boolean;
  navigation_bar_left_component: NavigationBarItemSetting;
  navigation_bar_right_component: NavigationBarItemSetting;
  screens: Record<string, ScreenConfiguration>;
}

export interface HelpSectionSetting {
  header: string;
  lines: { id: number; points: number; description: string }[];
  footer: string;
}

export interface LoyaltySettings {
  loyalty_component_order: (string | { name: string; props: Record<string, unknown> })[];
  coupon: { enabled: boolean; manual_code_entry: boolean };
  rksv: { enabled: boolean; invoice_fallback_enabled: boolean };
  preprocess_regex: string;
  coupon_regex_patterns: string[];
  one_button_qr_code_scan: boolean;
  show_activity_feed: boolean;
  link_token_enabled: boolean;
  link_token_whitelist: string | string[];
  link_token_name: string;
  location_point_pool_enabled: boolean;
  show_shop_customer_relationship_list: boolean;
  hide_user_profile_status: boolean;
  help_section_json: HelpSectionSetting;
  send_points: { minimum_amount: number; minimum_points_left: number };
  favourite_rewards: boolean;
  enable_reward_quantities: boolean;
  bounty_details_sticky_footer_layout: boolean;
  skip_redeem_in_shop_bounty_screen: boolean;
  reward_redeem_location_category: string;
  redeem_voucher_later: boolean;
  show_customer_id_as_ean39: boolean;
  show_condition_id_as_ean39: boolean;
  redeem_voucher_barcode_type: string;
  redeem_voucher_hide_barcode_text: boolean;
  bounty_list_screen_explanation: string;
  contest_list_screen_explanation: string;
  account_edit_screen_name: string;
  attribute_points: { birthday: number; address: number };
  show_language_selector: boolean;
}

export interface ReceiptSettings {
  take_invoice_photo: boolean;
  choose_invoice_from_library: boolean;
  ask_for_product_count: boolean;
  allow_resubmission: boolean;
  enable_receipt_archive: boolean;
  enable_receipt_activity_tab: boolean;
  show_digital_receipt_list: boolean;
}

export interface LocationsSettings {
  places_list_screen_explanation: string;
  marker_image: string;
  selected_marker_image: string;
  show_bounties: boolean;
}

/** Being there switches invitations on, even when empty. */
export interface FriendInvitesSettings {
  invite_url: string;
  invitee_accept_points: number;
  inviter_accept_points: number;
  /** In days. */
  redeem_timeout: number;
  hide_qr_code: boolean;
  app_invite_image_url: string;
}

export interface FirebaseSettings {
  enable_message_logs: boolean;
  enable_custom_permission_dialogue: boolean;
  push_permission: { ask_again_after_value: number; ask_again_after_unit: string };
}

export interface FraudDetectionSettings {
  send_app_device_id: boolean;
  safety_net: { enabled: boolean };
  send_cache_and_storage_timestamps: boolean;
  send_installed_apps_count: boolean;
  send_device_id_hash: boolean;
}

/** The backend's settings by group. */
export interface SettingsGroups {
  auth: AuthSettings;
  application: ApplicationSettings;
  navigation: NavigationSettings;
  loyalty: LoyaltySettings;
  receipt: ReceiptSettings;
  locations: LocationsSettings;
  'friend-invites': FriendInvitesSettings;
  instagram: { enabled_for_app: boolean; points: number; page_name: string };
  /** Switched on by not being empty. */
  'digital-wallet': Record<string, unknown>;
  'loyalty-card': { definition: { front: { background_images: { key: string } } } };
  'appstore-ratings': { prompt_after_reward_redeem: boolean };
  'user-ratings': { rating_scale: { value: number; title: string }[]; rating_points: number };
  firebase: FirebaseSettings;
  facebook: { show_user_generated_content: boolean };
  geofencing: { background_checkin_enabled: boolean };
  'fraud-detection': FraudDetectionSettings;
  u2u_transfer: { send_points: { success_image: string } };
  'app-assets': { images: Record<string, string>; icons: Record<string, string> };
}

/** A group as it arrives: any setting may be missing. */
export type SettingsGroup<Name extends keyof SettingsGroups> = Sent<SettingsGroups[Name]>;

/** The backend's flat record of this app. */
interface AppSettingsRecord {
  /** The loyalty client id of the direct calls. */
  client: string;
  client_name: string;
  login_text: string;
  login_show_slider: boolean;
  login_slider_size: string;
  pictures: { image: string }[];
  password_reset_url: string;
  enable_password_reset: boolean;
  enable_profile_picture: boolean;
  terms_of_use_url: string;
  privacy_policy_url: string;
  bounty_redeem_countdown_minutes: number;
  bounty_redeem_countdown_seconds: number;
  show_promo_codes: boolean;
  facebook_posting_points: number;
  allow_checkins: boolean;
  coupon_enabled: boolean;
  manual_code_entry: boolean;
  rksv_enabled: boolean;
  show_activity_feed: boolean;
  loyalty_help_section_header: string;
  loyalty_help_section_text: string;
  [required: `registration_require_${string}`]: boolean;
}

export type AppSettings = Sent<AppSettingsRecord>;

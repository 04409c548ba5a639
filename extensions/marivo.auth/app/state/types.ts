export interface Address {
  street?: string;
  street_number?: string;
  city?: string;
  city_code?: string;
  state?: string;
  country?: string;
}

/** What a field of the type "location" holds; `value` is there once the member has chosen anew. */
export interface ShopAnswer {
  name?: string;
  id: string;
  logo?: string;
  value?: string;
}

export interface CustomFieldValue {
  key: string;
  value?: string | number | boolean | ShopAnswer | null;
}

/** The member's account as the backend returns it. */
export interface UserRecord {
  id: string;
  type?: string;
  email?: string;
  first_name?: string;
  last_name?: string;
  phone_number?: string;
  gender?: string;
  birthday?: string;
  customer_id?: string;
  locale?: string;
  address?: Address;
  custom_fields?: CustomFieldValue[];
  notificationpreferences?: { is_email_verified?: boolean; is_phone_number_verified?: boolean };
  fraud_status?: string;
  is_mergeable?: boolean;
  accepted_tos_version?: number;
  date_joined?: string;
  photos?: { id: number; order: number; photo_url: string }[];
  userGroups?: { id: string }[];
  instagram_username?: string;
  has_password?: boolean;
  allow_set_password?: boolean;
  can_edit_email?: boolean;
  is_logged_in_with_facebook?: boolean;
  is_logged_in_with_google?: boolean;
  is_logged_in_with_apple_id?: boolean;
  awarded_points?: { attribute_points?: { birthday?: boolean; address?: boolean } };
  [field: string]: unknown;
}

export interface FieldChoice {
  value: string;
  title?: string;
  default?: boolean;
}

/** A user attribute that the backend defines for this client. */
export interface CustomUserField {
  key: string;
  name: string;
  type: 'text' | 'number' | 'select' | 'bool' | 'date' | 'location';
  required?: boolean;
  ask_after_login?: boolean;
  editable?: boolean;
  show_in_app?: boolean;
  metadata?: {
    placeholder?: string;
    description?: string;
    max_length?: number;
    default?: string | number | boolean;
    choices?: FieldChoice[];
    shop_category_id?: string;
    requirements?: { email?: { message?: string; action_text?: string } };
  };
}

export interface AskedAfterLogin {
  customUserFields: string[];
  userAttributes: string[];
}

export interface OfflineModeSettings {
  enabled: boolean;
  timeout: number;
  shortcutId: string;
}

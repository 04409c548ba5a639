import type { MemberRecord } from '../services/memberAttributes';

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
export interface UserRecord extends MemberRecord {
  id: string;
  type?: string;
  locale?: string;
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

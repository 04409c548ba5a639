/** The member's profile as the app reads it. */
export interface User {
  id: string;
  email: string;
  first_name: string;
  last_name: string;
  /** Text: the app takes a number for an empty field. The same holds for `customer_id` and `city_code`. */
  phone_number: string;
  gender: '' | 'female' | 'male' | 'divers';
  /** "DD.MM.YYYY" */
  birthday: string;
  customer_id: string;
  locale: string;
  address: Address;
  custom_fields: { key: string; value: unknown }[];
  notificationpreferences: { is_email_verified: boolean; is_phone_number_verified: boolean };
  date_joined: string;
  fraud_status: '' | 'confirmed' | 'deleted_registered' | 'multiple_devices_used';
  is_mergeable: boolean;
  accepted_tos_version?: number;
  photos: { id: number; order: number; photo_url: string }[];
  userGroups: unknown[];
  instagram_username: string;
  has_password: boolean;
  allow_set_password: boolean;
  can_edit_email: boolean;
  is_logged_in_with_facebook: boolean;
  is_logged_in_with_google: boolean;
  is_logged_in_with_apple_id: boolean;
  awarded_points: { attribute_points: { birthday?: boolean; address?: boolean } };
}

export interface Address {
  street: string;
  street_number: string;
  city: string;
  city_code: string;
  state: string;
  /** Two letters. */
  country: string;
}

/** A status that a member holds, such as "Stammgast". */
export interface Status {
  id: number;
  name: string;
  icon: string;
  /** The name is spelt so in the app too. */
  definition_app: { trellik_user_group_id: string; show_in_accout_details: boolean };
}

/** The member's loyalty account. */
export interface Relationship {
  points: number;
  status: Status[];
  invite_code: string;
  can_redeem_invite_code: boolean;
}

/** What a member has at one shop. */
export interface ShopRelationship {
  id: string;
  shop: { value: number; title: string; logo: string };
  points: number;
  checkin_count: number;
}

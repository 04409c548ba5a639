/*
 * Filters a settings object so that a value of the wrong shape does not reach the code that reads
 * it. usableSettings walks the groups, looks up which settings of each group must be a list or a
 * record in the KINDS table, and hands both to usableGroup, which tests every value with isOfKind.
 * Null counts as switched off and passes at each level, while settings and groups that the table
 * does not mention pass through with their values unchecked. The input is left as it is, since new
 * objects are built on the way. Only the direct values of a group are tested, not what lies inside
 * them.
 */
import type { Sent } from '~/platform/http';
import type { SettingsGroups } from './settings';

/**
 * Lists are tested first because an array type also extends object and would otherwise come out as
 * 'record'. The tuple brackets make a union count as a whole: string[] gives 'list', but string[]
 * | string gives never instead of being split into its members.
 */
type Kind<T> = [T] extends [readonly unknown[]] ? 'list' : [T] extends [object] ? 'record' : never;
/**
 * Mapping a key to never removes it, so plain strings, numbers and booleans drop out and only list
 * and record settings remain. This ties the KINDS table to SettingsGroups at compile time: a
 * required list or object setting that has no entry there, or has the other kind, is a type error.
 */
type Kinds<T> = { [Key in keyof T as Kind<T[Key]> extends never ? never : Key]: Kind<T[Key]> };

/** The settings that the app looks into, for which another kind of value is of no use. */
const KINDS: { [Name in keyof SettingsGroups]: Kinds<SettingsGroups[Name]> } = {
  auth: {
    custom_authentication_screen: 'record',
    custom_authentication_screens: 'record',
    authenticators: 'list',
    apple_login: 'record',
    google_login: 'record',
    otpConfig: 'record',
    oauth_providers: 'record',
    tos_checkboxes: 'list',
    offline_mode_settings: 'record',
    setup_screen: 'record',
    attributes: 'record',
    genders_list: 'list',
    password_validator: 'record',
    signup_steps: 'list',
  },
  application: {
    onboarding_slides: 'list',
    available_country_codes: 'list',
    maintenance_mode: 'record',
    required_version: 'record',
  },
  navigation: {
    tab_styles: 'list',
    navigation_bar_left_component: 'record',
    navigation_bar_right_component: 'record',
    screens: 'record',
  },
  loyalty: {
    loyalty_component_order: 'list',
    coupon: 'record',
    rksv: 'record',
    coupon_regex_patterns: 'list',
    help_section_json: 'record',
    send_points: 'record',
    attribute_points: 'record',
  },
  receipt: {},
  locations: {},
  'friend-invites': {},
  instagram: {},
  'digital-wallet': {},
  'loyalty-card': { definition: 'record' },
  'appstore-ratings': {},
  'user-ratings': { rating_scale: 'list' },
  firebase: { push_permission: 'record' },
  facebook: {},
  geofencing: {},
  'fraud-detection': { safety_net: 'record' },
  u2u_transfer: { send_points: 'record' },
  'app-assets': { images: 'record', icons: 'record' },
};

/**
 * Without a kind there is nothing to test against, so a setting that KINDS does not list is
 * accepted whatever its value. An undefined value for a listed setting is not accepted, as only
 * null is let through early.
 */
const isOfKind = (value: unknown, kind?: 'list' | 'record') => {
  // Null says that the setting is switched off.
  if (kind === undefined || value === null) return true;
  // Null has already returned above, so typeof yielding 'object' for null plays no part here. The
  // record test also accepts arrays, whereas the list test accepts nothing but arrays.
  return kind === 'list' ? Array.isArray(value) : typeof value === 'object';
};

/**
 * The map has to run before the filter. A falsy value of the wrong kind, such as '', 0 or false,
 * becomes null and then passes, while a truthy one stays as it is and is removed. With coupon and
 * rksv both listed as records, { coupon: '', rksv: 'x', other: 5 } becomes { coupon: null, other:
 * 5 }: the emptied setting is kept as switched off, the unusable one loses its key, and the
 * unlisted one is untouched.
 */
const usableGroup = (group: object, kinds: Record<string, 'list' | 'record'>) =>
  Object.fromEntries(
    Object.entries(group)
      // An emptied setting is one that was switched off.
      .map(([name, value]) => [name, isOfKind(value, kinds[name]) ? value : value || null])
      .filter(([name, value]) => isOfKind(value, kinds[name])),
  );

/** The settings without those that could only break what reads them; one would do at every start. */
export function usableSettings(settings: object): Sent<SettingsGroups> {
  // A group that is itself a string, number, boolean or undefined is dropped whole, because it has
  // no settings to look through. A null group stays in and is dealt with below.
  const groups = Object.entries(settings).filter(([, group]) => isOfKind(group, 'record'));
  // Builds a new object under the same group names, so a dropped group is simply absent from the
  // result, and readers have to cope with a missing group as well as a null one.
  return Object.fromEntries(
    groups.map(([name, group]) => {
      // The own-property check keeps a group name such as 'constructor' from picking up a member
      // inherited from Object.prototype. A group unknown to the table gets an empty set of kinds
      // and is kept rather than discarded.
      const kinds = Object.hasOwn(KINDS, name) ? KINDS[name as keyof SettingsGroups] : {};
      // The && passes a null group on as null, since Object.entries in usableGroup would throw on
      // it. The cast is there because the groups have different key sets, while usableGroup looks
      // kinds up by arbitrary setting names.
      return [name, group && usableGroup(group, kinds as Record<string, 'list' | 'record'>)];
    }),
  );
}

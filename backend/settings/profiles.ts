/*
 * Builds the settings of a named situation by laying a small change over the demo with merge. An
 * entry in changes names only the groups and keys that differ, and settingsOf looks it up by name.
 * merge copies each record it patches, so demo itself stays as it was for the next call. Branches
 * that a change does not touch are shared between demo and the result, and plain is handed out as
 * it is, so neither may be written to in place.
 */
import { application } from '~/backend/settings/application';
import { appSettings } from '~/backend/settings/appSettings';
import { auth } from '~/backend/settings/auth';
import { loyalty } from '~/backend/settings/loyalty';
import { merge } from '~/backend/settings/merge';
import { navigation } from '~/backend/settings/navigation';
import { otherGroups } from '~/backend/settings/otherGroups';
import { customLogin, groupedSignup, materialAccount } from '~/backend/settings/screens';
import { client } from '~/config/client';

/** Newer than the app. */
const NEXT_BUILD = client.buildNumber + 1;

/**
 * The changes are laid only under extensions, so 'app-settings' has the same content in every
 * situation.
 */
export interface Settings {
  'app-settings': Record<string, unknown>;
  /** By group and key. */
  extensions: Record<string, Record<string, unknown>>;
}

const demo: Settings = {
  'app-settings': appSettings,
  extensions: { auth, application, navigation, loyalty, ...otherGroups },
};

const mapButton = {
  extension: 'marivo.locations',
  props: {
    shortcut: { title: 'Filialen', settings: { categoryId: '1057', enableClustering: 'yes' } },
  },
};

/**
 * Each allowed country code has its entry in countries_config; a code added to one belongs in the
 * other too.
 */
const countrySetup = {
  enabled: true,
  residence_country: true,
  allowed_country_codes: ['AT', 'DE', 'SI'],
  countries_config: {
    AT: { locales: ['de'], trellik_user_group_id: '5f0000000000000000000010' },
    DE: { locales: ['de'] },
    SI: { locales: ['sl'] },
  },
};

/** What each situation changes in the settings of the demo. */
const changes: Record<string, Record<string, unknown>> = {
  demo: {},
  'email-login': {
    auth: {
      login_screen_name: 'EmailLoginScreen',
      one_screen_onboarding_slides: true,
      tos_modal_double_checkbox: true,
    },
  },
  'card-login': { auth: { login_screen_name: 'CardLoginScreen' } },
  'custom-login': { auth: customLogin },
  'grouped-signup': groupedSignup,
  'country-setup': { auth: { setup_screen: countrySetup } },
  anonymous: { auth: { enabled_anonymous_users: true } },
  maintenance: { application: { maintenance_mode: { enabled: true } } },
  outdated: {
    application: { required_version: { enabled: true, android: NEXT_BUILD, ios: NEXT_BUILD } },
  },
  'material-account': materialAccount,
  'map-button': { navigation: { navigation_bar_right_component: mapButton } },
  'shop-points': {
    loyalty: {
      location_point_pool_enabled: true,
      show_shop_customer_relationship_list: true,
      // The app's own order shows the list; the demo's leaves it out.
      loyalty_component_order: null,
    },
  },
  'quick-redeem': { loyalty: { skip_redeem_in_shop_bounty_screen: true } },
  'address-book': {
    navigation: {
      screens: { redeemShippingRewardScreen: { props: { enableAddressInput: false } } },
    },
  },
  euro: {
    navigation: {
      screens: {
        activityFeedScreen: { props: { renderComponentProps: { conversionRatio: 100 } } },
      },
    },
  },
};

/** Nothing is set: the app shows its own defaults. */
const plain: Settings = {
  'app-settings': appSettings,
  extensions: { auth: {}, application: {}, loyalty: {}, navigation: {}, receipt: {} },
};

/** The settings of a named situation; nothing when there is none of this name. */
export function settingsOf(profile: string): Settings | undefined {
  // Asked first because plain is no change to the demo and has no entry in changes.
  if (profile === 'plain') return plain;
  // hasOwn keeps out names that every object inherits, such as 'constructor', which a bare lookup
  // would find.
  const change = Object.hasOwn(changes, profile) && changes[profile];
  // The empty change of demo is still truthy, so it yields a copy equal to the demo, while an
  // unknown name gives undefined.
  return change ? merge(demo, { extensions: change }) : undefined;
}

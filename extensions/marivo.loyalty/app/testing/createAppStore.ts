/*
 * Builds a complete app store for tests from one Situation, in which each part is optional. It
 * first combines the reducers of several extensions, then makes the app reachable through keepApp
 * and registers the resources, and finally dispatches the configuration, settings, token and user
 * as if they had been loaded. Texts and locale are set on the shared I18n object, so they outlast
 * a single store.
 */
import type { Middleware } from 'redux';
import { ext } from '~/extensions/marivo.auth/app/const';
import { registerResources } from '~/extensions/marivo.auth/app/registerResources';
import {
  APP_SETTINGS_SCHEMA,
  CUSTOM_USER_FIELDS_SCHEMA,
  EXTENSION_SETTINGS_SCHEMA,
  USER_PROFILE_SCHEMA,
} from '~/extensions/marivo.auth/app/schemas';
import { setAccessToken } from '~/extensions/marivo.auth/app/state/actions';
import { reducer as auth } from '~/extensions/marivo.auth/app/state/reducer';
import type { SettingsGroups } from '~/extensions/marivo.auth/app/state/settings';
import type { CustomUserField, UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { de } from '~/extensions/marivo.auth/app/translations/de';
import { reducer as pelnova } from '~/extensions/marivo.pelnova/app/state/reducer';
import {
  CONFIGURATION_SCHEMA,
  CONFIGURATION_TAG,
  EXTENSIONS_SCHEMA,
  SHORTCUTS_SCHEMA,
} from '~/extensions/trellik.application/app/const';
import { reducer as application } from '~/extensions/trellik.application/app/state/reducer';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { setLocale } from '~/extensions/trellik.i18n/app/state/actions';
import { reducer as i18n } from '~/extensions/trellik.i18n/app/state/reducer';
import { reducer as navigation } from '~/extensions/trellik.navigation/app/state/reducer';
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import { createStore } from '~/extensions/trellik.state/app/store';
import type { App } from '~/platform/app-builder';
import { loaded } from '~/platform/resource-store';
import { reducer as loyalty } from '../state/reducer';
import { registerPointsAccount } from '../state/registerPointsAccount';

/** What the backend, the configuration and the phone hold in a test. */
export interface Situation {
  settings?: Partial<Record<keyof SettingsGroups, object>>;
  appSettings?: object;
  customUserFields?: CustomUserField[];
  token?: string;
  /**
   * An id left out becomes "anna"; the other fields are taken as given.
   */
  user?: Partial<UserRecord>;
  /** Of the auth extension in the app's configuration. */
  configuration?: object;
  shortcuts?: { id: string; settings?: object }[];
  /**
   * Runs as part of the auth extension's entry.
   */
  middleware?: Middleware[];
  /**
   * Spread after the built-in extensions, so an entry of the same name replaces the built-in one.
   */
  extensions?: Record<string, object>;
}

/**
 * Imitates the configuration document, with the records that belong to it under `included`. Given
 * settings override the default for customExtensionSettings. Of a shortcut, all but the id moves
 * into attributes: { id: 'a', settings: {} } gets the attributes { settings: {} }.
 */
const createConfiguration = (settings: object, shortcuts: { id: string; settings?: object }[]) => ({
  data: { type: CONFIGURATION_SCHEMA, id: 'test', attributes: {} },
  included: [
    {
      type: EXTENSIONS_SCHEMA,
      id: ext(),
      attributes: { settings: { customExtensionSettings: '{}', ...settings } },
    },
    ...shortcuts.map(({ id, ...attributes }) => ({ type: SHORTCUTS_SCHEMA, id, attributes })),
  ],
});

/** The app's store, holding what a start would have loaded. */
export function createAppStore({
  settings,
  appSettings,
  customUserFields,
  token,
  user,
  configuration = {},
  shortcuts = [],
  middleware = [],
  extensions = {},
}: Situation = {}) {
  const app = {
    props: {},
    getExtensions: () => ({
      [ext()]: { reducer: auth, middleware },
      'marivo.loyalty': { reducer: loyalty },
      'marivo.pelnova': { reducer: pelnova },
      'trellik.application': { reducer: application },
      'trellik.i18n': { reducer: i18n },
      'trellik.navigation': { reducer: navigation },
      ...extensions,
    }),
    // Reads `store` only when called. A call before createStore has returned would throw, because
    // the constant is not yet initialised then.
    getStore: () => store,
  } as unknown as App;
  I18n.store({ de });
  I18n.locale = 'de';
  const store = createStore(app);
  keepApp(app);
  registerPointsAccount();
  registerResources();

  // Skips what the situation leaves out, so that resource stays unloaded. An empty list is truthy
  // and is dispatched, which makes "loaded but empty" different from "never loaded".
  const json = (answer: unknown, schema: string) =>
    answer && store.dispatch(loaded(answer, schema, '', { source: 'json' }));
  store.dispatch(
    loaded(createConfiguration(configuration, shortcuts), CONFIGURATION_SCHEMA, CONFIGURATION_TAG),
  );
  // The locale lives in two places, the I18n object above and the store's state, and both have to
  // say the same.
  store.dispatch(setLocale('de'));
  json(settings, EXTENSION_SETTINGS_SCHEMA);
  json(appSettings, APP_SETTINGS_SCHEMA);
  json(customUserFields, CUSTOM_USER_FIELDS_SCHEMA);
  if (token) store.dispatch(setAccessToken(token));
  if (user) {
    const { id = 'anna' } = user;
    // The id stands on the record and again among its attributes, so the fallback reaches both.
    const data = { type: USER_PROFILE_SCHEMA, id, attributes: { id, ...user } };
    store.dispatch(loaded({ data }, USER_PROFILE_SCHEMA, 'me'));
  }
  return store;
}

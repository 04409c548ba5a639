import { getAllShortcuts } from '~/extensions/trellik.application/app/state/selectors';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { os } from '~/platform/device/system';
import { type Sent, withoutNull } from '~/platform/http';
import { getOne, isError, isValid } from '~/platform/resource-store';
import { ext } from '../const';
import { NO_PERMISSION } from '../schemas';
import { getCustomUserStorage } from './anonymousUser';
import type { reducer } from './reducer';
import type { AppSettings, ScreenConfiguration, SettingsGroup, SettingsGroups } from './settings';
import type {
  AskedAfterLogin,
  CustomUserField,
  FieldChoice,
  OfflineModeSettings,
  UserRecord,
} from './types';

type State = unknown;

const FRAUD_STATUSES = ['confirmed', 'deleted_registered', 'multiple_devices_used'];

const sliceOf = sliceReader<typeof reducer>(ext());
const isEmpty = (value: unknown) => !value || Object.keys(value as object).length === 0;
const unlessEmpty = <T>(value: T): T | undefined => (isEmpty(value) ? undefined : value);

let settings: { stored?: unknown; groups?: Sent<SettingsGroups> } = {};

/** The backend's settings of one group, or all of them; nothing before they have loaded. */
export function getPelnaSettings(state: State): Sent<SettingsGroups> | undefined;
export function getPelnaSettings<Name extends keyof SettingsGroups>(
  state: State,
  group: Name,
): SettingsGroup<Name> | undefined;
export function getPelnaSettings(state: State, group?: keyof SettingsGroups) {
  const stored = unlessEmpty(sliceOf(state)?.extensionsettings);
  if (settings.stored !== stored) settings = { stored, groups: withoutNull(stored) };
  return group ? settings.groups?.[group] : settings.groups;
}

/** Whether the backend's settings are there, of this run or the last one; they may be empty. */
export const hasPelnaSettings = (state: State) =>
  getPelnaSettings(state) !== undefined || isValid(sliceOf(state)?.extensionsettings);

export const getAppSettings = (state: State): AppSettings | undefined =>
  unlessEmpty(sliceOf(state)?.appsettings);
/** Both settings answers as they came, with their load status, which the selectors above hide. */
export const getSettingsResources = (state: State) => ({
  appSettings: sliceOf(state)?.appsettings as unknown,
  extensionSettings: sliceOf(state)?.extensionsettings,
});
export const getClientId = (state: State) => getAppSettings(state)?.client ?? undefined;
export const selectClientName = (state: State): string => getAppSettings(state)?.client_name ?? '';

export const getAccessToken = (state: State): string | null =>
  sliceOf(state)?.auth?.access_token || null;
export const isAuthenticated = (state: State) => Boolean(getAccessToken(state));

let overlaid: { user?: UserRecord; storage?: object; result?: UserRecord } = {};

export function getUser(state: State): UserRecord | undefined {
  const user = getOne<UserRecord>(sliceOf(state)?.auth?.user, state);
  if (!user || isEmpty(user)) return undefined;
  const storage = getCustomUserStorage();
  if (isEmpty(storage)) return user;
  if (overlaid.user !== user || overlaid.storage !== storage) {
    overlaid = { user, storage, result: { ...user, ...storage } };
  }
  return overlaid.result;
}

/** While the record of a logged-in member is missing: whether its load has failed. */
export function getMissingUser(state: State): 'failed' | 'loading' | undefined {
  if (!isAuthenticated(state) || isUserValid(getUser(state))) return undefined;
  return isError(sliceOf(state).auth.user) ? 'failed' : 'loading';
}

export const getUserGroups = (state: State) => getUser(state)?.userGroups;
export const isUserValid = (user?: Partial<UserRecord> | null) => Boolean(user?.id);
export const isUserFraudulent = (user?: Partial<UserRecord> | null) =>
  FRAUD_STATUSES.includes(user?.fraud_status ?? '');
export const isUserVerified = (user?: Partial<UserRecord> | null) =>
  user?.notificationpreferences?.is_email_verified === true ||
  user?.notificationpreferences?.is_phone_number_verified === true;

const isFilled = (value: unknown) => typeof value === 'string' && value.trim() !== '';
export const hasVerificationField = (user?: Partial<UserRecord> | null) =>
  isFilled(user?.email) || isFilled(user?.phone_number);

export const isUserMergeable = (state: State) =>
  getPelnaSettings(state, 'auth')?.enable_account_merging === true &&
  getUser(state)?.is_mergeable === true &&
  sliceOf(state).merge?.success !== true;
/** The backend has said that the login is no longer good. */
export const isSessionRefused = (state: State) =>
  sliceOf(state)?.auth?.validateSession?.valid === false;
export const isUserManager = (state: State) =>
  sliceOf(state)?.auth?.validateSession?.is_manager === true;

export const getExternalToken = (state: State): string | undefined =>
  sliceOf(state)?.auth?.external_token?.external_token;

export const hasExternalTokenURL = (state: State) =>
  getAllShortcuts(state).some(({ settings }) => settings?.url?.includes?.('externalToken'));

export function getTransferToken(state: State, permissions: string | string[] = NO_PERMISSION) {
  const key = (Array.isArray(permissions) ? permissions.join(',') : permissions) || NO_PERMISSION;
  return getOne<{ id: string; token: string }>(sliceOf(state)?.transferTokens?.[key], state);
}

export const getUserVerified = (state: State): true | null => sliceOf(state).userVerified;
/** Whether the member has passed, in this run, everything that stands between login and app. */
export const isAdmitted = (state: State) =>
  isAuthenticated(state) && sliceOf(state)?.admitted === true;
export const getLoginScreenShown = (state: State): true | null => sliceOf(state).loginScreenShown;

export function getAskedAfterLoginData(state: State): Record<string, AskedAfterLogin>;
export function getAskedAfterLoginData(state: State, userId: string): AskedAfterLogin | undefined;
export function getAskedAfterLoginData(
  state: State,
  userId: string,
  key: keyof AskedAfterLogin,
): string[] | undefined;
export function getAskedAfterLoginData(state: State, userId = '', key?: keyof AskedAfterLogin) {
  const asked: Partial<Record<string, AskedAfterLogin>> = sliceOf(state).askedAfterLoginData;
  if (!userId) return asked;
  return key ? asked[userId]?.[key] : asked[userId];
}

const isPlaceholder = (choice: FieldChoice) => choice.value?.toLowerCase?.() === 'placeholder';

function compareChoices(a: FieldChoice, b: FieldChoice) {
  if (isPlaceholder(a) !== isPlaceholder(b)) return isPlaceholder(a) ? -1 : 1;
  if (!a.title || !b.title) return 0;
  return String(a.title).toLowerCase().localeCompare(String(b.title).toLowerCase());
}

export function getSortedUserField(field: CustomUserField): CustomUserField {
  const choices = field.metadata?.choices;
  if (field.type !== 'select' || !choices) return field;
  const sorted = Array.isArray(choices) ? [...choices].sort(compareChoices) : [];
  return { ...field, metadata: { ...field.metadata, choices: sorted } };
}

interface WrappedFields {
  data?: { attributes?: CustomUserField[] };
  attributes?: CustomUserField[];
}

/** The definitions arrive as the answer itself, or wrapped when the start-up prefetch brought them. */
export function selectSortedUserFields(answer: unknown): CustomUserField[] | undefined {
  const { data, attributes } = (answer ?? {}) as WrappedFields;
  const fields = [data?.attributes, attributes].find(Array.isArray) ?? answer;
  if (isEmpty(fields)) return undefined;
  return Object.values(fields as CustomUserField[]).map(getSortedUserField);
}

/** Whether the definitions are there, of this run or the last one; there may be none. */
export const hasCustomUserFields = (state: State) => isValid(sliceOf(state)?.customUserFields);

let sorted: { from?: unknown; fields?: CustomUserField[] } = {};

export function getCustomUserFields(state: State) {
  const from = sliceOf(state)?.customUserFields;
  if (sorted.from !== from) sorted = { from, fields: selectSortedUserFields(from) };
  return sorted.fields;
}

export function getOfflineModeSettings(state: State): OfflineModeSettings {
  const settings = getPelnaSettings(state, 'auth')?.offline_mode_settings;
  return {
    enabled: settings?.enabled ?? false,
    timeout: settings?.timeout || (os() === 'ios' ? 7000 : 9000),
    shortcutId: settings?.shortcut_id ?? '',
  };
}

const NO_COUNTRIES: string[] = [];
export const getAllowedCountries = (state: State): string[] =>
  getPelnaSettings(state, 'application')?.available_country_codes ?? NO_COUNTRIES;
export const getImageFromAssetsExtension = (state: State, name: string): string | undefined =>
  getPelnaSettings(state, 'app-assets')?.images?.[name] ?? undefined;
export const selectScreenConfig = (state: State, name: string): Sent<ScreenConfiguration> | null =>
  getPelnaSettings(state, 'navigation')?.screens?.[name] ?? null;

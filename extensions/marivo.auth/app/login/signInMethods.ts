/*
 * Decides which ways to log in are offered, from the settings, the platform and the installed
 * extensions. Each check needs all of its conditions, and missing settings count as a no. The
 * OAuth providers differ: they are listed with a flag and left for the caller to filter.
 */
import { client } from '~/config/client';
import { getExtension, hasExtension } from '~/extensions/trellik.state/app/getExtension';
import type { AnyComponent } from '~/platform/app-builder';
import { os, osVersion } from '~/platform/device/system';
import type { SettingsGroup } from '../state/settings';
import type { LoginScreenProps } from './types';

/**
 * Compared on iOS only, so an Android version number never counts here.
 */
const APPLE_SIGN_IN_VERSION = 13;

/** Extensions that offer a way in are optional: without one its control is left out. */
export const getControl = (extension: string, name: string) =>
  getExtension(extension)?.[name] as AnyComponent | undefined;

/** On iPhones Facebook logs in only those whom the app may ask about tracking. */
const canAskForFacebook = () =>
  os() !== 'ios' || Boolean(client.reasons[client.languages[0]]?.tracking);

/**
 * The settings and the app's own configuration must both switch it on.
 */
export const isFacebookLoginEnabled = (
  settings: SettingsGroup<'auth'> | undefined,
  { providers }: LoginScreenProps['settings'],
) =>
  settings?.enable_facebook_login === true &&
  providers?.facebook?.enabled === true &&
  canAskForFacebook();

export const isAppleLoginEnabled = (settings?: SettingsGroup<'auth'>) =>
  settings?.apple_login?.enabled === true && os() === 'ios' && osVersion() >= APPLE_SIGN_IN_VERSION;

/**
 * Each platform has its own switch, and without the extension's button there would be nothing to
 * show.
 */
export const isGoogleLoginEnabled = (settings?: SettingsGroup<'auth'>) =>
  settings?.google_login?.[os() === 'ios' ? 'enabled_ios' : 'enabled_android'] === true &&
  Boolean(getControl('marivo.google-signin', 'PelnaGoogleSigninButton'));

export const isFirebasePhoneLoginEnabled = (settings?: SettingsGroup<'auth'>) =>
  settings?.enable_firebase_phone_auth === true &&
  hasExtension('marivo.firebase') &&
  Boolean(getControl('marivo.firebase-phone-auth', 'FirebasePhoneAuthButton'));

export interface OAuthProvider {
  providerName: string;
  enabled: boolean;
  config: Record<string, unknown>;
}

/**
 * Keeps disabled providers in the list. An entry x without a value becomes providerName "x",
 * enabled false and an empty config.
 */
export const getOAuthProviders = (
  providers: SettingsGroup<'auth'>['oauth_providers'] = {},
): OAuthProvider[] =>
  Object.entries(providers).map(([providerName, provider]) => ({
    providerName,
    enabled: provider?.enabled ?? false,
    config: provider?.config ?? {},
  }));

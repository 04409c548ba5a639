import { ext as auth } from '~/extensions/marivo.auth/app/const';

type Params = Record<string, unknown>;

/** Records that a screen merely draws. All others set a screen up, or stand for what the backend says. */
const DRAWN_RECORDS = new Set([
  'book',
  'event',
  'item',
  'locationIdentifier',
  'marker',
  'photo',
  'photos',
  'place',
  'product',
  'shop',
  'video',
]);

/** Of these, what a link's own fields stand for. All others bring links that would pass for the club's. */
const LINKED_RECORDS = new Set(['locationIdentifier', 'shop']);

/**
 * They hand out the login or the position, open protected pages, lead a navigator elsewhere, or keep
 * the member on the screen.
 */
const OWN_PARAMS = new Set([
  'addAuthHeaderToBuyLink',
  'canGoBack',
  'forwardAuthHeader',
  'ignoreLoginProtection',
  'initial',
  'isFirstScreen',
  'isRootScreen',
  'path',
  'requireGeolocationPermission',
  'screen',
  'screenId',
]);

const WEB_VIEW_PARAMS: Record<string, string> = {
  url: 'string',
  title: 'string',
  showNavigationToolbar: 'boolean',
};

/**
 * They close the app or lead through a login: alone, they would keep the member from the app, or move
 * the member into the account of whoever has written the link.
 */
const GATE_SCREENS = new Set(
  [
    'AppOutOfDateScreen',
    'CardLoginScreen',
    'CustomLoginScreen',
    'EmailLoginScreen',
    'EmailVerificationScreen',
    'FraudScreen',
    'GroupedRegisterScreen',
    'LoginScreen',
    'MagicLinkModal',
    'MaintenanceModeScreen',
    'OTPScreen',
    'RegisterScreen',
    'SetupScreen',
    'TOSScreen',
  ].map(auth),
);

/** Whether a link or push may name the screen. */
export const isOpenToOutside = (screen = '') => !GATE_SCREENS.has(screen);

export const isWebView = (screen = '') => screen.includes('web-view');

/** Screens call these, and no link can bring a function. */
const CALLBACK = /^on[A-Z]/;

const isPlain = (value: unknown): boolean =>
  Array.isArray(value) ? value.every(isPlain) : typeof value !== 'object' || value === null;

/** What a link or push may hand to a screen; anybody can write a link. */
export function acceptOutsideParams(params: unknown, screen?: string, isLink = false): Params {
  if (typeof params !== 'object' || params === null || Array.isArray(params)) return {};
  const records = isLink ? LINKED_RECORDS : DRAWN_RECORDS;
  const isAccepted = ([name, value]: [string, unknown]) =>
    isWebView(screen)
      ? Object.hasOwn(WEB_VIEW_PARAMS, name) && typeof value === WEB_VIEW_PARAMS[name]
      : !OWN_PARAMS.has(name) && !CALLBACK.test(name) && (isPlain(value) || records.has(name));
  return Object.fromEntries(Object.entries(params).filter(isAccepted));
}

/*
 * Shows the alert for a refused tracking permission, with the other ways to sign in that the
 * settings leave open.
 */
import { ext as auth } from '~/extensions/marivo.auth/app/const';
import {
  isAppleLoginEnabled,
  isGoogleLoginEnabled,
} from '~/extensions/marivo.auth/app/login/signInMethods';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Alert } from '~/platform/kit';
import { ext } from '../const';

const text = textsOf(ext());

/**
 * The order here is the order in the alert. E-mail is named once, even when both the email
 * provider and otpConfig are enabled.
 */
function listOtherWays(state: unknown): string[] {
  const settings = getPelnaSettings(state, 'auth');
  const hasEmail = getExtensionSettings(state, auth())?.providers?.email?.enabled === true;
  return [
    ...(hasEmail || settings?.otpConfig?.enabled === true ? [text('email')] : []),
    ...(isAppleLoginEnabled(settings) ? ['Apple'] : []),
    ...(isGoogleLoginEnabled(settings) ? ['Google'] : []),
  ];
}

/** Tells a member who has refused tracking why Facebook is closed, and which ways are open. */
export function explainTracking(state: unknown) {
  const ways = listOtherWays(state).join(', ');
  // With no other way open, ways is empty and filter drops the second paragraph along with its
  // blank line. With e-mail and Google it lists “e-mail, Google”.
  const message = [text('trackingRefusedMessage'), ways && text('otherWays', { ways })];
  Alert.alert(text('trackingRefusedTitle'), message.filter(Boolean).join('\n\n'));
}

/*
 * Takes a member whose login link was refused to a screen for another kind of code, with the
 * address or number filled in. An e-mail address goes before a phone number. For a number, the
 * settings and the installed extensions together decide whose screen opens, and if neither way is
 * open, nothing happens.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { getStore } from '~/extensions/trellik.state/app/store';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { getPelnaSettings } from '../state/selectors';

interface RefusedLink {
  email?: string;
  phone?: string;
  /** The member was about to type the code of the same mail. */
  wasCodeRequested: boolean;
}

function getPhoneExtension() {
  const settings = getPelnaSettings(getStore()!.getState(), 'auth');
  const areInstalled = (...names: string[]) => names.every(hasExtension);
  // Firebase goes before the SMS login when both are enabled. A setting whose extension is not
  // installed counts as off, so the choice moves on to the next one.
  if (
    settings?.enable_firebase_phone_auth === true &&
    areInstalled('marivo.firebase', 'marivo.firebase-phone-auth')
  ) {
    return 'marivo.firebase-phone-auth';
  }
  return settings?.enable_sms_login === true && areInstalled('marivo.phone-auth')
    ? 'marivo.phone-auth'
    : undefined;
}

/** Offers another way in with the address or number that a refused login link was sent to. */
export function openMagicLinkFallback({ email, phone, wasCodeRequested }: RefusedLink) {
  if (email) {
    NavigationStacks.openStack(ext(), { preFilledEmail: email }, ext('OTPScreen'));
    if (wasCodeRequested) {
      Alert.alert(
        I18n.t(ext('magicLinkModal.loginErrorTitle')),
        I18n.t(ext('magicLinkModal.loginErrorMessage')),
      );
    }
    return;
  }
  // Without a number the settings are not even read.
  const extension = phone && getPhoneExtension();
  if (extension) {
    const params = { preFilledPhoneNumber: phone };
    NavigationStacks.openStack(NAV_APP_SCREENS_STACK, params, `${extension}.PhoneNumberScreen`);
  }
}

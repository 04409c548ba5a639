import { isUserVerified } from '~/extensions/marivo.auth/app/state/selectors';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { showNotice } from '../showNotice';
import { isSuccessful } from './responses';

const text = textsOf(ext('emailVerification'));

const tell = (outcome: 'verificationSent' | 'verificationError', email: string) =>
  Alert.alert(text(`${outcome}Title`), text(`${outcome}Message`, { email }));

/** For who says that the address is confirmed when it isn't. */
export const tellUnverified = () => showNotice(text('verificationNeededTitle'));

/** Has the backend send a new mail with a link. Gives the response, or the error; never rejects. */
export async function sendVerificationEmail(accessToken: string, email: string): Promise<unknown> {
  try {
    const response = await callBackend('/users/request-email-activation/', {
      method: 'POST',
      token: accessToken,
    });
    tell(isSuccessful(response) ? 'verificationSent' : 'verificationError', email);
    return response;
  } catch (error) {
    console.warn('Error sending verification email: ', error);
    tell('verificationError', email);
    return error;
  }
}

/** Runs the action for a verified member; any other is offered a verification mail. */
export async function verifyEmailAddress(
  accessToken: string,
  user: UserRecord,
  action: () => unknown,
) {
  if (isUserVerified(user)) {
    await action();
    return;
  }
  Alert.alert(
    text('verificationNeededTitle'),
    text('verificationNeededMessage'),
    [
      { text: text('cancleButtonText') },
      {
        text: text('sendButtonText'),
        onPress: () => sendVerificationEmail(accessToken, user.email ?? ''),
      },
    ],
    { cancelable: false },
  );
}

import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { AccessToken, LoginManager } from '~/platform/device/facebook';
import { ext } from '../const';

async function readToken() {
  const current = await AccessToken.getCurrentAccessToken();
  if (!current?.accessToken) throw new Error();
  return current.accessToken;
}

/** The token of a login that the phone already has, else of one that the member does now. */
export async function getFacebookToken(): Promise<string> {
  try {
    await AccessToken.refreshCurrentAccessTokenAsync();
    return await readToken();
  } catch {
    const answer = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (answer.isCancelled) throw new Error(I18n.t(ext('loginCancelErrorMessage')));
    return readToken();
  }
}

import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { AccessToken, LoginManager } from '~/platform/device/facebook';
import { PERMISSIONS, RESULTS, request } from '~/platform/device/permissions';
import { os } from '~/platform/device/system';
import { ext } from '../const';

async function readToken() {
  const current = await AccessToken.getCurrentAccessToken();
  if (!current?.accessToken) throw new Error();
  return current.accessToken;
}

/** Members who refuse it on an iPhone get a token from Facebook that no server accepts. */
const mayTrack = async () =>
  os() !== 'ios' || (await request(PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY)) === RESULTS.GRANTED;

/** The `code` of the failure when the member has refused what Facebook needs on iPhones. */
export const TRACKING_REFUSED = 'tracking-refused';

/** The token of a login that the phone already has, else of one that the member does now. */
export async function getFacebookToken(): Promise<string> {
  try {
    await AccessToken.refreshCurrentAccessTokenAsync();
    return await readToken();
  } catch {
    if (!(await mayTrack())) throw Object.assign(new Error(), { code: TRACKING_REFUSED });
    const answer = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (answer.isCancelled) throw new Error(I18n.t(ext('loginCancelErrorMessage')));
    return readToken();
  }
}

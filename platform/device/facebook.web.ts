/*
 * Plays Facebook's login, token and share dialog with the answers of the simulated device. The
 * token lives only in this module: a login sets it, logOut clears it, and a reload loses it.
 */
import { answerSignIn, device, record } from '../device/simulated-device';
import type { FacebookToken, LinkContent } from './facebook';

let current: FacebookToken | null = null;

export const AccessToken = {
  async refreshCurrentAccessTokenAsync() {
    if (!current) throw new Error('No Facebook login on this device');
    return current;
  },
  getCurrentAccessToken: async () => current,
};

export const LoginManager = {
  async logInWithPermissions(permissions: string[]) {
    record('facebook', 'logInWithPermissions', permissions);
    const answer = answerSignIn<{ isCancelled?: boolean; accessToken?: string }>('facebook');
    // Returns before the token is touched, so an earlier login stays valid.
    if (answer.isCancelled) return { isCancelled: true };
    // A login that brings no token still succeeds, but clears the earlier one.
    current = answer.accessToken ? { accessToken: answer.accessToken } : null;
    return { isCancelled: false };
  },
  logOut() {
    current = null;
  },
};

export const ShareDialog = {
  canShow: async () => true,
  async show(content: LinkContent) {
    record('facebook', 'share', content);
    return device.state.share === 'done'
      ? { isCancelled: false, postId: 'browser-post' }
      : { isCancelled: true };
  },
};

import { LoginManager } from '~/platform/device/facebook';

/** The next login with Facebook asks for the account again. */
export function closeFacebookSession() {
  try {
    LoginManager.logOut();
  } catch (error) {
    console.warn('The Facebook session could not be closed', error);
  }
}

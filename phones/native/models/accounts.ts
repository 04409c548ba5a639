// Sign-in with other accounts. `device.accounts` holds the tokens of those who sign in; where there is
// none, the member closes the window.
import type { Models, Phone } from '../../types';

/**
 * Imitates the native modules for signing in with Google, Facebook and, except on Android, Apple.
 * A sign-in hands `phone.windows.present` a callback that reads the member's token from
 * `device.accounts`; Google's and Facebook's are then kept on `disk`, where later calls look them
 * up. Google and Apple answer a missing account with an error, Facebook with `isCancelled`. The
 * Google client and the Facebook flag live only in this closure, so each new set of models needs
 * `configure` (for Google on iPhones) and `initializeSDK` again before use.
 */
export function createAccountModels(phone: Phone): Models {
  const { device, disk, os } = phone;
  let googleClient: string | undefined;
  let isFacebookAwake = false;
  // Scripts tell a closed window from other failures by `code`, not by the message.
  const fail = (message: string, code: string) => Object.assign(new Error(message), { code });
  /** Until it is started, the SDK refuses requests on Android and knows no stored login on iPhones. */
  const needFacebook = () => {
    if (!isFacebookAwake) phone.report('native', "Facebook's SDK is used before initializeSDK");
  };
  // Built anew at each call, so the token always seems fresh: it expires 1e9 ms, about 11.5 days,
  // from now. Both callers make sure first that an account is stored.
  const toFacebook = () => ({
    accessToken: disk.facebookAccount,
    applicationID: '1',
    userID: '7',
    permissions: ['email'],
    declinedPermissions: [],
    expiredPermissions: [],
    accessTokenSource: 'WEB_VIEW',
    expirationTime: Date.now() + 1e9,
    lastRefreshTime: Date.now(),
    dataAccessExpirationTime: Date.now() + 1e9,
  });

  return {
    turbo: {
      RNGoogleSignin: {
        // The code for a cancelled sign-in differs by system and has to match what `signIn` throws
        // below, or a script that compares the two takes a closed window for a real failure.
        getConstants: () => ({
          BUTTON_SIZE_ICON: 2,
          BUTTON_SIZE_WIDE: 1,
          BUTTON_SIZE_STANDARD: 0,
          SIGN_IN_CANCELLED: os === 'android' ? '12501' : '-5',
          SIGN_IN_REQUIRED: '4',
          IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS',
          PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
          SCOPES_ALREADY_GRANTED: '-8',
          ONE_TAP_START_FAILED: 'ONE_TAP_START_FAILED',
          NO_SAVED_CREDENTIAL_FOUND: 'NO_SAVED_CREDENTIAL_FOUND',
          DEVELOPER_ERROR: '10',
        }),
        // Each call replaces the client of the one before; options without `iosClientId` clear it.
        configure(options: { iosClientId?: string }) {
          // The stand-in Firebase file names no client, as one without Google sign-in
          // (`RNGoogleSignin.mm`).
          googleClient = options.iosClientId;
          return null;
        },
        playServicesAvailable: () => true,
        signIn() {
          if (os === 'ios') {
            // Google's own package ends the app otherwise.
            if (!googleClient) phone.report('crash', 'You must specify |clientID|');
            // iPhones come back from Google by a link whose scheme is the client's id with its
            // parts reversed: `12-ab.apps.googleusercontent.com` demands `link
            // com.googleusercontent.apps.12-ab`.
            phone.demand(`link ${googleClient?.split('.').reverse().join('.')}`, 'Google');
          }
          return phone.windows.present('The sign-in with Google', () => {
            phone.questions.push('google');
            // While an account is signed in, Android's `GoogleSignInClient` takes it without asking.
            const account = (os === 'android' && disk.googleAccount) || device.accounts.google;
            if (!account) throw fail('Sign in action cancelled', os === 'android' ? '12501' : '-5');
            // From here on `hasPreviousSignIn` is true, and Android keeps answering with this
            // token, even if `device.accounts.google` changes, until `signOut`.
            disk.googleAccount = account;
            return {
              user: {
                id: '1',
                name: 'Gina',
                email: 'gina@tesmar.example',
                photo: null,
                familyName: null,
                givenName: 'Gina',
              },
              scopes: [],
              idToken: account,
              serverAuthCode: null,
            };
          });
        },
        hasPreviousSignIn: () => Boolean(disk.googleAccount),
        // Forgets only what the app has stored. The account stays on the device, so the next
        // `signIn` can succeed again.
        signOut() {
          disk.googleAccount = undefined;
          return null;
        },
      },
      FBSettings: {
        initializeSDK() {
          isFacebookAwake = true;
        },
      },
      FBLoginManager: {
        logInWithPermissions() {
          needFacebook();
          return phone.windows.present('The login of Facebook', () => {
            // Read inside the callback, as is the permission for tracking below: what counts is
            // their state when the window is answered, not when the login was asked for.
            const account = device.accounts.facebook;
            // Without it, Facebook's SDK gives iPhones the token of a limited login, which no server
            // accepts.
            const isLimited = os === 'ios' && !disk.granted.tracking;
            // Only an existing account can become `limited`. Without one, `undefined` is stored,
            // and `getCurrentAccessToken` then gives null.
            disk.facebookAccount = account && isLimited ? 'limited' : account;
            return {
              isCancelled: !device.accounts.facebook,
              grantedPermissions: ['email'],
              declinedPermissions: [],
            };
          });
        },
        logOut() {
          needFacebook();
          disk.facebookAccount = undefined;
        },
      },
      FBAccessToken: {
        // No login is a normal answer here, null, whereas the refresh below throws for it.
        getCurrentAccessToken(done: (token: object | null) => void) {
          needFacebook();
          done(disk.facebookAccount ? toFacebook() : null);
        },
        refreshCurrentAccessTokenAsync() {
          needFacebook();
          if (!disk.facebookAccount) throw fail('No current access token', 'FacebookSDK');
          // The token stays the same; only its times are new.
          return toFacebook();
        },
      },
      FBShareDialog: {
        canShow: () => true,
        show(content: { contentUrl: string }) {
          needFacebook();
          return phone.windows.present("Facebook's share dialog", () => {
            // Keeps the shared address in `phone.left`; the dialog has no way to be cancelled.
            phone.left.push(content.contentUrl);
            return { isCancelled: false, postId: null };
          });
        },
      },
    },
    expo:
      os === 'android'
        ? {}
        : {
            ExpoAppleAuthentication: {
              isAvailableAsync: () => true,
              requestAsync(options: { requestedScopes?: number[] }) {
                // Comes before the window, so the entitlement is asked for even if the member then
                // cancels.
                phone.demand('com.apple.developer.applesignin', 'The sign-in with Apple');
                return phone.windows.present('The sign-in with Apple', () => {
                  if (!device.accounts.apple)
                    throw fail(
                      'The user canceled the authorization attempt',
                      'ERR_REQUEST_CANCELED',
                    );
                  // Apple tells an app the name of an account only once.
                  const hasName = options.requestedScopes?.includes(0) && !disk.isAppleNameTold;
                  // Set only after `hasName` has been worked out; the other way round, even the
                  // first sign-in would get no name. A cancelled one has thrown before this and
                  // leaves the name untold.
                  disk.isAppleNameTold = true;
                  const fullName = {
                    givenName: hasName ? 'Gina' : null,
                    familyName: null,
                    middleName: null,
                    namePrefix: null,
                    nameSuffix: null,
                    nickname: null,
                  };
                  // The address is null even for a script that asks for it, so a script has to
                  // manage with the token alone.
                  return {
                    user: '1',
                    state: null,
                    fullName,
                    email: null,
                    realUserStatus: 2,
                    identityToken: device.accounts.apple,
                    authorizationCode: 'code',
                  };
                });
              },
            },
          },
  };
}

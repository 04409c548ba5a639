import * as sdk from 'react-native-fbsdk-next';
import { inTime } from '../device/in-time';
import { afterModals } from '../device/leaving-modals';

export interface FacebookToken {
  accessToken: string;
}
export interface LinkContent {
  contentType: 'link';
  contentUrl: string;
  quote?: string;
}

// This file loads at its first use: Facebook hears of nobody who doesn't use it.
sdk.Settings.initializeSDK();

export const AccessToken: {
  refreshCurrentAccessTokenAsync(): Promise<unknown>;
  getCurrentAccessToken(): Promise<FacebookToken | null>;
} = {
  // Facebook's server is asked, without a limit.
  refreshCurrentAccessTokenAsync: () => inTime(sdk.AccessToken.refreshCurrentAccessTokenAsync()),
  getCurrentAccessToken: () => sdk.AccessToken.getCurrentAccessToken(),
};

export const LoginManager: {
  logInWithPermissions(permissions: string[]): Promise<{ isCancelled: boolean }>;
  /** Forgets the token, so that the next login asks for the account. */
  logOut(): void;
} = {
  async logInWithPermissions(permissions) {
    await afterModals();
    return sdk.LoginManager.logInWithPermissions(permissions);
  },
  logOut: () => sdk.LoginManager.logOut(),
};

export const ShareDialog: {
  canShow(content: LinkContent): Promise<boolean>;
  show(content: LinkContent): Promise<{ isCancelled: boolean; postId?: string }>;
} = {
  canShow: (content) => sdk.ShareDialog.canShow(content),
  async show(content) {
    await afterModals();
    const { isCancelled, postId } = await sdk.ShareDialog.show(content);
    // Android often knows no id, and says null.
    return { isCancelled, postId: postId ?? undefined };
  },
};

import Share from 'react-native-share';
import { afterModals } from '../device/leaving-modals';

export interface ShareOptions {
  title?: string;
  subject?: string;
  message?: string;
  /** A web address, or a file as data URL. */
  url?: string;
  /** The file's extension or media type. */
  type?: string;
  /** False: closing the sheet gives `success` false in place of a rejection. */
  failOnCancel?: boolean;
}
export interface ShareResult {
  success: boolean;
  /** What the member chose, such as "com.apple.UIKit.activity.SaveToCameraRoll". */
  message: string;
}

/** Rejects with "User did not share" when the member closes the sheet. */
export const share = async (options: ShareOptions): Promise<ShareResult> => {
  await afterModals();
  const { success, message } = await Share.open({ ...options, showAppsToView: false });
  return { success, message };
};

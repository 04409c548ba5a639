import Share from 'react-native-share';
import { LENGTH_OF_A_DOUBLE_PRESS } from '../device/double-press';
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

async function openSheet(options: ShareOptions): Promise<ShareResult> {
  await afterModals();
  const { success, message } = await Share.open({ ...options, showAppsToView: false });
  return { success, message };
}

let opened: { sheet: Promise<ShareResult>; at: number } | undefined;

/**
 * Rejects with "User did not share" when the member closes the sheet. A double press opens it once:
 * iPhones would lay a second one over the first.
 */
export function share(options: ShareOptions): Promise<ShareResult> {
  if (!opened || Date.now() - opened.at > LENGTH_OF_A_DOUBLE_PRESS) {
    opened = { sheet: openSheet(options), at: Date.now() };
  }
  return opened.sheet;
}

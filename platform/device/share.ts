import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import { LENGTH_OF_A_DOUBLE_PRESS } from '../device/double-press';
import { deleteFiles } from '../device/download';
import { afterModals } from '../device/leaving-modals';
import { os } from '../device/system';

export interface ShareOptions {
  title?: string;
  subject?: string;
  message?: string;
  /** A web address, or a file as data URL. */
  url?: string;
  /** The file's extension. */
  type?: string;
  /** False: closing the sheet gives `success` false in place of a rejection. */
  failOnCancel?: boolean;
}
export interface ShareResult {
  success: boolean;
  /** What the member chose, such as "com.apple.UIKit.activity.SaveToCameraRoll". */
  message: string;
}

/** Every shared file has the same name, so that it is found again. */
const NAME = 'file';

/** The package leaves what was shared on the phone, since other apps may still read it. */
export function forgetSharedFiles(): Promise<void> {
  const { CacheDir } = BlobUtil.fs.dirs;
  return deleteFiles(
    os() === 'android' ? `${CacheDir}/Download` : `${CacheDir}/../../tmp`,
    `${NAME}.`,
  );
}

/** Android adds the extension itself, and can hand on only what lies in the app's inner storage. */
const getFileOptions = (type = 'png') =>
  os() === 'android'
    ? { filename: NAME, useInternalStorage: true }
    : { filename: `${NAME}.${type}` };

async function openSheet(options: ShareOptions): Promise<ShareResult> {
  await afterModals();
  const isFile = options.url?.startsWith('data:');
  if (isFile) await forgetSharedFiles().catch(() => console.warn('A shared file stays'));
  const { success, message } = await Share.open({
    ...options,
    ...(isFile && getFileOptions(options.type)),
  });
  return { success, message };
}

let opened: { sheet: Promise<ShareResult>; at: number } | undefined;

/**
 * Rejects with "User did not share" when the member closes the sheet. A double press opens it once:
 * iPhones would lay a second one over the first.
 */
export function share(options: ShareOptions): Promise<ShareResult> {
  if (!opened || performance.now() - opened.at > LENGTH_OF_A_DOUBLE_PRESS) {
    opened = { sheet: openSheet(options), at: performance.now() };
  }
  return opened.sheet;
}

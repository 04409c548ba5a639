/*
 * Loads a file onto the device, then leaves it in Android's downloads or passes it to the share
 * sheet. `downloadFileFromUrl` checks the address and the write permission, `downloadAndHandOn`
 * picks the folder and checks the status, and `shareFile` hands on the cached copy and deletes it.
 * Refusals come back as results, while what is thrown on the way ends in the one catch of
 * `downloadFileFromUrl`.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { deleteFile, downloadFile, readAsBase64 } from '~/platform/device/download';
import { check, PERMISSIONS, RESULTS, request } from '~/platform/device/permissions';
import { share } from '~/platform/device/share';
import { os, osVersion } from '~/platform/device/system';
import { showToast } from '~/platform/kit';
import { ext } from '../../const';
import { showNotice } from '../showNotice';

export interface DownloadOptions {
  /** Without the extension. */
  name?: string;
  /** The file's extension. */
  type?: string;
  /** On Android: share the file in place of keeping it. iOS always shares. */
  androidShare?: boolean;
  /** Tell the member of the success and of a refused download. */
  handleAlerts?: boolean;
}
export interface DownloadResult {
  /**
   * False without an `error` means that the permission to write was refused.
   */
  success: boolean;
  error?: Error;
}

const MIME_TYPES: Record<string, string> = {
  jpg: 'image/jpeg',
  pdf: 'application/pdf',
  png: 'image/png',
  txt: 'text/plain',
};
const getMimeType = (type: string) => MIME_TYPES[type] ?? 'application/octet-stream';
const SAVED_TO_PHOTOS = 'com.apple.UIKit.activity.SaveToCameraRoll';
/** From Android 10 on an app may add files to the downloads without asking. */
const FREE_DOWNLOADS_API_LEVEL = 29;

const showText = (key: string) => showNotice(I18n.t(ext(`fileDownload.${key}`)));
const failed = (message: string): DownloadResult => ({ success: false, error: new Error(message) });

async function mayWriteFiles(): Promise<boolean> {
  if (os() === 'ios' || osVersion() >= FREE_DOWNLOADS_API_LEVEL) return true;
  const permission = PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE;
  // The dialog opens only when the permission isn't there yet.
  const isGranted = (await check(permission)) === RESULTS.GRANTED;
  return isGranted || (await request(permission)) === RESULTS.GRANTED;
}

async function shareFile(path: string, type: string, handleAlerts: boolean) {
  try {
    const url = `data:${getMimeType(type)};base64,${await readAsBase64(path)}`;
    // With `failOnCancel` off, a closed sheet comes back as `success: false` instead of an
    // exception, so it is handled below and not in the caller's catch.
    const { success, message } = await share({ title: '', url, type, failOnCancel: false });
    if (!success) return failed('Share dismissed');
    if (os() === 'ios' && handleAlerts && message === SAVED_TO_PHOTOS) showText('successMessage');
    return { success: true };
  } finally {
    // Runs after a failed read or share, too. It isn't awaited, and its failure is only logged, so
    // the cleanup neither delays nor changes the result.
    deleteFile(path).catch((error) => console.warn('A shared file stays in the cache', error));
  }
}

async function downloadAndHandOn(url: string, options: DownloadOptions): Promise<DownloadResult> {
  const { name, type: givenType, androidShare = false, handleAlerts = true } = options;
  const type = givenType || 'png';
  const isKept = os() === 'android' && !androidShare;
  // An empty name or type counts as missing: at 1700000000000 ms, no name and no type give
  // "file_1700000000000.png".
  const { status, path } = await downloadFile(url, {
    name: `${name || `file_${Date.now()}`}.${type}`,
    mimeType: getMimeType(type),
    folder: isKept ? 'downloads' : 'cache',
  });
  // Any other status is a refusal, even another 2xx.
  if (status !== 200) {
    if (handleAlerts) showText('errorMessage');
    return failed('Download status not OK');
  }
  if (!isKept) return shareFile(path, type, handleAlerts);
  if (handleAlerts) showText('successMessage');
  return { success: true };
}

/**
 * Downloads a file and keeps it in the phone's downloads (Android) or opens the
 * share sheet with it. Never rejects; false without an address.
 */
export async function downloadFileFromUrl(
  url?: string,
  options: DownloadOptions = {},
): Promise<DownloadResult | false> {
  if (!url) {
    console.warn('Missing required param -> fileUrl');
    return false;
  }
  try {
    if (!(await mayWriteFiles())) {
      showToast(I18n.t(ext('fileDownload.permissionMissing')));
      return { success: false };
    }
    // The await matters: without it a rejection would pass by the catch below and reach the
    // caller.
    return await downloadAndHandOn(url, options);
  } catch (error) {
    // `handleAlerts` has no say here: a thrown failure is told even when it is false. Only the
    // message of a member who didn't share stays quiet, and that is still no success.
    if ((error as Error)?.message !== 'User did not share') showText('errorMessage');
    return { success: false, error: error as Error };
  }
}

import BlobUtil, { type FetchBlobResponse, type StatefulPromise } from 'react-native-blob-util';
import { toMediaAddress } from '../device/addresses';
import { os } from '../device/system';

export interface DownloadOptions {
  /** With its extension. */
  name: string;
  mimeType: string;
  /** `downloads` is the folder that the member sees; Android only. */
  folder: 'cache' | 'downloads';
}
export interface Download {
  status: number;
  /** Where the file lies in the cache. */
  path: string;
}

const LONGEST_SILENCE = 30_000;

/** Gives a download up whose server has gone silent: Android would wait for ever. */
function whileItComes(task: StatefulPromise<FetchBlobResponse>): Promise<FetchBlobResponse> {
  let timer: ReturnType<typeof setTimeout>;
  return new Promise<FetchBlobResponse>((resolve, reject) => {
    const giveUp = () => {
      reject(new Error('The download has stalled'));
      task.cancel();
    };
    const goOn = () => {
      clearTimeout(timer);
      timer = setTimeout(giveUp, LONGEST_SILENCE);
    };
    goOn();
    task.progress(goOn);
    task.then(resolve, reject);
  }).finally(() => clearTimeout(timer));
}

/** Downloads a file. Whatever the status is, it resolves; it rejects without an answer. */
export async function downloadFile(url: string, options: DownloadOptions): Promise<Download> {
  const { name, mimeType, folder } = options;
  const path = `${BlobUtil.fs.dirs.CacheDir}/${name}`;
  const response = await whileItComes(BlobUtil.config({ path }).fetch('GET', toMediaAddress(url)));
  const { status } = response.info();
  if (folder === 'downloads') {
    if (status === 200) {
      const file = { name, mimeType, parentFolder: '' };
      await BlobUtil.MediaCollection.copyToMediaStore(file, 'Download', path);
    }
    await deleteFile(path);
  }
  return { status, path };
}

const PICKED = 'picked_';

/** A copy of what another app offers: Android may take the right to read the original away. */
export async function copyToCache(address: string): Promise<string> {
  const path = `${BlobUtil.fs.dirs.CacheDir}/${PICKED}${Date.now()}`;
  await BlobUtil.fs.cp(address, path);
  return `file://${path}`;
}

export const readAsBase64 = (path: string): Promise<string> => BlobUtil.fs.readFile(path, 'base64');
/** Takes its path or its address: iPhones would find no file by an address, and say nothing. */
export const deleteFile = (path: string): Promise<void> =>
  BlobUtil.fs.unlink(path.replace(/^file:\/\//, ''));

/** Deletes what lies in the folder under names that begin so. */
export async function deleteFiles(folder: string, beginning = ''): Promise<void> {
  const names = await BlobUtil.fs.ls(folder).catch(() => []); // there is no folder before the first file
  const found = names.filter((name) => name.startsWith(beginning));
  await Promise.all(found.map((name) => deleteFile(`${folder}/${name}`)));
}

/** The copies of what the member has chosen for forms; iPhones' package keeps them in a folder. */
export function forgetPickedFiles(): Promise<void> {
  const { CacheDir } = BlobUtil.fs.dirs;
  return os() === 'android'
    ? deleteFiles(CacheDir, PICKED)
    : deleteFiles(`${CacheDir}/DocumentPicker`);
}

const SHOWN = 'shown_';
let shownDocuments = 0;

export const forgetDocuments = (): Promise<void> => deleteFiles(BlobUtil.fs.dirs.CacheDir, SHOWN);

/**
 * A name in the cache for one load of a document. The files stay, since Android reads them again
 * whenever a covered screen comes back; the first load of a run deletes those of earlier ones.
 */
export function nameDocument(): string {
  if (shownDocuments === 0) forgetDocuments().catch(() => console.warn('Old documents stay'));
  shownDocuments += 1;
  return `${SHOWN}${Date.now()}_${shownDocuments}.pdf`;
}

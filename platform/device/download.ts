import BlobUtil from 'react-native-blob-util';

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

/** Downloads a file. Whatever the status is, it resolves; it rejects without an answer. */
export async function downloadFile(url: string, options: DownloadOptions): Promise<Download> {
  const { name, mimeType, folder } = options;
  const path = `${BlobUtil.fs.dirs.CacheDir}/${name}`;
  const response = await BlobUtil.config({ path }).fetch('GET', url);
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

export const readAsBase64 = (path: string): Promise<string> => BlobUtil.fs.readFile(path, 'base64');
/** Takes its path or its address: iPhones would find no file by an address, and say nothing. */
export const deleteFile = (path: string): Promise<void> =>
  BlobUtil.fs.unlink(path.replace(/^file:\/\//, ''));

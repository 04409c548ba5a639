/*
 * Keeps downloaded files in a map that stands in for the cache folder, or hands them to the
 * browser to save. Paths are mere keys of that map, so a file is gone once the page reloads. The
 * functions that tidy up on phones do nothing here.
 */
import { fetch } from '../device/network';
import { record } from '../device/simulated-device';
import type { DownloadOptions } from './download';

const cache = new Map<string, Blob>();

function saveToDownloads(file: Blob, name: string) {
  if (typeof document === 'undefined') return;
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  URL.revokeObjectURL(link.href);
}

export async function downloadFile(url: string, options: DownloadOptions) {
  record('download', 'downloadFile', url, options);
  const response = await fetch(url);
  const path = `/cache/${options.name}`;
  const file = await response.blob();
  // The cache takes the body whatever the status is, even that of a 404, so callers must look at
  // the status. Only a 200 is saved for the member.
  if (options.folder === 'cache') cache.set(path, file);
  else if (response.status === 200) saveToDownloads(file, options.name);
  return { status: response.status, path };
}

export const copyToCache = async (address: string) => address;

export async function readAsBase64(path: string) {
  const file = cache.get(path);
  if (!file) throw new Error(`No such file: ${path}`);
  const bytes = new Uint8Array(await file.arrayBuffer());
  let text = '';
  // btoa wants one character for each byte, with codes up to 255: the bytes 72 and 105 become
  // "Hi", and then "SGk=".
  for (const byte of bytes) text += String.fromCharCode(byte);
  return btoa(text);
}

export async function deleteFile(path: string) {
  cache.delete(path);
}

export async function deleteFiles() {}
export async function forgetPickedFiles() {}
export async function forgetDocuments() {}
export const nameDocument = () => '';

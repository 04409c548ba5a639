import { getDocumentAsync } from 'expo-document-picker';
import { copyToCache, forgetPickedFiles } from '../device/download';
import { afterModals } from '../device/leaving-modals';
import { os } from '../device/system';

const categories = {
  allFiles: '*/*',
  audio: 'audio/*',
  csv: 'text/csv',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  images: 'image/*',
  pdf: 'application/pdf',
  plainText: 'text/plain',
  ppt: 'application/vnd.ms-powerpoint',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  video: 'video/*',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  zip: 'application/zip',
};
export type FileCategory = keyof typeof categories;

export interface PickedFile {
  name: string;
  /** In bytes; absent where the provider doesn't say. */
  size?: number;
  type: string;
  uri: string;
  /** Only in the browser, which reads no content from an address. */
  file?: File;
}

/** React Native sends all other letters and signs in code, which nobody decodes. */
const toPlainName = (name: string) =>
  name
    .normalize('NFD')
    .replace(/([aou])\u0308/gi, '$1e')
    .replace(/ß/g, 'ss')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^\w.-]/g, '_');

/** The file as a part of form data; phones read its content when they send it. */
export const toFilePart = ({ file, uri, name, type }: PickedFile) =>
  file ?? ({ uri, name: toPlainName(name), type } as unknown as Blob);

let hasTidied = false;

/** What was chosen in earlier runs has been sent or given up: no form outlives the app. */
async function forgetEarlierFiles() {
  if (hasTidied) return;
  hasTidied = true;
  await forgetPickedFiles().catch(() => console.warn('Files of earlier forms stay'));
}

/** Lets the member choose one file; null when cancelled. */
export async function pickDocument(types: FileCategory[]): Promise<PickedFile | null> {
  await forgetEarlierFiles();
  await afterModals();
  const { canceled, assets } = await getDocumentAsync({
    type: types.map((type) => categories[type] ?? categories.allFiles),
    // Android's picker would stop the app for as long as the file takes from the cloud.
    copyToCacheDirectory: os() === 'ios',
  });
  if (canceled) return null;
  const { name, size, mimeType = 'application/octet-stream', uri, file } = assets[0];
  const address = os() === 'android' ? await copyToCache(uri) : uri;
  return { name, size, type: mimeType, uri: address, ...(file && { file }) };
}

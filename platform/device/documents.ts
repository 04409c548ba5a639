import { getDocumentAsync } from 'expo-document-picker';
import { afterModals } from '../device/leaving-modals';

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

/** The file as a part of form data; phones read its content when they send it. */
export const toFilePart = ({ file, uri, name, type }: PickedFile) =>
  file ?? ({ uri, name, type } as unknown as Blob);

/** Lets the member choose one file; null when cancelled. */
export async function pickDocument(types: FileCategory[]): Promise<PickedFile | null> {
  await afterModals();
  const { canceled, assets } = await getDocumentAsync({
    type: types.map((type) => categories[type] ?? categories.allFiles),
  });
  if (canceled) return null;
  const { name, size, mimeType = 'application/octet-stream', uri, file } = assets[0];
  return { name, size, type: mimeType, uri, ...(file && { file }) };
}

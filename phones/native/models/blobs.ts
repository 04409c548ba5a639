// What requests carry: texts, files, forms, and the blobs that the script knows only by their ids.
import { Buffer } from 'node:buffer';
import { randomUUID } from 'node:crypto';
import type { Phone } from '../../types';

type Headers = Record<string, string>;

/** A part of a form, as React Native's `FormData` gives it; Android gets the headers as pairs. */
interface Part {
  headers: Headers | [string, string][];
  string?: string;
  uri?: string;
}
interface Blob {
  blobId: string;
  type?: string;
}
/** What `convertRequestBody` of React Native makes of a body. */
export interface Body {
  string?: string;
  base64?: string;
  uri?: string;
  blob?: Blob;
  formData?: Part[];
}

export function createBlobs(phone: Phone) {
  const blobs = new Map<string, Buffer>();
  const read = ({ blobId }: Blob) => {
    const content = blobs.get(blobId);
    if (!content) throw new Error(`No blob ${blobId}`);
    return content;
  };

  const readPart = ({ string, uri }: Part) => {
    if (string !== undefined) return Buffer.from(string);
    const content = uri && phone.readFile(uri);
    if (!content) throw new Error(`Could not retrieve file for uri ${uri}`);
    return content;
  };
  /** Its refusals are those of React Native's `NetworkingModule.kt`. */
  const toMultipart = (parts: Part[], boundary: string) => {
    const chunks: Buffer[] = [];
    for (const part of parts) {
      const headers: Headers = Array.isArray(part.headers)
        ? Object.fromEntries(part.headers)
        : part.headers;
      if (part.string === undefined && !part.uri) throw new Error('Unrecognized FormData part.');
      if (part.uri && !headers['content-type'])
        throw new Error('Binary FormData part needs content-type header.');
      const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}\r\n`);
      chunks.push(
        Buffer.from(`--${boundary}\r\n${lines.join('')}\r\n`),
        readPart(part),
        Buffer.from('\r\n'),
      );
    }
    return Buffer.concat([...chunks, Buffer.from(`--${boundary}--\r\n`)]);
  };

  return {
    /** Gives the bytes; a form also writes its type into the headers. */
    toBytes({ formData, string, base64, uri, blob }: Body, headers: Headers) {
      if (formData) {
        const boundary = `phone-${randomUUID()}`;
        headers['content-type'] = `multipart/form-data; boundary=${boundary}`;
        return toMultipart(formData, boundary);
      }
      if (blob) return read(blob);
      if ([string, base64, uri].every((content) => content === undefined)) return undefined;
      if (!headers['content-type'])
        throw new Error('Payload is set but no content-type header specified');
      if (string !== undefined) return Buffer.from(string);
      return uri === undefined ? Buffer.from(base64 ?? '', 'base64') : phone.readFile(uri);
    },
    /** Keeps an answer; the script gets its id. */
    keep(content: Buffer) {
      const blobId = randomUUID();
      blobs.set(blobId, content);
      return blobId;
    },
    modules: {
      BlobModule: {
        getConstants: () => ({
          BLOB_URI_SCHEME: 'content',
          BLOB_URI_HOST: `${phone.client.applicationId}.blobs`,
        }),
        createFromParts(
          parts: ({ type: 'string'; data: string } | { type: 'blob'; data: Blob })[],
          id: string,
        ) {
          const contents = parts.map((part) =>
            part.type === 'string' ? Buffer.from(part.data) : read(part.data),
          );
          blobs.set(id, Buffer.concat(contents));
        },
        release: (id: string) => void blobs.delete(id),
      },
      FileReaderModule: {
        readAsText: (blob: Blob) => read(blob).toString(),
        readAsDataURL: (blob: Blob) =>
          `data:${blob.type || 'application/octet-stream'};base64,${read(blob).toString('base64')}`,
      },
    },
  };
}

/*
 * Downloads a document and shows it in a frame through an object URL. The effect runs for a new
 * address or attempt, read gathers the answer into a blob, and its progress goes to both the
 * indicator and the caller. Failures go to usePdfError, whose next attempt number starts the
 * effect again.
 */
import { useEffect, useRef, useState } from 'react';
import { View as NativeView } from 'react-native';
import { request } from '~/platform/http';
import { Spinner, View } from '../containers';
import { type StyleConnection, useResolvedStyle } from '../engine/kit';
import type { PdfViewProps } from './pdfTypes';
import { usePdfError } from './usePdfError';

const connection: StyleConnection = { styleName: 'trellik.ui.PdfView' };
const frame = { flex: 1, border: 'none' };

/** Reads the answer piece by piece, to say how far it is. */
async function read(response: Response, onProgress: (progress: number) => void) {
  // Without the header this is 0, and the only progress reported is the final 1.
  const length = Number(response.headers.get('Content-Length'));
  const pieces: BlobPart[] = [];
  let size = 0;
  const reader = response.body!.getReader();
  for (let { done, value } = await reader.read(); !done; { done, value } = await reader.read()) {
    pieces.push(value as BlobPart);
    size += value!.length;
    // The header counts compressed bytes, the pieces unpacked ones: 1500 read of 1000 announced
    // would give 1.5 without the limit.
    if (length) onProgress(Math.min(size / length, 1));
  }
  onProgress(1);
  // Whatever the server sends is shown as a document, never run as a page.
  return new Blob(pieces, { type: 'application/pdf' });
}

/** The document in the browser's own viewer. */
export function PdfView({
  source,
  style,
  styleName,
  testID,
  renderActivityIndicator = () => <Spinner />,
  onLoadProgress,
  onError,
}: PdfViewProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const { report, hasFailed, notice, attempt } = usePdfError(onError);
  const [progress, setProgress] = useState(0);
  const [address, setAddress] = useState<string>();
  const { uri, headers } = source;
  // Holds the newest headers and callbacks, so that new ones from a render do not restart the
  // download. Changed headers count from the next load on.
  const latest = useRef({ headers, onLoadProgress, report });
  latest.current = { headers, onLoadProgress, report };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt loads anew
  useEffect(() => {
    const download = new AbortController();
    let document: string | undefined;
    const show = (progressNow: number) => {
      setProgress(progressNow);
      latest.current.onLoadProgress?.(progressNow);
    };
    setAddress(undefined);
    request(uri, { headers: latest.current.headers, signal: download.signal }).then(
      async (response) => {
        try {
          // A status such as 404 still arrives as an answer, so it has to be thrown to reach the
          // report below.
          if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
          const content = await read(response, show);
          // After the cleanup has run, nobody would revoke an address created here.
          if (download.signal.aborted) return;
          document = URL.createObjectURL(content);
          setAddress(document);
        } catch (error) {
          // Aborting makes the reading fail too, which is no error to show.
          if (!download.signal.aborted) latest.current.report(error);
        }
      },
      (error) => {
        if (download.signal.aborted) return;
        // The server may forbid pages to read the document and still show it.
        if (/^https?:/i.test(uri)) setAddress(uri);
        else latest.current.report(error);
      },
    );
    return () => {
      // The blob stays in memory until its address is revoked.
      download.abort();
      if (document) URL.revokeObjectURL(document);
    };
  }, [uri, attempt]);

  return (
    <NativeView style={resolved.native} testID={testID}>
      {address && !hasFailed ? (
        <iframe title="PDF" src={`${address}#view=FitH`} style={frame} />
      ) : null}
      {!address && !hasFailed ? (
        <View styleName="fill-parent center">{renderActivityIndicator(progress)}</View>
      ) : null}
      {notice}
    </NativeView>
  );
}

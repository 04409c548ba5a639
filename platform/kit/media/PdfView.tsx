import { useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import Pdf from 'react-native-pdf';
import { toMediaAddress } from '~/platform/device/addresses';
import { nameDocument } from '~/platform/device/download';
import { Spinner } from '../containers';
import { type StyleConnection, useResolvedStyle } from '../engine/kit';
import { openHtmlLink } from '../html/openHtmlLink';
import type { PdfViewProps } from './pdfTypes';
import { usePdfError } from './usePdfError';

const connection: StyleConnection = { styleName: 'trellik.ui.PdfView' };
const fill = { flex: 1, backgroundColor: 'transparent' };

/** Milliseconds without a piece of the document; the package would wait for ever. */
const LONGEST_PAUSE = 30_000;

/** Gives up a load that has stalled. */
function usePatience(load: string, giveUp: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(giveUp);
  latest.current = giveUp;
  const end = () => clearTimeout(timer.current);
  const wait = () => {
    end();
    timer.current = setTimeout(() => latest.current(), LONGEST_PAUSE);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each load has a patience of its own
  useEffect(() => {
    wait();
    return end;
  }, [load]);
  return { wait, end };
}

/** A document of any number of pages. */
export function PdfView({
  source,
  style,
  styleName,
  testID,
  renderActivityIndicator = () => <Spinner />,
  trustAllCerts = false,
  onError,
  onLoadProgress,
  onPressLink = openHtmlLink,
  ...props
}: PdfViewProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const { report, hasFailed, notice, attempt } = usePdfError(onError);
  const load = `${attempt} ${source.uri}`;
  const patience = usePatience(load, () => report(new Error('No answer')));
  // The package ends no load with its view. Earlier ones go on, write to their file and report.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each load has a file of its own
  const cacheFileName = useMemo(nameDocument, [load]);
  const latestLoad = useRef(load);
  latestLoad.current = load;
  const isLatest = () => latestLoad.current === load;
  return (
    <View style={resolved.native} testID={testID}>
      {hasFailed ? (
        notice
      ) : (
        <Pdf
          key={load}
          {...props}
          source={{ ...source, uri: toMediaAddress(source.uri), cacheFileName }}
          trustAllCerts={trustAllCerts}
          renderActivityIndicator={renderActivityIndicator}
          onPressLink={onPressLink}
          onLoadProgress={(progress) => {
            if (!isLatest()) return;
            patience.wait();
            onLoadProgress?.(progress);
          }}
          onLoadComplete={patience.end}
          onError={(error) => {
            if (!isLatest()) return;
            patience.end();
            report(error);
          }}
          style={fill}
        />
      )}
    </View>
  );
}

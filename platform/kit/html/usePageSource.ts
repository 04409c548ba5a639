import { useRef, useState } from 'react';
import { isWebAddress } from '~/platform/device/addresses';
import { untilActive } from '~/platform/device/until-active';
import type { WebViewProps } from './webViewTypes';

type Source = WebViewProps['source'];

/** Milliseconds. A page that ends again so soon would do so for ever. */
const SOON = 10_000;

/** The source as it leads to where the member has gone from there. */
function moveTo(address: string | undefined, source: Source): Source {
  if (!source || !('uri' in source) || !isWebAddress(address)) return source;
  if (address === source.uri) return source;
  // What goes along with the request, such as a login, is for its own server alone.
  const isSameServer = new URL(address).origin === new URL(source.uri).origin;
  return { uri: address, headers: isSameServer ? source.headers : undefined };
}

/** What a web view shows, also after the system has ended its page. */
export function usePageSource(source: Source) {
  const start = source && 'uri' in source ? source.uri : undefined;
  const [anew, setAnew] = useState<{ from?: string; at?: string; version: number }>({ version: 0 });
  const [hasFailed, setHasFailed] = useState(false);
  const address = useRef<string>(undefined);
  const lastEnd = useRef(Number.NEGATIVE_INFINITY);

  return {
    source: anew.from === start ? moveTo(anew.at, source) : source,
    /** The key of the view. */
    version: anew.version,
    hasFailed,
    noteAddress(url: string) {
      address.current = url;
    },
    /** Draws another view, at the page where the member was. */
    begin() {
      setHasFailed(false);
      setAnew({ from: start, at: address.current, version: anew.version + 1 });
    },
    /** The page has ended. */
    revive(load: () => void) {
      const isRepeated = performance.now() - lastEnd.current < SOON;
      lastEnd.current = performance.now();
      if (isRepeated) setHasFailed(true);
      // Behind the app, the next page would soon end as well.
      else untilActive().then(load);
    },
  };
}

/*
 * Shows a page in an iframe, with the props and the handle that phones use. Each load of the frame
 * ends in finish, which takes the spinner away, notes the arrival in the history, runs the
 * injected script where needed and then tells the caller. Messages pass both ways through
 * postMessage, and the origin of the last one received decides where answers go. Markup runs
 * sandboxed with the script built in, while a page with an address can be checked for failure by a
 * separate request.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { request } from '~/platform/http';
import { Spinner } from '../containers';
import { useResolvedStyle } from '../engine/kit';
import { useFrameHistory } from './useFrameHistory.web';
import type { WebViewProps } from './webViewTypes';

const connection = { styleName: 'trellik.ui.WebView' };

/**
 * A frame in the page. What stands in it is out of reach unless it comes from the app's own
 * address: only there scripts run, and only there a failure shows.
 */
export function WebView({
  ref,
  source,
  injectedJavaScript,
  startInLoadingState = false,
  renderLoading,
  renderError,
  onNavigationStateChange,
  onMessage,
  onLoadEnd,
  style,
  styleName,
  testID,
}: WebViewProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const frame = useRef<HTMLIFrameElement>(null);
  // The origin that last sent a message; until there is one, messages go to the origin of the
  // source. A sandboxed page reports "null", which can't be named as a target, so "*" is kept for
  // it.
  const partner = useRef<string>(undefined);
  // Goes false at the first load and never back, so the spinner covers only the first page.
  const [isLoading, setIsLoading] = useState(true);
  const history = useFrameHistory(frame);
  const page = source as { uri?: string; html?: string } | undefined;
  // Without renderError there would be nothing to show, so no request is made.
  const hasFailed = useFailure(renderError ? page?.uri : undefined);

  useImperativeHandle(ref, () => ({
    goBack: history.goBack,
    goForward: history.goForward,
    reload: history.reload,
    postMessage: (text) =>
      frame.current?.contentWindow?.postMessage(text, partner.current ?? originOf(page?.uri)),
    flushCookies: () => Promise.resolve(),
  }));

  // The ref holds the newest callback, so the listener is attached once and still doesn't call an
  // outdated one.
  const report = useRef(onMessage);
  report.current = onMessage;
  useEffect(() => {
    const listener = ({ source: sender, origin, data }: MessageEvent) => {
      // The window also hears other frames and scripts; only texts from this frame are passed on.
      if (sender !== frame.current?.contentWindow || typeof data !== 'string') return;
      // Answers are for this page alone, wherever the frame has gone by then.
      partner.current = origin === 'null' ? '*' : origin;
      report.current?.({ nativeEvent: { data, url: origin } });
    };
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const finish = () => {
    setIsLoading(false);
    const state = history.arrive(page?.uri ?? 'about:srcdoc');
    // Markup already carries the script from addScript, and would run it twice.
    if (injectedJavaScript && page?.html === undefined)
      runScript(frame.current?.contentWindow, injectedJavaScript);
    onNavigationStateChange?.({ ...state, loading: false });
    onLoadEnd?.();
  };

  // Browsers pass over the height of what shares out the room of a list's row.
  const hasHeight = resolved.native.height !== undefined;
  // Stands below the hooks, since React needs the same hooks in each render.
  if (hasFailed) return renderError?.(undefined, 0, 'not found') ?? null;
  return (
    <View testID={testID} style={[resolved.native, hasHeight && { flexBasis: 'auto' }]}>
      <iframe
        ref={frame}
        title={page?.uri ?? 'page'}
        style={{ flex: 1, width: '100%', border: 'none', background: '#ffffff' }}
        onLoad={finish}
        {...(page?.html === undefined
          ? { src: page?.uri }
          : { srcDoc: addScript(page.html, injectedJavaScript), sandbox: 'allow-scripts' })}
      />
      {startInLoadingState && isLoading ? (
        <View style={resolved.style.loading}>{renderLoading?.() ?? <Spinner size="large" />}</View>
      ) : null}
    </View>
  );
}

/**
 * A relative address such as "/help" resolves to the app's own origin. Markup has no address,
 * which gives "*".
 */
const originOf = (uri?: string) => (uri ? new URL(uri, window.location.href).origin : '*');

function runScript(page: Window | null | undefined, script: string) {
  try {
    // Called on the frame's window, eval runs the script in the global scope of that page, not of
    // the app.
    (page as unknown as typeof globalThis | undefined)?.eval(script);
  } catch (error) {
    // Another address: phones would run it there, browsers don't let us.
    if (!(error instanceof DOMException)) console.warn('A script failed in the web view', error);
  }
}

/**
 * A closing script tag within the script's own text would end the element early. Inside a
 * JavaScript string the added backslash changes nothing.
 */
const addScript = (html: string, script?: string) =>
  script ? `${html}<script>${script.replace(/<\//g, '<\\/')}</script>` : html;

/** Frames don't say whether their page was there. */
function useFailure(uri?: string): boolean {
  // Holds the address that failed rather than a flag: when uri changes from "/a" to "/b", the
  // result is false at once, without a reset.
  const [failed, setFailed] = useState<string>();
  useEffect(() => {
    if (!uri || originOf(uri) !== window.location.origin) return;
    // Turned off when uri changes or the view goes, so a late answer for an earlier address is
    // dropped.
    let isCurrent = true;
    const check = (isThere: boolean) => isCurrent && !isThere && setFailed(uri);
    // HEAD asks for the headers alone. An answer that isn't ok and a request that fails both count
    // as a missing page.
    request(uri, { method: 'HEAD' }).then(
      ({ ok }) => check(ok),
      () => check(false),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return uri !== undefined && failed === uri;
}

/*
 * Shows a web page in the package's view, with the theme's styles, covers for loading and failure,
 * and a small handle for callers. usePageSource holds the state of the page: its source, its
 * version, whether it failed, and how to begin again or revive it. Requests to load go through
 * followLink, which is given a way to send the view to an address by script.
 */
import { type ReactNode, useImperativeHandle, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { type WebViewProps as PackageProps, WebView as PackageView } from 'react-native-webview';
import { Spinner } from '../containers';
import { useResolvedStyle } from '../engine/kit';
import { kitDefaults } from '../engine/kitDefaults';
import { followLink } from './followLink';
import { usePageSource } from './usePageSource';
import type { WebViewProps } from './webViewTypes';

const connection = { styleName: 'trellik.ui.WebView' };

/** A page from the web inside the app. */
export function WebView({
  ref,
  source,
  style,
  styleName,
  renderLoading,
  renderError,
  onNavigationStateChange,
  onLoadEnd,
  ...props
}: WebViewProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const view = useRef<PackageView>(null);
  const page = usePageSource(source);
  const reload = () => view.current?.reload();
  // The methods read the ref when they are called, so they do nothing before the view is mounted
  // and reach the new view after a remount.
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload,
    postMessage: (text) => view.current?.postMessage(text),
    // The package flushes them after every page.
    flushCookies: () => Promise.resolve(),
  }));

  // JSON.stringify escapes the address, so a quote in it can't end the string: a"b becomes "a\"b".
  const openPage = (url: string) =>
    view.current?.injectJavaScript(`location.href = ${JSON.stringify(url)}; true;`);
  const cover = (content: ReactNode) => <View style={resolved.style.loading}>{content}</View>;
  if (page.hasFailed) {
    // No package view is mounted in this state, so reload would do nothing; the failed view gets
    // page.begin instead.
    return <View style={resolved.native}>{kitDefaults.renderFailedView?.(page.begin)}</View>;
  }
  // A new version as the key mounts a new view. The caller's props stand after the defaults and
  // override them, but not what follows them, such as the source and the handlers.
  return (
    <PackageView
      key={page.version}
      originWhitelist={['*']}
      // Android would give pages the position without a question, once the app may use it.
      geolocationEnabled={false}
      {...kitDefaults.getDownloadTexts?.()}
      {...(props as PackageProps)}
      ref={view}
      source={page.source}
      renderLoading={() => cover(renderLoading?.() ?? <Spinner size="large" />)}
      renderError={(...failure) =>
        cover(renderError?.(...failure) ?? kitDefaults.renderFailedView?.(reload))
      }
      onShouldStartLoadWithRequest={({ url }) => followLink(url, openPage)}
      onNavigationStateChange={(state) => {
        // Noted first, so that the hook has the address before the caller reacts to it.
        page.noteAddress(state.url);
        onNavigationStateChange?.(state);
      }}
      onContentProcessDidTerminate={() => page.revive(reload)}
      // Android's view has ended with its page.
      onRenderProcessGone={() => page.revive(page.begin)}
      onLoadEnd={onLoadEnd && (() => onLoadEnd())}
      style={resolved.native as ViewStyle}
    />
  );
}

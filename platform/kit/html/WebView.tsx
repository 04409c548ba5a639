import { useImperativeHandle, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import { type WebViewProps as PackageProps, WebView as PackageView } from 'react-native-webview';
import { useResolvedStyle } from '../engine/kit';
import type { WebViewProps } from './webViewTypes';

const connection = { styleName: 'trellik.ui.WebView' };

/** A page from the web inside the app. */
export function WebView({ ref, style, styleName, onLoadEnd, ...props }: WebViewProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const view = useRef<PackageView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    postMessage: (text) => view.current?.postMessage(text),
    // The package flushes them after every page.
    flushCookies: () => Promise.resolve(),
  }));
  return (
    <PackageView
      {...(props as PackageProps)}
      ref={view}
      onLoadEnd={onLoadEnd && (() => onLoadEnd())}
      style={resolved.native as ViewStyle}
    />
  );
}

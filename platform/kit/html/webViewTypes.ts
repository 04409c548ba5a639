import type { Ref } from 'react';
import type { WebViewProps as PackageProps } from 'react-native-webview';
import type { StyleInput } from '../engine/kit';

export interface WebViewRef {
  goBack(): void;
  goForward(): void;
  reload(): void;
  /** Sends a text to the page, which gets it as a "message" event. */
  postMessage(text: string): void;
  /** Writes the cookies to the phone's storage; only Android waits with that. */
  flushCookies(): Promise<void>;
}

export interface WebViewNavigationState {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebViewProps
  extends Omit<PackageProps, 'style' | 'onNavigationStateChange' | 'onMessage' | 'onLoadEnd'> {
  ref?: Ref<WebViewRef>;
  onNavigationStateChange?: (state: WebViewNavigationState) => void;
  /** `url` is the address of the page that posted the text. */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  onLoadEnd?: () => void;
  style?: StyleInput;
  styleName?: string;
}

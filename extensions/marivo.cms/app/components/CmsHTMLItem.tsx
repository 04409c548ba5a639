import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { type StyleInput, View, WebView, type WebViewRef } from '~/platform/kit';
import { sameContent } from '~/platform/resource-store';
import { answerPage, isFromPage } from '../services/htmlItemBridge';
import type { CmsModelInstance } from '../state/types';

interface Props {
  /** The page that draws the entry; it asks the app for what it shows. */
  source?: { uri?: string };
  webviewProps: CmsModelInstance;
  height?: number;
  style?: StyleInput;
}

/** An entry drawn by a web page of the club. */
export function CmsHTMLItem({ source = {}, webviewProps, height = 450, style }: Props) {
  const store = useStore();
  const webView = useRef<WebViewRef>(null);
  const shownAddress = useRef<string>(undefined);

  // The page asks only once: a changed entry needs it anew.
  const [shown, setShown] = useState({ entry: webviewProps, version: 0 });
  if (!sameContent(shown.entry, webviewProps)) {
    setShown({ entry: webviewProps, version: shown.version + 1 });
  }

  async function handleMessage({ nativeEvent }: { nativeEvent: { data: string; url: string } }) {
    if (!isFromPage(nativeEvent.url, source.uri)) return;
    try {
      const answer = await answerPage(nativeEvent.data, webviewProps, store);
      // The member may have followed a link meanwhile.
      if (!answer || !isFromPage(shownAddress.current ?? nativeEvent.url, source.uri)) return;
      webView.current?.postMessage(JSON.stringify(answer));
    } catch {
      console.warn('A page asked for rights that it did not get');
    }
  }

  return (
    <View style={[{ flex: 1 }, style]}>
      <WebView
        key={shown.version}
        ref={webView}
        source={{ uri: source.uri ?? '' }}
        javaScriptEnabled
        scalesPageToFit
        onMessage={handleMessage}
        onNavigationStateChange={({ url }) => {
          shownAddress.current = url;
        }}
        style={{ height }}
      />
    </View>
  );
}

/*
 * Shows two web views: one with buttons for its history, and one that exchanges messages with the
 * app. The buttons act on the upper view through its ref, while the state it reports decides which
 * of them are enabled and what title stands beside them. The lower view loads the markup below and
 * needs no state.
 */
import { useRef, useState } from 'react';
import {
  Alert,
  Button,
  Icon,
  Screen,
  Text,
  View,
  WebView,
  type WebViewNavigationState,
  type WebViewRef,
} from '~/platform/kit';

/**
 * The page posts through the ReactNativeWebView object where there is one, and otherwise to the
 * window around its frame, where '*' lets the message reach any origin. The script finds the
 * paragraph by its id, which browsers offer as a global name.
 */
const page = `
  <body style="font: 16px sans-serif; margin: 24px">
    <h3>A page from the web</h3>
    <button onclick="(window.ReactNativeWebView ?? window.parent).postMessage('Hello app', '*')">
      Greet the app
    </button>
    <p id="answer">No answer yet</p>
    <script>
      addEventListener('message', ({ data }) => { answer.textContent = data; });
    </script>
  </body>`;

/** Above a page of the app's own, below one that talks with the app. */
export function WebViewPage() {
  const own = useRef<WebViewRef>(null);
  const talking = useRef<WebViewRef>(null);
  // Undefined until the first report, so Back and Forward start disabled and the title is empty.
  const [state, setState] = useState<WebViewNavigationState>();
  return (
    <Screen>
      <View styleName="horizontal v-center">
        <Button
          styleName="clear"
          accessibilityLabel="Back"
          disabled={!state?.canGoBack}
          onPress={() => own.current?.goBack()}
        >
          <Icon name="back" styleName={state?.canGoBack ? '' : 'disabled'} />
        </Button>
        <Button
          styleName="clear"
          accessibilityLabel="Forward"
          disabled={!state?.canGoForward}
          onPress={() => own.current?.goForward()}
        >
          <Icon name="right-arrow" styleName={state?.canGoForward ? '' : 'disabled'} />
        </Button>
        <Button styleName="clear" accessibilityLabel="Reload" onPress={() => own.current?.reload()}>
          <Icon name="refresh" />
        </Button>
        <Text numberOfLines={1} styleName="sm-gutter-left">
          {state?.title}
        </Text>
      </View>
      <WebView
        ref={own}
        source={{ uri: '?gallery=' }}
        startInLoadingState
        onNavigationStateChange={setState}
      />
      <WebView
        ref={talking}
        source={{ html: page }}
        onMessage={({ nativeEvent }) => {
          Alert.alert('The page says', nativeEvent.data);
          // The answer arrives at the page's message listener, which puts it in place of "No
          // answer yet".
          talking.current?.postMessage('The app says hello');
        }}
      />
    </Screen>
  );
}

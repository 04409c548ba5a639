/*
 * Shows a web page or PDF from the route parameters. getSettings turns those parameters, or a
 * shortcut's, into one settings object, and nearly every other method starts from it. render
 * checks the address, renderWebView picks the viewer, and each navigation change goes into the
 * state, which decides whether the toolbar appears. Subclasses change the header through
 * getNavBarProps.
 */
import { createRef, PureComponent } from 'react';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { type AppContext, AppContextProvider } from '~/platform/app-builder';
import { isWebAddress, toAddress } from '~/platform/device/addresses';
import { os } from '~/platform/device/system';
import {
  EmptyStateView,
  PdfView,
  ProgressBar,
  resolveVariable,
  Screen,
  type Style,
  View,
  WebView,
  type WebViewRef,
} from '~/platform/kit';
import { NavigationToolbar } from '../components/NavigationToolbar';
import { ext } from '../const';
import type { UrlSource } from '../services/openURL';
import { parseUrl } from '../services/parseUrl';

export interface BrowserSettings {
  /**
   * Either a plain address or an object with headers and further fields for the web view's source.
   */
  url?: string | UrlSource;
  title?: string;
  headers?: Record<string, string>;
  forwardAuthHeader?: boolean;
  requireGeolocationPermission?: boolean;
  showNavigationToolbar?: boolean;
  webViewProps?: Record<string, unknown>;
}

export interface WebViewScreenProps extends ScreenProps {
  style: Style;
  checkPermissionStatus?(): void;
  currentLocation?: object;
}

interface State {
  webNavigationState: { canGoBack?: boolean; canGoForward?: boolean };
}

const getAddress = (url: BrowserSettings['url']) => (typeof url === 'object' ? url?.uri : url);

/**
 * Completes the address inside an object without losing its other fields. If no address results,
 * the object is dropped and that empty result returned.
 */
const complete = (url: BrowserSettings['url']) => {
  const address = toAddress(getAddress(url));
  return typeof url === 'object' && address ? { ...url, uri: address } : address;
};

/** A web page or a PDF inside the app. */
export class WebViewScreen<
  Props extends WebViewScreenProps = WebViewScreenProps,
> extends PureComponent<Props, State> {
  override state: State = { webNavigationState: {} };
  webView = createRef<WebViewRef>();

  constructor(props: Props) {
    super(props);
    // goBack, onNavigationStateChange and others are handed over as bare references, so they need
    // a fixed this.
    bindMethods(this);
    const { checkPermissionStatus, currentLocation } = props;
    // Asks only when the page needs the position and none is known yet. The check runs once per
    // instance, as it sits in the constructor.
    if (this.getSettings().requireGeolocationPermission && !currentLocation) {
      checkPermissionStatus?.();
    }
  }

  override componentDidMount() {
    this.props.navigation.setOptions(this.getNavBarProps());
  }

  override componentDidUpdate(previous: Props) {
    // Sets the header again only when the title parameter differs, not after each state change.
    if (getRouteParams(previous).title === getRouteParams(this.props).title) return;
    this.props.navigation.setOptions(this.getNavBarProps());
  }

  getSettings(): BrowserSettings {
    const params = getRouteParams(this.props);
    const { shortcut } = params;
    // With a shortcut, the other route parameters are ignored, and the shortcut's title replaces
    // one in its settings.
    const settings: BrowserSettings = shortcut
      ? { ...shortcut.settings, title: shortcut.title }
      : params;
    // The result is a new object at each call, so it can't be compared by reference.
    return { ...settings, url: complete(settings.url) };
  }

  getNavBarProps(): object {
    return { title: this.getSettings().title };
  }

  /**
   * Always a string: the empty one stands for a missing address.
   */
  getShareAddress() {
    return getAddress(this.getSettings().url) ?? '';
  }

  /**
   * The ref is null while no web view is mounted, for instance when a PDF shows; the call then
   * does nothing.
   */
  goBack() {
    this.webView.current?.goBack();
  }

  goForward() {
    this.webView.current?.goForward();
  }

  reload() {
    this.webView.current?.reload();
  }

  /** The toolbar appears once the member has moved between pages. */
  isNavigationEnabled() {
    // Both flags are undefined until the first navigation event, so the toolbar starts hidden.
    const { canGoBack, canGoForward } = this.state.webNavigationState;
    // The setting must be exactly true. With canGoBack true and the setting missing, the result is
    // false.
    return this.getSettings().showNavigationToolbar === true && Boolean(canGoBack || canGoForward);
  }

  onNavigationStateChange(webNavigationState: State['webNavigationState']) {
    this.setState({ webNavigationState });
    if (os() !== 'ios') this.webView.current?.flushCookies();
  }

  /**
   * Builds the web view's props in order of precedence: fixed values first, then webViewProps,
   * which may replace any of them, source included. Off iOS, geolocationEnabled comes last, so
   * webViewProps can't change it there.
   */
  resolveWebViewProps(context: AppContext) {
    const { url, headers, forwardAuthHeader, webViewProps, requireGeolocationPermission } =
      this.getSettings();
    // Without the setting or a token this is falsy, and spreading it below adds no header. Headers
    // from the settings are spread last and win over those of the source and over Authorization.
    const token = forwardAuthHeader && context['trellik.auth']?.accessToken;
    // Both forms of the address become an object here, so the headers can be merged in one way.
    const source: UrlSource = typeof url === 'object' ? url : { uri: url ?? '' };
    return {
      startInLoadingState: true,
      onNavigationStateChange: this.onNavigationStateChange,
      source: {
        ...source,
        headers: {
          ...source.headers,
          ...(token && { Authorization: `Bearer ${token}` }),
          ...headers,
        },
      },
      scalesPageToFit: true,
      allowsInlineMediaPlayback: true,
      showsVerticalScrollIndicator: false,
      javaScriptCanOpenWindowsAutomatically: true,
      mixedContentMode: os() === 'ios' ? ('never' as const) : ('compatibility' as const),
      ...webViewProps,
      ...(os() !== 'ios' && { geolocationEnabled: requireGeolocationPermission === true }),
    };
  }

  renderWebView(context: AppContext) {
    const { url } = this.getSettings();
    // An address given as an object always goes to the web view. For a string, the match is
    // case-sensitive and may sit anywhere, so a path ending in report.pdf?page=2 counts as a PDF.
    const isPdf =
      typeof url === 'string' && parseUrl(url, context['trellik.auth']?.user).includes('.pdf');
    if (!isPdf) return <WebView ref={this.webView} {...this.resolveWebViewProps(context)} />;
    return (
      <PdfView
        source={{ uri: url }}
        style={this.props.style.pdfStyle}
        renderActivityIndicator={(progress: number) => (
          <ProgressBar progress={progress} color={resolveVariable('featuredColor')} />
        )}
      />
    );
  }

  /**
   * Returns null for a PDF as well, since no web view then reports any navigation.
   */
  renderWebNavigation() {
    if (!this.isNavigationEnabled()) return null;
    return (
      <NavigationToolbar
        webNavigationState={this.state.webNavigationState}
        goBack={this.goBack}
        goForward={this.goForward}
        reload={this.reload}
      />
    );
  }

  renderBrowser() {
    return (
      <View styleName="flexible" style={this.props.style.container}>
        <AppContextProvider>{(context) => this.renderWebView(context)}</AppContextProvider>
        {this.renderWebNavigation()}
      </View>
    );
  }

  /**
   * The check sees the completed address. A missing one, or one that isn't a web address, shows
   * the message, and no viewer is mounted.
   */
  override render() {
    return (
      <Screen>
        {isWebAddress(getAddress(this.getSettings().url)) ? (
          this.renderBrowser()
        ) : (
          <EmptyStateView message={I18n.t(ext('noUrlErrorMessage'))} />
        )}
      </Screen>
    );
  }
}

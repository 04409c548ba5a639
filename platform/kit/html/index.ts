export { cleanElement } from './cleanElement';
export { getHtmlElementStyle } from './getHtmlElementStyle';
export { Html, type HtmlProps } from './Html';
export { HtmlImage, type HtmlImageProps } from './HtmlImage';
export { HtmlRenderer, type HtmlRendererProps } from './HtmlRenderer';
export {
  type HtmlAttachment,
  type HtmlElementProps,
  type HtmlResource,
  registerHtmlElement,
} from './htmlElements';
export { openHtmlLink } from './openHtmlLink';
export { SeAttachment } from './SeAttachment';
export { SimpleHtml, type SimpleHtmlProps } from './SimpleHtml';
export type { HtmlElementRenderer, HtmlNode, ListPrefixRenderer, PassProps } from './types';
export { WebView } from './WebView';
export type { WebViewNavigationState, WebViewProps, WebViewRef } from './webViewTypes';

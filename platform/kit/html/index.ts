import { notYet, passThrough } from '../passThrough';

export const HtmlRenderer = passThrough();
export const HtmlImage = passThrough();
export const WebView = passThrough();
export const Html = passThrough();
export const SimpleHtml = passThrough();
export const SeAttachment = passThrough();
export const registerHtmlElement = notYet;
export const getHtmlElementStyle = notYet;

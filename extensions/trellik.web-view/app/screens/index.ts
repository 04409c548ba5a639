export { WebViewScreen, WebViewWithShareScreen } from './connectedScreens';

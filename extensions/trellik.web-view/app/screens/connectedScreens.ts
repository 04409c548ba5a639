/*
 * Wraps both browser classes with the member's position and, outside that, with the theme's style.
 * The modules are imported as namespaces because the exports here bear the same names as the
 * classes.
 */
import { currentLocation } from '~/extensions/trellik.cms/app/components/currentLocation';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import * as screen from './WebViewScreen';
import * as shareScreen from './WebViewWithShareScreen';

/** Some pages ask for the member's position. */
const connect = (name: string, component: ScreenComponent) =>
  connectStyle(ext(name))(currentLocation(component));

/**
 * The name given is also the key under which a theme styles the screen.
 */
export const WebViewScreen = connect('WebViewScreen', screen.WebViewScreen);
export const WebViewWithShareScreen = connect(
  'WebViewWithShareScreen',
  shareScreen.WebViewWithShareScreen,
);

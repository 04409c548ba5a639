import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import * as screen from './WebViewScreen';
import * as shareScreen from './WebViewWithShareScreen';

const connect = (name: string, component: ScreenComponent) => connectStyle(ext(name))(component);

export const screens = {
  WebViewScreen: connect('WebViewScreen', screen.WebViewScreen),
  WebViewWithShareScreen: connect('WebViewWithShareScreen', shareScreen.WebViewWithShareScreen),
};

// The order of the imports is the order of the start: first what the app is, then the requests
// that take longest, then the extensions.
import './identity';
import '~/extensions/marivo.auth/app/start/prefetch';
import 'react-native-gesture-handler';
import { AppRegistry } from 'react-native';
import { client } from '~/config/client';
import { extensions } from '~/extensions';
import { getResolvedLocaleForApp } from '~/extensions/trellik.i18n/app/appLocale';
import { AppBuilder, holdStart } from '~/platform/app-builder';
import { holdSplash } from '~/platform/device/splash';
import { NavigationBar } from '~/platform/kit';
import './fonts';
import { registerScreenDecorators } from './registerScreenDecorators';
import { setUpTracing } from './tracing';
import { withSplash } from './withSplash';

holdSplash();
holdStart(getResolvedLocaleForApp());
setUpTracing(extensions);
registerScreenDecorators();

const renderNavigationBar = (props: object) => <NavigationBar {...props} />;

const App = withSplash(
  new AppBuilder().setExtensions(extensions).setRenderNavigationBar(renderNavigationBar).build(),
);

AppRegistry.registerComponent(client.name, () => App);
/** The name that the native projects are generated with. */
AppRegistry.registerComponent('main', () => App);

import { AppRegistry } from 'react-native';
import { buildConfig } from './buildConfig';
import { showPhoneFrame } from './phoneFrame';

const WIDEST_PHONE = 500;

function runApp() {
  // Not before it is needed: loading the app starts its requests.
  require('./app');
  AppRegistry.runApplication('Tesmar', {
    rootTag: document.getElementById('root'),
    initialProps: { appId: buildConfig.appId, isAppetize: false },
  });
}

if (window.innerWidth > WIDEST_PHONE) showPhoneFrame();
else runApp();

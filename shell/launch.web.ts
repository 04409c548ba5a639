import { AppRegistry } from 'react-native';
import { buildConfig } from './buildConfig';
import { showPhoneFrame } from './phoneFrame';
import { showPanel } from './showPanel';

const WIDEST_PHONE = 500;

function runApp() {
  // Not before it is needed: loading the app starts its requests.
  require('./app');
  AppRegistry.runApplication('Tesmar', {
    rootTag: document.getElementById('root'),
    initialProps: { appId: buildConfig.appId, isAppetize: false },
  });
}

const frame = window.innerWidth > WIDEST_PHONE ? showPhoneFrame() : undefined;
if (!frame) runApp();

// The page in the frame has the same address.
const isFramed = window.parent !== window;
if (!isFramed && new URLSearchParams(window.location.search).has('panel')) showPanel(frame);

import { AppRegistry } from 'react-native';
import { buildConfig } from '~/config/buildConfig';
import { copyWithoutHyphens } from './copyWithoutHyphens';
import { showPhoneFrame } from './phoneFrame';
import { pressWithKeys } from './pressWithKeys';

const WIDEST_PHONE = 500;

async function runApp() {
  pressWithKeys(document);
  copyWithoutHyphens(document);
  // Not before it is needed: loading it sends the first requests. They leave when the script pauses.
  await require('~/extensions/marivo.auth/app/start/prefetch').areSent;
  require('./app');
  AppRegistry.runApplication('Tesmar', {
    rootTag: document.getElementById('root'),
    initialProps: { appId: buildConfig.appId, isAppetize: false },
  });
}

/** The components for developers, which the app never shows. */
async function showGallery() {
  require('./fonts');
  const { default: Gallery } = await import('~/gallery');
  AppRegistry.registerComponent('Gallery', () => Gallery);
  AppRegistry.runApplication('Gallery', { rootTag: document.getElementById('root') });
}

if (window.innerWidth > WIDEST_PHONE) showPhoneFrame();
else if (new URLSearchParams(window.location.search).has('gallery')) showGallery();
else runApp();

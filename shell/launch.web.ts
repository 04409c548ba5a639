/*
 * Decides once, as the script runs, what the page becomes. A wide window gets just a frame that
 * loads the same address again; in there this code runs anew and starts the app or, in a demo that
 * asks for it, the gallery.
 */
import './identity';
import { AppRegistry } from 'react-native';
import { buildConfig } from '~/config/buildConfig';
import { client } from '~/config/client';
import { copyWithoutHyphens } from './copyWithoutHyphens';
import { keepKeyboardPlace } from './keepKeyboardPlace';
import { keepSizesBehind } from './keepSizesBehind';
import { showPhoneFrame } from './phoneFrame';
import { pressWithKeys } from './pressWithKeys';

const WIDEST_PHONE = 500;

async function runApp() {
  // This and the next listen on the document in the capture phase, so they hear a key in this
  // order, and stopPropagation in the first does not silence the second.
  pressWithKeys(document);
  keepKeyboardPlace(document);
  copyWithoutHyphens(document);
  keepSizesBehind();
  // Not before it is needed: loading it sends the first requests. They leave when the script pauses.
  await require('~/extensions/marivo.auth/app/start/prefetch').areSent;
  // Required here because a static import would run before the wait above. It registers
  // client.name, which runApplication needs.
  require('./app');
  if (process.env.EXPO_PUBLIC_DEMO) require('./offerTheme');
  AppRegistry.runApplication(client.name, {
    rootTag: document.getElementById('root'),
    initialProps: { appId: buildConfig.appId, isAppetize: false },
  });
}

const isGalleryAsked = () => new URLSearchParams(window.location.search).has('gallery');

/** The components for developers, which the app never shows. */
async function showGallery() {
  require('./fonts');
  const { default: Gallery } = await import('~/gallery');
  AppRegistry.registerComponent('Gallery', () => Gallery);
  AppRegistry.runApplication('Gallery', { rootTag: document.getElementById('root') });
}

// At exactly 500 the app itself runs. The frame is 390 wide, so the page inside it never frames
// itself again.
if (window.innerWidth > WIDEST_PHONE) showPhoneFrame();
else if (process.env.EXPO_PUBLIC_DEMO && isGalleryAsked()) showGallery();
else runApp();

// Links: what has opened the app, and what it opens outside (React Native's `IntentModule` and
// `RCTLinkingManager`).
import type { Models, Phone } from '../../types';

/**
 * Answers the app's calls about links from the phone's state. The link that launched the app is
 * looked up at each call, and what the app opens outside is added to `phone.left`.
 */
export function createLinkModels(phone: Phone): Models {
  const linking = {
    getInitialURL: () => phone.launchedBy.link,
    canOpenURL(url: string) {
      const [scheme] = url.split(':');
      // Web addresses need no declaration, while `tel:1` gives the scheme `tel` and demands `query
      // tel`.
      if (!/^https?$/.test(scheme)) phone.demand(`query ${scheme}`, `The question for ${url}`);
      return true;
    },
    openURL(url: string) {
      if (!/^[a-z][\w+.-]*:/i.test(url)) throw new Error(`Unable to open URL: ${url}`);
      phone.left.push(url);
      return true;
    },
    openSettings: () => void phone.left.push('settings'),
  };

  return {
    turbo: {
      [phone.os === 'android' ? 'IntentAndroid' : 'LinkingManager']: linking,
      DeviceEventManager: { invokeDefaultBackPressHandler: () => void phone.left.push('home') },
    },
  };
}

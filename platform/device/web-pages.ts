import { requireOptionalNativeModule } from 'expo';
import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(done: () => void): void;
}

interface WebPages {
  forget(): Promise<void>;
}

/**
 * Ends the logins of web pages inside the app. Nobody should wait for it: an Android without a web
 * view never answers.
 */
export function forgetWebPages() {
  // On Android, web pages and requests share their cookies, which lie beside all else that pages store.
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => undefined);
  requireOptionalNativeModule<WebPages>('WebPages')
    ?.forget()
    .catch(() => console.warn('Web pages stay logged in'));
}

import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(done: () => void): void;
}

/**
 * Ends the logins of web pages inside the app. Nobody waits: without a web view Android never
 * answers. iPhones keep what pages have stored where only native code reaches it.
 */
export const forgetPageCookies = () =>
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => undefined);

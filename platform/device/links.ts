import { Linking } from 'react-native';
import { completeAddress } from '../device/addresses';
import { isAppLink } from '../device/app-link';

export interface ReceivedLink {
  url: string;
}

/** The link that started the app. */
export async function getInitialLink(): Promise<ReceivedLink | null> {
  const url = await Linking.getInitialURL();
  return url && isAppLink(url) ? { url } : null;
}

/** Hears of links that are opened while the app runs. */
export const addLinkListener = (listener: (link: ReceivedLink) => void): { remove(): void } =>
  Linking.addEventListener('url', ({ url }) => {
    if (isAppLink(url)) listener({ url });
  });

/** Opens the app's page in the system settings. */
export const openSettings = (): Promise<void> => Linking.openSettings();

/** Only iOS knows this address of the app's page in the settings. */
const isSettingsURL = (url: string) => url === 'app-settings:';

/** Older iPhones take a phone number with blanks for the name of a file. */
const encode = (url: string) => completeAddress(url).replace(/[^\x21-\x7e]+/g, encodeURIComponent);

export const canOpenURL = async (url: string): Promise<boolean> =>
  isSettingsURL(url) || Linking.canOpenURL(encode(url));

/** Opens an address outside of the app. */
export async function openURL(url: string): Promise<void> {
  if (isSettingsURL(url)) await openSettings();
  else await Linking.openURL(encode(url));
}

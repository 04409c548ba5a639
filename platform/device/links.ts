import { Linking } from 'react-native';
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

export const canOpenURL = (url: string): Promise<boolean> => Linking.canOpenURL(url);
export const openURL = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

/** Opens the app's page in the system settings. */
export const openSettings = (): Promise<void> => Linking.openSettings();

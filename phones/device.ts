// What a scenario may choose about the phone, and what it is like otherwise.
import type { Size } from './native/tree';

export type Permission =
  'calendar' | 'camera' | 'notifications' | 'photos' | 'position' | 'tracking';
export type Service = 'google' | 'apple' | 'facebook';

/** The state of the phone itself; a test may change it at any time. */
export interface Device {
  language: string;
  iosVersion: string;
  timeZone: string;
  appearance: 'light' | 'dark';
  isOnline: boolean;
  /** null: the position is switched off. */
  position: { latitude: number; longitude: number } | null;
  isPositionKnown: boolean;
  /** What the member answers to the system's questions: granted unless it says denied. */
  answers: Partial<Record<Permission, 'granted' | 'denied' | 'approximate'>>;
  /** Who signs in there, by the token that the backend gets; nobody closes the window. */
  accounts: Partial<Record<Service, string>>;
  /** What the member photographs or chooses next; null closes the picker, as for files and dates. */
  picture: Size | null;
  /** Android has ended the app behind the camera or the library. */
  hasLostPicture: boolean;
  document: { name: string; mimeType: string; content: string } | null;
  date: Date | null;
  hasPushService: boolean;
  /** Its network doesn't answer. */
  isPushServiceSilent: boolean;
  /** What the backend says about keeping its answers, in place of the stand-in server's own words. */
  cacheControl: string | undefined;
  isKeychainBroken: boolean;
  isSharing: boolean;
  /** Times the length that animations ask for; a scenario that opens very much lowers it. */
  animationScale: number;
  hasUpdates: boolean;
  /** A newer one by its manifest, or 'the script of the store'. */
  update: { id: string } | 'the script of the store' | null;
}

export const createDevice = (): Device => ({
  language: 'de-AT',
  iosVersion: '18.1',
  timeZone: 'Europe/Vienna',
  appearance: 'light',
  isOnline: true,
  position: { latitude: 48.2082, longitude: 16.3738 },
  isPositionKnown: true,
  answers: {},
  accounts: {},
  picture: { width: 3000, height: 4000 },
  hasLostPicture: false,
  document: null,
  date: new Date(1990, 1, 1),
  hasPushService: true,
  isPushServiceSilent: false,
  cacheControl: undefined,
  isKeychainBroken: false,
  isSharing: true,
  animationScale: 1,
  hasUpdates: false,
  update: null,
});

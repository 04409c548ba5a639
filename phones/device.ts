// @ts-nocheck
/** The state of the phone itself; a test may change it at any time. */
export const createDevice = () => ({
  language: 'de-AT',
  iosVersion: '18.1',
  timeZone: 'Europe/Vienna',
  appearance: 'light',
  isOnline: true,
  /** null: the position is switched off. */
  position: { latitude: 48.2082, longitude: 16.3738 },
  isPositionKnown: true,
  /** What the member answers to the system's questions: granted unless it says denied. */
  answers: {},
  accounts: { google: null, apple: null, facebook: null },
  picture: { width: 3000, height: 4000 },
  /** Android has ended the app behind the camera or the library. */
  hasLostPicture: false,
  document: null,
  date: new Date(1990, 1, 1),
  hasPushService: true,
  /** Its network doesn't answer. */
  isPushServiceSilent: false,
  /** What the backend says about keeping its answers, in place of the stand-in server's own words. */
  cacheControl: undefined,
  isKeychainBroken: false,
  isSharing: true,
  /** Times the length that animations ask for; a scenario that opens very much lowers it. */
  animationScale: 1,
  hasUpdates: false,
  /** A newer one by its manifest, or 'the script of the store'. */
  update: null,
});

// @ts-check
/**
 * What makes this client's app, beside its menu, settings and themes in config.json. The native
 * projects, both phones' apps, the browser's and the stand-in server take it from here. It holds
 * plain values only, since build tools read it outside of the app.
 * @type {import('./clientSettings').ClientSettings}
 */
const client = {
  /** Below the icon, and in the questions of the system. */
  name: 'Tesmar',
  /** Links that begin with it and "://" open the app. */
  scheme: 'tesmar',
  /** Of the app in both stores; never changes once the app is out. */
  applicationId: 'at.tesmar.app',
  /** Of the app at the loyalty backend and on the app-builder platform. */
  appId: 101,

  /** What members read in the stores. */
  version: '1.6.1',
  /** Higher in every upload to a store. The backend can ask for a least one. */
  buildNumber: 23,

  /** What the club calls its members, in "8421 … gefällt das" above the news. */
  fans: 'Tesmar-Fans',

  /** That members can choose; the first one also stands in for what others lack. */
  languages: ['de'],
  /** Families that themes may name; shell/fonts.ts loads their files. */
  fonts: ['Rubik'],

  /** Behind the icon and the start picture, and of the small icon beside a push. */
  colors: { icon: '#C8752A', splash: '#FCF7EF', notification: '#9A4518' },
  /** Why the app wants something, in the system's questions; in each of the languages. */
  reasons: {
    de: {
      calendar: 'Damit Termine in deinem Kalender landen.',
      camera: 'Damit du Codes scannen und Belege fotografieren kannst.',
      photos: 'Damit du Bilder auswählen und hochladen kannst.',
      savedPhotos: 'Damit du Bilder in deinen Fotos speichern kannst.',
      position: 'Damit du Filialen in deiner Nähe findest.',
      /** Nobody is asked, but the App Store wants a text. */
      motion: 'Diese App verwendet keine Bewegungsdaten.',
      /** Asked before a login with Facebook. Without it, iPhones don't offer that login. */
      tracking: 'Damit du dich mit deinem Facebook-Konto anmelden kannst.',
    },
  },
};

module.exports = { client };

/*
 * Holds two single-entry content lists, the club's own page and a page about its sourdough, each
 * built by inCategory under its own category id when the module loads.
 */
import { inCategory, picture } from './ContentItem';

/**
 * The info and hours texts are HTML, so a new paragraph or line needs its tags. {W} is plain text
 * in these strings and is still unreplaced when inCategory gets them.
 */
export const about = inCategory('1327220', [
  {
    name: 'Tesmar Club',
    image: picture('shopfront-honey'),
    info: '<p>Seit 1931 backen wir Brot, wie es sich gehört: mit Mehl aus der Nähe, Natursauerteig und genug Zeit. Heute sind wir 240 Leute in 22 Filialen, und jede Nacht beginnt um zwei Uhr.</p><p>Schreib uns, ruf an oder komm einfach vorbei!</p>',
    location: {
      latitude: 47.0709,
      longitude: 15.4383,
      formattedAddress: 'Am Kornmarkt 4, 8010 Graz',
    },
    hours:
      '<p>Montag bis Freitag: 6:30 bis 18:30 Uhr<br>Samstag: 7:00 bis 13:00 Uhr<br>Sonntag: 7:30 bis 11:30 Uhr</p>',
    web: '{W}/filiale.html',
    phone: '+43 316 000012',
    mail: 'hallo@tesmar.example',
    facebook: '{W}/facebook.html',
    instagram: '{W}/instagram.html',
    twitter: '',
    linkedin: '',
  },
]);

/**
 * Has a subtitle but no location, hours or contact fields, unlike the entry in about.
 */
export const categoryPages = inCategory('1327300', [
  {
    name: 'Unser Sauerteig',
    subtitle: 'Mehl, Wasser, Zeit',
    image: picture('sourdough-sage'),
    info: '<p>Er ist älter als die meisten von uns: Seit über dreißig Jahren wird unser Sauerteig jeden Tag gefüttert. Er macht das Brot bekömmlich, saftig und haltbar, ganz ohne Zusätze.</p><p>Ein Laib ruht bei uns mindestens 18 Stunden, bevor er in den Steinofen kommt.</p>',
    web: '{W}/rezept.html',
  },
]);

/*
 * Produces the events of two content categories, with times counted from the day of the call, so
 * that they lie ahead whenever the server builds its content. Regular events are rows that toItem
 * expands; those that don't fit a row are written as objects. The ids come from inCategory and
 * follow the order of the list.
 */
import { day } from '~/backend/data/dates';
import { inCategory, picture } from './ContentItem';

/**
 * Also serves as the pattern for the type of a row's place, so the other two places need the same
 * three properties.
 */
const bakery = {
  latitude: 47.0709,
  longitude: 15.4383,
  formattedAddress: 'Am Kornmarkt 4, 8010 Graz',
};
const market = {
  latitude: 47.0758,
  longitude: 15.4313,
  formattedAddress: 'Lindenzeile 18, 8020 Graz',
};
const vienna = {
  latitude: 48.2021,
  longitude: 16.3491,
  formattedAddress: 'Seidenfadengasse 14, 1070 Wien',
};

/** Name, days from now, start, end, place, picture, text. */
type Row = [string, number, string, string, typeof bakery | undefined, string, string];

/**
 * Sorted by days from now, and the events added by hand carry on from there. The harvest festival
 * has no place on purpose: its text says that it will be told later.
 */
const courses: Row[] = [
  [
    'Sauerteig für Anfänger',
    3,
    '09:00',
    '13:00',
    bakery,
    'sourdough-sage',
    'Wir setzen an, füttern und backen. Dein eigener Sauerteig geht mit nach Hause.',
  ],
  [
    'Offene Backstube',
    5,
    '15:00',
    '17:30',
    bakery,
    'oven-cocoa',
    'Schau zu, frag nach und koste, was aus dem Ofen kommt.',
  ],
  [
    'Frühstück am Lendmarkt',
    9,
    '08:00',
    '11:00',
    market,
    'breakfast-honey',
    'Lange Tafel, viele Brote, Musik dazu.',
  ],
  [
    'Backen mit Kindern',
    12,
    '14:00',
    '16:00',
    vienna,
    'cinnamon-rose',
    'Für kleine Hände ab fünf Jahren.',
  ],
  [
    'Kipferl und Plunder',
    16,
    '09:00',
    '14:00',
    bakery,
    'croissant-cream',
    'Tourieren, falten, warten: Das Geheimnis der Blätter.',
  ],
  [
    'Erntefest in der Mühle',
    20,
    '10:00',
    '18:00',
    undefined,
    'wheat-honey',
    'Wo genau gefeiert wird, verraten wir in der Woche davor.',
  ],
  [
    'Strudel ziehen',
    24,
    '17:00',
    '20:00',
    vienna,
    'strudel-sage',
    'So dünn, dass man durchsehen kann.',
  ],
  ['Kaffeeschule', 27, '18:00', '20:00', market, 'melange-honey', 'Mahlen, brühen, schäumen.'],
  ['Brot und Käse', 33, '18:30', '21:00', bakery, 'cheese-sky', 'Fünf Brote treffen fünf Käse.'],
  ['Brezel-Samstag', 40, '09:00', '12:00', vienna, 'pretzel-sky', 'Schlingen, tauchen, salzen.'],
];

/**
 * Start and end share one offset, so a row can't describe an event that runs past midnight.
 */
const toItem = ([name, offset, start, end, location, image, text]: Row) => ({
  name,
  startTime: day(offset, start),
  endTime: day(offset, end),
  image: picture(image),
  location,
  rsvpLink: '{W}/kurse.html',
  description: `<p>${text}</p>`,
});

/**
 * The night of the open ovens starts on day 47 and ends on day 48, which is why it isn't a row.
 * The last event has only a name and a start, the least that an entry here carries. After ten
 * courses these two get the ids 1327341-11 and 1327341-12.
 */
export const createEvents = () => [
  ...inCategory('1327341', [
    ...courses.map(toItem),
    {
      name: 'Nacht der offenen Öfen',
      startTime: day(47, '22:00'),
      endTime: day(48, '03:00'),
      location: market,
      description: '<p>Wer so lange wach bleibt, bekommt das erste Brot.</p>',
    },
    { name: 'Treffen der Brotfreunde', startTime: day(55, '18:00') },
  ]),
  ...inCategory('1327342', [
    toItem(['Honigverkostung', 7, '16:00', '18:00', market, 'honey-sage', 'Wald, Wiese, Linde.']),
  ]),
];

/*
 * Builds the shop's product list in two categories, bakery goods and gifts. Both use the same
 * five-string row and the same toItem, which adds the shop link, the button text and the paragraph
 * tags. Two further bakery products are written as objects because they have fewer fields.
 */
import { inCategory, picture } from './ContentItem';

/**
 * Prices are finished texts with decimal comma and euro sign, unlike the menu's numbers, so they
 * can't be added up or compared as they are.
 */
const bakery: [string, string, string, string, string][] = [
  ['Gärkorb, rund', '18,90 €', '', 'basket-sage', 'Aus Peddigrohr, für Laibe bis ein Kilo.'],
  [
    'Nudelholz aus Buche',
    '14,50 €',
    '17,90 €',
    'rolling-cream',
    'Liegt gut in der Hand und hält ein Leben lang.',
  ],
  ['Roggenmehl, 2 kg', '4,80 €', '', 'wheat-honey', 'Fein gemahlen in der Mühle am Bach.'],
  ['Sauerteig im Glas', '6,50 €', '', 'sourdough-sky', 'Unser Sauerteig, zum Weiterfüttern.'],
  ['Brotsackerl aus Leinen', '12,90 €', '15,90 €', 'bag-cream', 'Hält Brot tagelang frisch.'],
  ['Marillenmarmelade', '5,90 €', '', 'jam-honey', 'Siebzig Prozent Frucht, aus der Wachau.'],
  ['Blütenhonig', '8,90 €', '', 'honey-sage', 'Von den Bienen auf unserem Dach.'],
  ['Hausröstung, 250 g', '9,50 €', '11,00 €', 'espresso-cocoa', 'Kräftig, mit wenig Säure.'],
  ['Häferl Backstube', '11,90 €', '', 'cocoa-sky', 'Handgedreht, fasst einen großen Kakao.'],
  ['Küchenmaschine', '349,00 €', '399,00 €', 'mixer-rose', 'Knetet auch schwere Teige.'],
];

/**
 * The row type is taken from bakery, so a column added there has to be unpacked here too.
 */
const toItem = ([name, currentPrice, oldPrice, image, text]: (typeof bakery)[number]) => ({
  name,
  currentPrice,
  oldPrice,
  image: picture(image),
  link: '{W}/shop/',
  buyTitle: 'Kaufen',
  description: `<p>${text}</p>`,
});

/**
 * The gift rows are written inline, where TypeScript infers string[] instead of a five-part tuple,
 * hence the cast. It also switches off the length check, so keep exactly five strings in a row:
 * without the fifth, the description would read "undefined".
 */
export const products = [
  ...inCategory('1327331', [
    ...bakery.map(toItem),
    { name: 'Backpapier', currentPrice: '3,20 €', description: '<p>Ungebleicht.</p>' },
    { name: 'Überraschung des Monats', currentPrice: '10,00 €' },
  ]),
  ...inCategory(
    '1327332',
    [
      ['Geschenkkorb', '39,00 €', '', 'gift-rose', 'Brot, Honig, Marmelade und Kaffee.'],
      ['Gutschein', '25,00 €', '', 'letter-honey', 'Für alles, was aus dem Ofen kommt.'],
    ].map((row) => toItem(row as (typeof bakery)[number])),
  ),
];

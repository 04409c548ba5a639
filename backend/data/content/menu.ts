/*
 * Builds the menu as one flat list when the module loads. Short rows for breakfast and drinks go
 * through toItem, which gives their values names, and inCategory then receives each group with its
 * own category id. The spreads join the two results, breakfast first.
 */
import { inCategory, picture } from './ContentItem';

/** Whole euros, since the app shows a price as it comes. */
const breakfast: [string, number, string, string][] = [
  [
    'Kleines Frühstück',
    6,
    'breakfast-cream',
    'Zwei Stück Gebäck, Butter, Marmelade und ein Kaffee.',
  ],
  [
    'Großes Frühstück',
    12,
    'basket-honey',
    'Gebäckkorb, Schinken, Käse, weiches Ei, Saft und Kaffee.',
  ],
  ['Süßes Frühstück', 8, 'croissant-rose', 'Kipferl, Zimtschnecke und eine Melange.'],
  ['Kipferl', 2, 'croissant-cream', 'Mit viel Butter, außen blättrig und innen weich.'],
  ['Belegtes Weckerl', 4, 'sandwich-sage', 'Bergkäse, Gurke und Kräuteraufstrich.'],
  ['Zimtschnecke', 3, 'cinnamon-honey', 'Mit braunem Zucker und Zimt aus Ceylon.'],
  ['Topfengolatsche', 3, 'pastry-cream', 'Vanilletopfen in Plunderteig.'],
  ['Apfelstrudel', 4, 'strudel-sage', 'Warm und mit einem Löffel Schlagobers.'],
  ['Krapfen', 2, 'doughnut-rose', 'Mit Marillenmarmelade gefüllt.'],
  ['Laugenbrezel', 2, 'pretzel-sky', 'Mit grobem Salz, auf Wunsch mit Butter.'],
  ['Brotkorb', 3, 'basket-cream', 'Drei Sorten Brot mit Butter.'],
];

const drinks: [string, number, string, string][] = [
  ['Kleiner Brauner', 3, 'espresso-cream', 'Espresso mit einem Schluck Obers.'],
  ['Melange', 4, 'melange-honey', 'Kaffee mit Milch und Milchschaum.'],
  ['Kakao mit Schlag', 4, 'cocoa-rose', 'Dunkle Schokolade und Schlagobers.'],
];

/**
 * Position decides what a value means: the Melange row gives price 4 and the image
 * picture('melange-honey'). Name, image and description are all strings, so the compiler won't
 * notice if two of them are swapped.
 */
const toItem = ([name, price, image, description]: [string, number, string, string]) => ({
  name,
  price,
  image: picture(image),
  description,
});

/**
 * Tagessuppe joins after the mapping because it has only a name, which a four-part row can't
 * express.
 */
export const menu = [
  ...inCategory('1327311', [...breakfast.map(toItem), { name: 'Tagessuppe' }]),
  ...inCategory('1327312', drinks.map(toItem)),
];

import { inCategory, picture } from '~/backend/content/ContentItem';

const breakfast: [string, number, string, string][] = [
  [
    'Kleines Frühstück',
    5.9,
    'breakfast-cream',
    'Zwei Stück Gebäck, Butter, Marmelade und ein Kaffee.',
  ],
  [
    'Großes Frühstück',
    11.9,
    'basket-honey',
    'Gebäckkorb, Schinken, Käse, weiches Ei, Saft und Kaffee.',
  ],
  ['Süßes Frühstück', 7.5, 'croissant-rose', 'Kipferl, Zimtschnecke und eine Melange.'],
  ['Kipferl', 1.9, 'croissant-cream', 'Mit viel Butter, außen blättrig und innen weich.'],
  ['Belegtes Weckerl', 4.2, 'sandwich-sage', 'Bergkäse, Gurke und Kräuteraufstrich.'],
  ['Zimtschnecke', 2.8, 'cinnamon-honey', 'Mit braunem Zucker und Zimt aus Ceylon.'],
  ['Topfengolatsche', 2.7, 'pastry-cream', 'Vanilletopfen in Plunderteig.'],
  ['Apfelstrudel', 3.9, 'strudel-sage', 'Warm und mit einem Löffel Schlagobers.'],
  ['Krapfen', 1.8, 'doughnut-rose', 'Mit Marillenmarmelade gefüllt.'],
  ['Laugenbrezel', 2.2, 'pretzel-sky', 'Mit grobem Salz, auf Wunsch mit Butter.'],
  ['Brotkorb', 3.4, 'basket-cream', 'Drei Sorten Brot mit Butter.'],
];

const drinks: [string, number, string, string][] = [
  ['Kleiner Brauner', 3.1, 'espresso-cream', 'Espresso mit einem Schluck Obers.'],
  ['Melange', 4.2, 'melange-honey', 'Kaffee mit Milch und Milchschaum.'],
  ['Kakao mit Schlag', 4.4, 'cocoa-rose', 'Dunkle Schokolade und Schlagobers.'],
];

const toItem = ([name, price, image, description]: [string, number, string, string]) => ({
  name,
  price,
  image: picture(image),
  description,
});

export const menu = [
  ...inCategory('1327311', [...breakfast.map(toItem), { name: 'Tagessuppe' }]),
  ...inCategory('1327312', drinks.map(toItem)),
];

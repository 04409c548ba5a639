/*
 * Turns compact rows of text into the book entries of two content categories. Each row passes
 * through toItem, which names its columns, and then through inCategory, which adds the category
 * and an id made from the position. Two books are written out by hand, because they lack what each
 * row must have.
 */
import { inCategory, picture } from './ContentItem';

/**
 * Title, author, price, name of the picture, text. All five are strings, so the compiler won't
 * notice two swapped columns.
 */
const baking: [string, string, string, string, string][] = [
  [
    'Brot und Zeit',
    'Marlene Kornfeld',
    '29,90 €',
    'rye-honey',
    'Vierzig Brote, die vor allem eines brauchen: Geduld.',
  ],
  [
    'Das Sauerteig-Tagebuch',
    'Ferdinand Ofner',
    '24,00 €',
    'sourdough-sage',
    'Hundert Tage mit einem Glas voll Leben.',
  ],
  [
    'Kipferl, Krapfen, Kuchen',
    'Rosa Zuckermann',
    '32,50 €',
    'croissant-rose',
    'Die süße Seite der Wiener Backstube.',
  ],
  [
    'Mehl ist nicht gleich Mehl',
    'Jakob Müllner',
    '19,90 €',
    'wheat-cream',
    'Was in der Mühle passiert und was das für deinen Teig heißt.',
  ],
  [
    'Frühstück für alle',
    'Lena Morgenroth',
    '26,00 €',
    'breakfast-sky',
    'Von der schnellen Semmel bis zum langen Sonntag.',
  ],
  [
    'Laugengebäck',
    'Toni Brezner',
    '18,50 €',
    'pretzel-honey',
    'Brezeln, Stangerl und Knoten zum Nachbacken.',
  ],
  [
    'Strudel ziehen',
    'Hermine Apfelthaler',
    '22,00 €',
    'strudel-sage',
    'So dünn, dass man die Zeitung durchlesen kann.',
  ],
  [
    'Brot mit Nüssen',
    'Marlene Kornfeld',
    '21,00 €',
    'walnut-cream',
    'Walnuss, Haselnuss, Mandel und was dazu passt.',
  ],
  [
    'Die kleine Kaffeeschule',
    'Paul Bohner',
    '17,90 €',
    'melange-cocoa',
    'Vom kleinen Braunen bis zur Melange.',
  ],
  ['Marmelade', 'Rosa Zuckermann', '16,00 €', 'jam-rose', 'Sechzig Sorten für Brot und Krapfen.'],
];

const children: [string, string, string, string, string][] = [
  [
    'Emil, der Germteig',
    'Lena Morgenroth',
    '14,90 €',
    'rolling-sky',
    'Eine Geschichte, die aufgeht.',
  ],
  [
    'Backen mit kleinen Händen',
    'Toni Brezner',
    '18,00 €',
    'cinnamon-rose',
    'Zwanzig Rezepte, die auch Kindern gelingen.',
  ],
];

/**
 * The text goes between the tags as it is, so a row must spell characters such as & or < as HTML.
 */
const toItem = ([title, author, price, image, text]: (typeof baking)[number]) => ({
  title,
  author,
  price,
  image: picture(image),
  buyUrl: '{W}/shop/',
  buyLinkTitle: 'Im Shop ansehen',
  description: `<p>${text}</p>`,
});

/**
 * The ten rows become 1327321-1 to 1327321-10 and the two special books -11 and -12, so a row
 * inserted further up shifts the ids after it. Setting image to undefined after the spread removes
 * the address "{F}/scenes/.jpg" that the empty name would give. The last book has no author, price
 * or picture at all.
 */
export const books = [
  ...inCategory('1327321', [
    ...baking.map(toItem),
    {
      ...toItem(['Brotgedichte', 'Anonym', '9,90 €', '', 'Zum Vorlesen beim Frühstück.']),
      image: undefined,
    },
    { title: 'Backkalender', description: '' },
  ]),
  ...inCategory('1327322', children.map(toItem)),
];

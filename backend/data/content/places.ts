/*
 * Builds the list of places in two categories: partner businesses and a farmers' market. Partners
 * are written as compact rows, and toItem expands a row into a full entry with contact details
 * that are the same for all of them. The first partner is then split off to receive extra pictures
 * and its own link, and two handwritten entries with fewer fields follow the rest. All of this
 * runs once, when the module loads.
 */
import { inCategory, picture } from './ContentItem';

/** Name, address, latitude, longitude, picture, text. */
type Row = [string, string, number, number, string, string];

/**
 * The mill has to stay first, because the destructuring below picks it by position. Any other row
 * can move freely, which changes only its place in the list.
 */
const partners: Row[] = [
  [
    'Mühle am Bach',
    'Mahlgang 1, 8501 Lieboch',
    46.9745,
    15.3376,
    'wheat-honey',
    'Hier wird unser Mehl gemahlen, noch mit Steinen und Wasserkraft.',
  ],
  [
    'Imkerei Honigtau',
    'Am Bienenhang 2, 8043 Graz',
    47.0897,
    15.5012,
    'honey-sage',
    'Zwölf Völker und ein Garten voller Linden.',
  ],
  [
    'Käserei Almblick',
    'Sennerweg 8, 8010 Graz',
    47.0725,
    15.4411,
    'cheese-sky',
    'Bergkäse, der mindestens neun Monate reift.',
  ],
  [
    'Obsthof Apfelthaler',
    'Streuobstweg 5, 8182 Puch',
    47.2241,
    15.7262,
    'strudel-sage',
    'Alte Sorten für unseren Strudel.',
  ],
  [
    'Rösterei Bohne',
    'Kaffeezeile 11, 1070 Wien',
    48.2013,
    16.3522,
    'espresso-cocoa',
    'Unsere Hausröstung kommt von hier.',
  ],
  [
    'Töpferei Lehmann',
    'Drehscheibe 3, 8020 Graz',
    47.0702,
    15.4222,
    'cocoa-sky',
    'Jedes Häferl ein Einzelstück.',
  ],
  [
    'Eierhof Sonnseite',
    'Wiesenzeile 20, 8430 Leibnitz',
    46.7831,
    15.5411,
    'breakfast-cream',
    'Freilandeier, jeden Morgen frisch.',
  ],
  [
    'Weberei Flachs',
    'Spindelgasse 9, 4020 Linz',
    48.3061,
    14.2881,
    'bag-cream',
    'Aus ihrem Leinen sind unsere Brotsackerl.',
  ],
  [
    'Marmeladenküche',
    'Kirschallee 4, 3620 Spitz',
    48.3656,
    15.4141,
    'jam-rose',
    'Siebzig Sorten, ein Kupferkessel.',
  ],
  [
    'Nussgarten',
    'Baumreihe 6, 8344 Bad Gleichenberg',
    46.8752,
    15.9076,
    'walnut-honey',
    'Walnüsse für das Nussbrot.',
  ],
];

/**
 * Latitude and longitude are both numbers, so swapped ones would still compile. The text goes into
 * the paragraph unescaped, so markup in a row becomes part of the HTML.
 */
const toItem = ([name, formattedAddress, latitude, longitude, image, text]: Row) => ({
  name,
  location: { latitude, longitude, formattedAddress },
  image: picture(image),
  description: `<p>${text}</p>`,
  openingHours: 'Freitag 14 bis 18 Uhr\nSamstag 9 bis 12 Uhr',
  rsvpLink: '',
  url: '{W}/filiale.html',
  mail: 'partner@tesmar.example',
  phone: '+43 316 000099',
});

/**
 * Takes the first of the ten mapped partners as mill and leaves nine in others. A row inserted
 * ahead of the mill would get its additional pictures and course link instead.
 */
const [mill, ...others] = partners.map(toItem);

/**
 * The mill's rsvpLink must come after the spread, or the value from toItem would win. The last two
 * partner entries skip toItem because they lack fields it would fill in: one has no location, the
 * other no picture or description.
 */
export const contentPlaces = [
  ...inCategory('1327371', [
    {
      ...mill,
      image2: picture('rye-sage'),
      image3: picture('rolling-cream'),
      image4: picture('basket-honey'),
      image5: picture('oven-cocoa'),
      rsvpLink: '{W}/kurse.html',
    },
    ...others,
    {
      name: 'Wanderschäferei',
      description: '<p>Jede Woche auf einer anderen Weide.</p>',
      image: picture('cheese-honey'),
    },
    {
      name: 'Kräuterhügel',
      location: {
        latitude: 47.05,
        longitude: 15.49,
        formattedAddress: 'Thymianweg 1, 8042 Graz',
      },
    },
  ]),
  ...inCategory('1327372', [
    toItem([
      'Bauernmarkt am Lend',
      'Lindenzeile 1, 8020 Graz',
      47.0761,
      15.4309,
      'basket-rose',
      'Jeden Samstag ab sechs Uhr.',
    ]),
  ]),
];

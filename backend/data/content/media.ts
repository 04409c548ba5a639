/*
 * Supplies the photos and videos of four content categories from short rows. The position of a row
 * does double work: inCategory makes the id from it, and the date is computed from it, so the
 * lists run from new to old without a date in any row. Moving a row therefore changes both its id
 * and its age.
 */
import { day } from '~/backend/data/dates';
import { inCategory, picture } from './ContentItem';

/**
 * Name, picture, description. The description is passed on as plain text, whereas that of a video
 * is wrapped in a paragraph tag.
 */
const photos: [string, string, string][] = [
  ['Halb drei in der Früh', 'oven-cocoa', 'Der Ofen hat 260 Grad, der erste Teig wartet schon.'],
  ['Roggenlaibe', 'rye-honey', 'Jeder Laib wird von Hand eingeschnitten.'],
  ['Kipferl, frisch vom Blech', 'croissant-cream', 'Vierhundert Stück sind es jeden Morgen.'],
  ['Unser Mehl', 'wheat-sage', 'Aus sechs Bauernhöfen in der Nähe.'],
  ['Teig, der ruht', 'rolling-sky', 'Mindestens 18 Stunden.'],
  ['Brezeln', 'pretzel-honey', 'Erst die Lauge, dann das Salz.'],
  ['Die Theke am Hauptplatz', 'shopfront-rose', 'Ab halb sieben offen.'],
  ['Zimtschnecken', 'cinnamon-rose', 'Man riecht sie bis auf die Straße.'],
  ['Nussbrot', 'walnut-cream', 'Mit Honig vom Dach.'],
  ['Kaffee für die Nachtschicht', 'espresso-sky', 'Ohne ihn geht nichts.'],
  ['Brotkörbe', 'basket-sage', 'Fertig zum Ausliefern.'],
  ['Feierabend', 'terrace-honey', 'Um zehn Uhr vormittags.'],
];

/**
 * Name, picture, duration, text. The duration is only a label: each of these rows plays the same
 * film, whatever its length.
 */
const videos: [string, string, string, string][] = [
  ['So wird ein Laib rund', 'rye-honey', '2:14', 'Drei Handgriffe, ein runder Laib.'],
  ['Sauerteig ansetzen', 'sourdough-sage', '4:05', 'Mehl, Wasser und fünf Tage Zeit.'],
  ['Kipferl formen', 'croissant-cream', '1:48', 'Dreieck, rollen, biegen.'],
  ['Brezeln schlingen', 'pretzel-sky', '1:20', 'Der Knoten sitzt beim dritten Mal.'],
  ['Zimtschnecken', 'cinnamon-rose', '3:32', 'Vom Germteig bis zum Zuckerguss.'],
  ['Strudelteig ziehen', 'strudel-honey', '5:10', 'Mit dem Handrücken, ganz langsam.'],
  ['Milch schäumen', 'melange-cocoa', '1:02', 'Feinporig und glänzend.'],
  ['Brot richtig lagern', 'bag-cream', '1:36', 'Warum der Kühlschrank keine gute Idee ist.'],
  ['Krapfen füllen', 'doughnut-rose', '0:58', 'Mit dem langen Dorn.'],
  ['Nüsse rösten', 'walnut-sage', '2:20', 'Bis sie duften.'],
];

/**
 * Only the preview picture differs between videos; the address of the film is fixed.
 */
const video = (image: string) => ({
  url: '{F}/backstube.mp4',
  thumbnailurl: `{F}/scenes/${image}.jpg`,
});

/**
 * Four days lie between neighbours, starting yesterday: index 0 gives -1, index 1 gives -5, and
 * the twelfth photo, index 11, gives -45. Without the extra 1, the first photo would be dated
 * today at 10:00, which may still be to come.
 */
export const createPhotos = () => [
  ...inCategory(
    '1327351',
    photos.map(([name, image, description], index) => ({
      name,
      description,
      image: picture(image),
      timeUpdated: day(-index * 4 - 1, '10:00'),
    })),
  ),
  ...inCategory('1327352', [
    {
      name: 'Sommerfest',
      description: 'Mit Musik und viel zu vielen Krapfen.',
      image: picture('balloon-sky'),
      timeUpdated: day(-90, '19:00'),
    },
  ]),
];

/**
 * Here the step is six days: the ten rows run from -1 to -55, and the two entries after them
 * follow at -70 and -80. The order from new to old holds for up to twelve rows; a thirteenth would
 * get -73 and be older than the entry behind it. "Ein Morgen in der Backstube" has no preview
 * picture and an empty duration and description, so it covers a video with little more than its
 * film.
 */
export const createVideos = () => [
  ...inCategory('1327361', [
    ...videos.map(([name, image, duration, text], index) => ({
      name,
      duration,
      description: `<p>${text}</p>`,
      video: video(image),
      timeCreated: day(-index * 6 - 1, '12:00'),
    })),
    {
      name: 'Ein Morgen in der Backstube',
      duration: '',
      description: '',
      video: { url: '{F}/backstube.mp4' },
      timeCreated: day(-70, '12:00'),
    },
    {
      name: 'Brot auf Reisen',
      duration: '6:40',
      description: '<p>Mit dem Verkaufswagen durch die Steiermark.</p>',
      video: video('shopfront-sky'),
      timeCreated: day(-80, '12:00'),
    },
  ]),
  ...inCategory('1327362', [
    {
      name: 'Nachtschicht',
      duration: '3:15',
      description: '<p>Zwei Uhr früh, 260 Grad.</p>',
      video: video('oven-cocoa'),
      timeCreated: day(-21, '12:00'),
    },
  ]),
];

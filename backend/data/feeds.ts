import { day } from '~/backend/data/dates';

interface Attachment {
  id: string;
  src: string;
  thumbnailUrl?: string;
}

/** An entry of an outside feed, as the platform's proxy hands it on. */
export interface FeedItem {
  id: string;
  title: string;
  timeCreated: string;
  /** HTML; `attachment` elements name the item's pictures and videos. */
  body: string;
  imageAttachments: Attachment[];
  videoAttachments: Attachment[];
}

const topics: [string, string][] = [
  ['Brot falten', 'rye-honey'],
  ['Kipferl rollen', 'croissant-cream'],
  ['Brezeln schlingen', 'pretzel-sky'],
  ['Sauerteig füttern', 'sourdough-sage'],
  ['Zimtschnecken schneiden', 'cinnamon-rose'],
  ['Nüsse rösten', 'walnut-cream'],
  ['Strudel ziehen', 'strudel-honey'],
  ['Milch schäumen', 'melange-cocoa'],
  ['Krapfen füllen', 'doughnut-rose'],
];

const video = (id: string, picture: string): Attachment => ({
  id,
  src: '{F}/backstube.mp4',
  thumbnailUrl: `{F}/scenes/${picture}.jpg`,
});

function createItem(index: number): FeedItem {
  const [topic, picture] = topics[index % topics.length];
  const isFirst = index === 0;
  return {
    id: `video-${index + 1}`,
    title: `${topic}, Teil ${Math.floor(index / topics.length) + 1}`,
    timeCreated: day(-index * 3 - 1, '12:00'),
    body: isFirst
      ? '<p>So wird der Teig glatt und fest.</p><attachment id="haupt"></attachment><p>Und so sieht es von oben aus:</p><attachment id="oben"></attachment>'
      : '<p>Zum Mitmachen: Teig vorbereiten, anschauen, nachbacken.</p>',
    imageAttachments: [],
    videoAttachments: isFirst
      ? [video('haupt', picture), video('oben', 'rolling-sky')]
      : [video('haupt', picture)],
  };
}

/** By the last part of the feed's address. The feed "kaputt" can't be read. */
export const createFeeds = (): Record<string, FeedItem[]> => ({
  backvideos: Array.from({ length: 25 }, (_, index) => createItem(index)),
  leer: [],
});

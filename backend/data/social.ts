/*
 * Builds the posts and comments of the club's page from short tables. Times are stored as
 * distances from the present and turned into timestamps on each call, so the newest post stays
 * fresh. Comments draw on fixed lists of texts and names, and their times are tied to the post
 * they belong to. The tables are addressed by position, so the order of the posts also decides
 * their ids and how many comments they get.
 */
import { minutes } from '~/backend/data/dates';

interface Comment {
  id: string;
  message: string;
  created_time: string;
  from: { id: string; name: string };
}

/** A post of the club's page in the social network. */
export interface Post {
  id: string;
  /**
   * Missing, not empty, when a post consists of pictures alone.
   */
  message?: string;
  created_time: string;
  /** Addresses; one shows a picture, several a carousel. */
  pictures: string[];
  likes: number;
  comments: Comment[];
}

export const socialPage = {
  id: '100200300',
  name: 'Tesmar Club',
  fan_count: 8421,
  picture: { data: { url: '{F}/scenes/rye-honey.jpg' } },
};

/** Days ago, text, pictures, likes. */
const posts: [number, string, string[], number][] = [
  [0, 'Guten Morgen aus der Backstube! Heute frisch: Kürbiskernbrot. 🍞', ['rye-honey'], 214],
  [
    2,
    'Samstag ist Brezeltag. Wer kommt vorbei?',
    ['pretzel-sky', 'pretzel-honey', 'shopfront-rose'],
    187,
  ],
  [4, 'Kleine Erinnerung: Am Feiertag haben wir bis 11:30 Uhr offen.', [], 65],
  [
    7,
    'Unser Sauerteig feiert Geburtstag. Er wird 32 und blubbert wie am ersten Tag.',
    ['sourdough-sage'],
    402,
  ],
  [9, 'Neue Kurse sind online! Sauerteig, Plunder und Backen mit Kindern.', ['rolling-sky'], 133],
  [12, '', ['croissant-cream'], 298],
  [
    15,
    'Danke für 8000 Freunde auf dieser Seite! Morgen gibt es für jeden ein Mini-Kipferl.',
    [],
    511,
  ],
  [
    19,
    'Aus Lendmarkt wird Langtafel: So schön war unser Frühstück.',
    ['breakfast-honey', 'terrace-sage'],
    176,
  ],
  [23, 'Der erste Honig vom Dach ist da. Zwölf Völker, ein Geschmack: Linde.', ['honey-sage'], 240],
  [28, 'Zimtschnecken. Mehr muss man nicht sagen.', ['cinnamon-rose'], 377],
  [34, 'Wir suchen Verstärkung für die Nachtschicht. Schreib uns!', ['oven-cocoa'], 92],
  [41, 'Winterzeit ist Kakaozeit.', ['cocoa-rose'], 205],
];

/**
 * Posts take their comments from the start of this list; the first post uses all twelve, so its
 * count and this length belong together.
 */
const commentTexts = [
  'Schon unterwegs!',
  'Das beste Brot der Stadt.',
  'Gibt es das auch am Lendmarkt?',
  'Bitte eines für mich aufheben 😊',
  'Meine Kinder lieben es.',
  'Wie lange hält es?',
  'Mit Butter und Salz, perfekt.',
  'Endlich wieder Kürbiskernbrot!',
  'Ich hab gleich zwei genommen.',
  'Das Rezept wäre ein Traum.',
  'Danke für den netten Morgen.',
  'Bis Samstag!',
];

/**
 * Reused in rotation: the seventh comment comes from the same person, with the same id, as the
 * first.
 */
const names = ['Petra K.', 'Bernd H.', 'Doris S.', 'Otto R.', 'Greta W.', 'Karl B.'];

/**
 * Takes the post's index and the minutes since it appeared. Today's post lies at 0 - 0 - 110 =
 * -110, the one from two days ago at -2990. The 110 leaves room for comments: the twelfth on the
 * first post comes 93 minutes later, at -17, and so still lies in the past.
 */
const minutesAfterPost = (post: number, time: number) =>
  minutes(time - posts[post][0] * 24 * 60 - 110);

function createComments(post: number, count: number): Comment[] {
  // Slicing gives an empty list for a count of 0 and at most twelve comments for a larger one.
  // Comment ids use the post's index from 0, while post ids count from 1: "0-1" belongs to
  // "beitrag-1".
  return commentTexts.slice(0, count).map((message, index) => ({
    id: `${post}-${index + 1}`,
    message,
    created_time: minutesAfterPost(post, 8 * index + 5),
    from: { id: `p${index % names.length}`, name: names[index % names.length] },
  }));
}

/**
 * An empty text spreads nothing, so the message key is left out. After the first post the comment
 * count is the index modulo 4, so some posts, such as the fifth, have none.
 */
export const createPosts = (): Post[] =>
  posts.map(([, message, pictures, likes], index) => ({
    id: `beitrag-${index + 1}`,
    ...(message && { message }),
    created_time: minutesAfterPost(index, 0),
    pictures: pictures.map((name) => `{F}/scenes/${name}.jpg`),
    likes,
    comments: createComments(index, index === 0 ? 12 : index % 4),
  }));

/*
 * Finds the drawing for a file's address and returns its markup. drawPicture tries the sources
 * from the most exact to the most general: a scene named outright, the two tables, a small preview
 * of a listed scene, the numbered families and at last the icons. The first that fits wins, so an
 * entry in a table goes before a pattern. The tables hold only names and functions; a picture is
 * drawn when it is asked for, and nothing is stored here.
 */
import { drawPattern } from '~/backend/files/brand';
import {
  drawAllianceCard,
  drawPin,
  drawReceipt,
  drawStampCard,
  drawStatus,
  drawWelcome,
} from '~/backend/files/cards';
import { drawIcon } from '~/backend/files/icons';
import { colors } from '~/backend/files/palette';
import {
  drawBanner,
  drawLogo,
  drawMotif,
  drawPortrait,
  drawPreview,
  drawScene,
  isScene,
  type SceneName,
} from '~/backend/files/scene';
import { drawShop } from '~/backend/files/shops';

/** Scenes of rewards, sweepstakes, polls and so on, by their address below "/files". */
const scenes: Record<string, SceneName> = {
  'rewards/1001': 'croissant-honey',
  'rewards/1001-1': 'breakfast-cream',
  'rewards/1001-2': 'oven-cocoa',
  'rewards/1001-3': 'melange-rose',
  'rewards/1002': 'sandwich-sage',
  'rewards/1003': 'bag-sky',
  'rewards/1004': 'letter-honey',
  'rewards/1005': 'rye-rose',
  'rewards/1006': 'coins-sage',
  'rewards/1007': 'terrace-honey',
  'rewards/1008': 'bag-cream',
  'rewards/1009': 'sourdough-sage',
  'rewards/1010': 'espresso-sky',
  'rewards/1011': 'pretzel-honey',
  'rewards/1012': 'basket-sage',
  'rewards/1013': 'rolling-rose',
  'rewards/1014': 'breakfast-cocoa',
  'rewards/1015': 'doughnut-rose',
  'rewards/1017': 'doughnut-sky',
  'rewards/1018': 'roll-sage',
  'rewards/1019': 'cinnamon-rose',
  'rewards/1020': 'pastry-cream',
  'rewards/1021': 'espresso-honey',
  'rewards/1022': 'melange-cocoa',
  'rewards/1023': 'rye-sky',
  'rewards/1024': 'strudel-sage',
  'rewards/1025': 'cocoa-rose',
  'rewards/1026': 'walnut-honey',
  'rewards/1027': 'plait-cream',
  'rewards/1028': 'iced-sky',
  'rewards/1029': 'breakfast-sage',
  'rewards/1030': 'jam-rose',
  'rewards/1031': 'basket-honey',
  'rewards/1032': 'espresso-cocoa',
  'contests/2001': 'rye-honey',
  'contests/2002': 'balloon-sky',
  'contests/2003': 'crown-rose',
  'contests/2004': 'mixer-sage',
  'contests/2005': 'gingerbread-cocoa',
  'contests/2006': 'gift-cream',
  'contests/2007': 'basket-sage',
  'polls/301': 'walnut-cream',
  'polls/302': 'pastry-sage',
  'polls/303': 'shopfront-sky',
  'polls/304': 'doughnut-rose',
  'pages/punkte': 'coins-honey',
  'pages/jobs': 'oven-cocoa',
  'pages/treue': 'letter-rose',
  'pages/sauerteig': 'sourdough-sage',
  'pages/muehle': 'wheat-honey',
  'recipes/bauernbrot': 'rye-honey',
  'recipes/bauernbrot-schnitt': 'walnut-cream',
  'recipes/zimtschnecken': 'cinnamon-rose',
  'recipes/semmeln': 'roll-sage',
  'recipes/kaffee': 'melange-sky',
  einladung: 'letter-rose',
};

/** Drawings of another kind than a scene. */
const drawings: Record<string, () => string> = {
  // The whole key counts: this banner and 'banners/backstube' share the ground and the oven but
  // have different motifs at the sides.
  backstube: () => drawBanner('cocoa', 'rolling', 'oven', 'wheat'),
  'banners/kipferl': () => drawBanner('honey', 'melange', 'croissant', 'jam'),
  'banners/gewinnspiel': () => drawBanner('rose', 'balloon', 'basket', 'crown'),
  'banners/shop': () => drawBanner('sky', 'honey', 'bag', 'cheese'),
  'banners/backstube': () => drawBanner('cocoa', 'rye', 'oven', 'pretzel'),
  'banners/backschule': () => drawBanner('sage', 'sourdough', 'rolling', 'mixer'),
  'login/brot': () => drawBanner('honey', 'wheat', 'rye', 'walnut'),
  'login/fruehstueck': () => drawBanner('sage', 'espresso', 'breakfast', 'jam'),
  'login/theke': () => drawBanner('sky', 'terrace', 'shopfront', 'pretzel'),
  'onboarding/willkommen': () => drawMotif('shopfront'),
  'onboarding/punkte': () => drawMotif('coins'),
  'onboarding/praemien': () => drawMotif('party'),
  'onboarding/hintergrund-1': () => drawWelcome('honey'),
  'onboarding/hintergrund-2': () => drawWelcome('sage'),
  'onboarding/hintergrund-3': () => drawWelcome('rose'),
  'members/anna': () => drawPortrait('anna', 'honey'),
  'status/stammgast': () => drawStatus('melange', colors.leaf),
  'status/brotfreund': () => drawStatus('rye', colors.berry),
  'map/brezel': () => drawPin(false),
  'map/brezel-an': () => drawPin(true),
  // The same motif as 'status/brotfreund', in another colour.
  brotpunkte: () => drawStatus('rye', colors.crust),
  'bund/start': () => drawAllianceCard(0),
  'bund/stammgast': () => drawAllianceCard(1),
  'bund/brotfreund': () => drawAllianceCard(2),
  'nav/more-pattern': () => drawPattern('bread'),
  'nav/backschule-pattern': () => drawPattern('hat'),
  // The same drawing as 'onboarding/praemien', under a second address.
  gratulation: () => drawMotif('party'),
};

/**
 * Picked by remainder, so changing the length or order gives existing shops other logos.
 */
const shopLogos = ['pretzel', 'rye', 'croissant', 'roll', 'walnut', 'cinnamon'] as const;
/**
 * Five grounds against six logos: as 5 and 6 share no divisor, a pair comes back only after 30
 * numbers. The cocoa ground isn't among them.
 */
const logoGrounds = ['honey', 'sage', 'rose', 'sky', 'cream'] as const;

/** Shops that aren't bakeries. */
const otherShops: Record<number, [SceneName, Parameters<typeof drawLogo>[0]]> = {
  223: ['honey-sage', 'honey'],
  224: ['cheese-sky', 'cheese'],
  225: ['wheat-honey', 'wheat'],
  226: ['terrace-honey', 'cocoa'],
  227: ['melange-rose', 'melange'],
};

/**
 * Serves both the picture and the logo of a shop. Logo 12 gets 12 % 6 = 0, the pretzel, on 12 % 5
 * = 2, rose. Shop 223 has its own entry, so its logo is honey, but the ground still comes from the
 * number: 223 % 5 = 3, sky.
 */
function drawShopFile(number: number, isLogo: boolean) {
  const ground = logoGrounds[number % logoGrounds.length];
  // Undefined for shops that aren't in the table, which is what sends them to the bakery drawings
  // below.
  const other = otherShops[number];
  if (isLogo) return drawLogo(other?.[1] ?? shopLogos[number % shopLogos.length], ground);
  return other ? drawScene(other[0]) : drawShop(number);
}

/** Families of files that count up. */
const numbered: [RegExp, (...parts: string[]) => string][] = [
  [/^shops\/(\d+)(-logo)?$/, (number, logo) => drawShopFile(Number(number), Boolean(logo))],
  [/^kaffeepass\/(\d+)$/, (stamps) => drawStampCard(Number(stamps))],
  [/^receipts\/(bon|archiv)-\d+$/, (kind) => drawReceipt(kind === 'archiv')],
];

/** The drawing behind a file's address, without "/files/" and the ending. */
export function drawPicture(file: string): string | undefined {
  // Takes off one leading "scenes/"; a changed string shows that it was there.
  const name = file.replace(/^scenes\//, '');
  // Such an address is settled here. An unknown scene gives undefined and isn't looked up any
  // further.
  if (name !== file) return isScene(name) ? drawScene(name) : undefined;
  // hasOwn keeps inherited keys out: with a plain lookup, "constructor" would find a function of
  // Object instead of a scene.
  if (Object.hasOwn(scenes, file)) return drawScene(scenes[file]);
  if (Object.hasOwn(drawings, file)) return drawings[file]();
  // 'rewards/1001-s' becomes 'rewards/1001' and gives the preview of croissant-honey. Only scenes
  // have previews; a name from drawings with "-s" goes on to the patterns and icons.
  const full = file.replace(/-s$/, '');
  if (full !== file && Object.hasOwn(scenes, full)) return drawPreview(scenes[full]);
  for (const [pattern, draw] of numbered) {
    const parts = file.match(pattern);
    // The first element is the whole match, so only the groups are passed on. 'shops/223-logo'
    // gives "223" and "-logo"; without the ending the second is undefined and counts as false. The
    // number of a receipt isn't captured, so all of one kind look alike.
    if (parts) return draw(...parts.slice(1));
  }
  // The last resort, so its result also decides what an unknown address gives.
  return drawIcon(file);
}

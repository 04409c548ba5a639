/*
 * Draws whole pictures for the club: cards, badges, map pins, receipts and a background. Each
 * function joins its shapes from back to front and hands them to svg with an output size and a
 * view box of the same proportions, such as 1000 by 600 for 400 by 240. Motifs come as fragments
 * from a field of 200 by 200 and are shrunk or enlarged into place, so an offset has to be worked
 * out together with its scale.
 */
import { box, line, many, oval, placed, shape } from '~/backend/files/draw';
import { ear } from '~/backend/files/ear';
import { type Motif, motifs } from '~/backend/files/motifs';
import { colors as c, grounds } from '~/backend/files/palette';
import { svg } from '~/backend/files/svg';

/** The coffee pass: ten places, the last one a present. */
export function drawStampCard(stamps: number) {
  const place = (index: number) => {
    // Two rows of five: index 7 is column 2 of the second row, so x is 74 + 126 = 200 and y is 96
    // + 74 = 170.
    const [x, y] = [74 + (index % 5) * 63, 96 + Math.floor(index / 5) * 74];
    // The index starts at 0, so 3 stamps fill places 0 to 2. Zero leaves the card empty, and 10 or
    // more fill it completely.
    const isFilled = index < stamps;
    // An empty tenth place shows the ear like the others; the gift appears only once it is filled.
    const content = index === 9 ? motifs.gift() : motifs.espresso();
    return [
      oval(x, y, 27, 27, isFilled ? c.cream : '#7A5240'),
      isFilled
        ? placed(x - 20, y - 22, 0.2, content)
        : line(`M${x} ${y - 20}a20 20 0 1 0 .1 0Z`, '#A57C62', 1.6, 0.8) +
          ear(x, y, 0.5, '#A57C62'),
    ].join('');
  };
  return svg(
    1000,
    600,
    '0 0 400 240',
    [
      box(0, 0, 400, 240, 20, c.cocoa),
      shape('M0 20Q0 0 20 0h360q20 0 20 20v26H0Z', c.baked),
      ear(200, 23, 0.8, c.cream),
      line('M40 23h130M230 23h130', c.cream, 1.6, 0.6),
      many(
        Array.from({ length: 10 }, (_, index) => index),
        place,
      ),
    ].join(''),
  );
}

/** What the alliance's members find in their basket. */
export function drawAllianceCard(level: 0 | 1 | 2) {
  // The level is the index into this list, so the order counts: 0 is cream, 1 sage, 2 honey.
  const { wall, light, table, edge } = grounds[(['cream', 'sage', 'honey'] as const)[level]];
  const things: Motif[] =
    level === 0 ? ['roll'] : level === 1 ? ['rye', 'bag'] : ['jam', 'basket', 'honey'];
  // The things share 320 units, which leaves a margin of 40 on either side.
  const width = 320 / things.length;
  return svg(
    1000,
    600,
    '0 0 400 240',
    [
      box(0, 0, 400, 240, 20, wall),
      oval(200, 120, 110, 110, light),
      shape('M0 186c120-10 280-10 400 0v34q0 20-20 20H20q-20 0-20-20Z', table),
      many(things, (motif, index) => {
        // One or two things keep their full size, since 320 / 125 and 160 / 125 are above 1. Three
        // get 106.7 each and shrink to about 0.85.
        const size = Math.min(1, width / 125);
        // The middle of the slot; with three things that is about 93, 200 and 307. The offset 202
        // - 162 * size puts height 162 of the motif at 202 whatever the size, so that things of
        // different scale stand on one line above their shadows.
        const middle = 40 + width * (index + 0.5);
        return (
          oval(middle, 204, 70 * size, 8, edge) +
          placed(middle - 100 * size, 202 - 162 * size, size, motifs[motif]())
        );
      }),
    ].join(''),
  );
}

/** A status on a round badge. */
export function drawStatus(motif: Motif, color: string) {
  return svg(
    200,
    200,
    '0 0 100 100',
    [
      oval(50, 50, 49, 49, color),
      oval(50, 50, 41, 41, c.cream),
      placed(19, 16, 0.31, motifs[motif]()),
    ].join(''),
  );
}

/** A pin for the map; the chosen one is filled. */
export function drawPin(isSelected: boolean) {
  const [body, face] = isSelected ? [c.berry, c.white] : [c.white, c.butter];
  return svg(
    96,
    120,
    '0 0 96 120',
    [
      oval(48, 113, 14, 5, c.ink, 0.25),
      shape(
        'M48 112C28 86 8 70 8 44a40 40 0 0 1 80 0c0 26-20 42-40 68Z',
        isSelected ? '#8E3129' : c.baked,
      ),
      shape('M48 104C32 82 13 68 13 44a35 35 0 0 1 70 0c0 24-19 38-35 60Z', body),
      oval(48, 44, 27, 27, face),
      placed(25, 17, 0.23, motifs.pretzel()),
    ].join(''),
  );
}

/** A receipt as it comes out of the till, or photographed on a table. */
export function drawReceipt(isPhoto: boolean) {
  // At a scale of 1.44 the motif's field is 288 wide and starts at -54. Its middle falls on 90,
  // the middle of the picture, and its outer margins are cut off.
  const { wall, edge } = grounds[isPhoto ? 'sage' : 'cream'];
  return svg(
    900,
    1200,
    '0 0 180 240',
    [
      `<rect width="180" height="240" fill="${wall}"/>`,
      isPhoto ? line('M0 40h180M0 120h180M0 200h180', edge, 1.6, 0.5) : '',
      placed(-54, -14, 1.44, motifs.receipt()),
    ].join(''),
  );
}

/** Stands quietly behind the texts of an introduction. */
export function drawWelcome(ground: 'honey' | 'rose' | 'sage') {
  const { wall, light, table } = grounds[ground];
  return svg(
    900,
    1600,
    '0 0 180 320',
    [
      `<rect width="180" height="320" fill="${light}"/>`,
      oval(90, 96, 96, 96, wall, 0.5),
      shape('M0 262c40-26 70-26 104-8 30-22 54-22 76-12v78H0Z', wall),
      shape('M0 292c50-16 120-16 180-4v32H0Z', table, 0.7),
    ].join(''),
  );
}

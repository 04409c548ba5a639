/*
 * Draws places: shops put together from a few choices, an oven and a café table. Finished drawings
 * from the other motif modules are reused as small goods, shrunk and moved by placed. In shop, the
 * wall comes first, then the roof chosen by name, the window with its goods, the door and at last
 * the awning, which covers the seam below the roof. All functions return strings of SVG markup and
 * keep no state.
 */
import { at, box, line, many, oval, placed, shape } from '~/backend/files/draw';
import { pretzel, rye } from '~/backend/files/motifs/breads';
import { melange } from '~/backend/files/motifs/drinks';
import { croissant } from '~/backend/files/motifs/pastries';
import { colors as c } from '~/backend/files/palette';

/**
 * The three colours go straight into the drawing as fills.
 */
export interface House {
  facade: string;
  awning: string;
  door: string;
  /**
   * Taken from the keys of roofs, so a new entry there is allowed here at once and an unknown name
   * fails the type check.
   */
  roof: keyof typeof roofs;
}

/** What stands above the awning. */
const roofs = {
  // At 0.15 a drawing 200 wide shrinks to 30, so starting at 85 puts it in the middle, at 100.
  sign: ({ door }: House) => box(14, 24, 172, 25, 6, door) + placed(85, 21, 0.15, pretzel()),
  gable: ({ facade, door }: House) =>
    shape('M10 48 94 4q6-3 12 0l84 44Z', door) +
    shape('M34 50 96 17q4-2 8 0l62 33Z', facade) +
    oval(100, 36, 9, 9, '#BCD7DA') +
    line('M100 28v16M92 36h16', c.white, 2),
  arch: ({ facade, door }: House) =>
    shape('M22 50V30h34c4-26 84-26 88 0h34v20Z', facade) +
    line('M20 30h36c4-26 84-26 88 0h36', door, 6) +
    placed(85, 17, 0.15, croissant()),
};

/**
 * The awning has eight stripes of 22.5, from 10 to 190, the first in the house's colour and the
 * last white. It starts at 48, while the roofs reach down to 49 or 50; a roof that ended higher
 * would leave a gap showing the wall.
 */
export const shop = (house: House) =>
  [
    box(14, 40, 172, 125, 5, house.facade),
    roofs[house.roof](house),
    box(24, 88, 92, 60, 4, '#BCD7DA'),
    shape('M24 132 80 88h20L42 148H24Z', c.white, 0.45),
    box(24, 130, 92, 4, 0, c.baked),
    placed(24, 103, 0.17, croissant()),
    placed(52, 102, 0.18, rye()),
    placed(84, 103, 0.16, pretzel()),
    box(128, 84, 44, 81, 5, house.door),
    box(134, 90, 32, 46, 3, '#BCD7DA'),
    shape('M134 122l22-32h10l-32 46Z', c.white, 0.45),
    oval(139, 147, 2.8, 2.8, c.butter),
    many([0, 1, 2, 3, 4, 5, 6, 7], (index) =>
      shape(
        `M${10 + index * 22.5} 48h22.5v26c0 13-22.5 13-22.5 0Z`,
        index % 2 ? c.white : house.awning,
      ),
    ),
    box(18, 150, 104, 15, 3, c.crust),
    at('30 146, 52 146, 74 146, 96 146', (x, y) =>
      [
        oval(x + 6, y + 2, 13, 8, c.moss),
        oval(x, y - 2, 4, 4, c.butter),
        oval(x + 11, y - 3, 4, 4, c.berry),
      ].join(''),
    ),
  ].join('');

export const shopfront = () =>
  shop({ facade: c.cream, awning: c.berry, door: c.leaf, roof: 'sign' });

/** A brick oven with two loaves in front of the fire. */
export const oven = () =>
  [
    shape('M10 165V74c0-34 34-58 90-58s90 24 90 58v91Z', '#C98558'),
    many([0, 1, 2, 3, 4, 5], (row) =>
      many([0, 1, 2, 3, 4], (column) => {
        // Odd rows move by 16, about half a step, to give a brick bond.
        const x = 20 + column * 34 + (row % 2 ? 16 : 0);
        const y = 42 + row * 20;
        // Drops bricks that would stick out at the right: column 4 ends at 182 in an even row and
        // stays, but at 198 in an odd one. The top row also loses both ends, where the arch curves
        // in. Bricks behind the mouth are simply painted over.
        return x + 26 > 184 || (row === 0 && (column === 0 || column === 4))
          ? ''
          : box(x, y, 26, 12, 3, '#B8734A', 0.75);
      }),
    ),
    shape('M40 146V98c0-28 26-44 60-44s60 16 60 44v48Z', '#E6C39A'),
    shape('M52 146v-46c0-22 20-34 48-34s48 12 48 34v46Z', '#3A2118'),
    shape(
      'M66 146c-8-22 10-28 8-46 12 8 14 18 12 26 8-6 10-20 6-32 18 12 22 28 16 38 6-2 10-8 10-14 12 10 10 22 6 28Z',
      c.apricot,
    ),
    shape('M78 146c-4-12 6-16 6-26 8 6 8 14 8 18 4-2 6-8 6-14 8 8 10 16 6 22Z', c.butter),
    placed(50, 94, 0.32, rye()),
    placed(94, 98, 0.29, rye()),
    box(4, 145, 192, 20, 5, '#8F5A3C'),
    box(4, 145, 192, 7, 3.5, '#A86D4A'),
  ].join('');

/**
 * The pole goes first so that the parasol and the table top cover it. The table top is two equal
 * ovals 4 apart, which gives it an edge.
 */
export const terrace = () =>
  [
    box(97, 20, 6, 145, 3, c.baked),
    shape(
      'M100 10C46 12 16 40 10 66c12-8 24-8 36 0 10-8 24-8 36 0 10-7 26-7 36 0 12-8 26-8 36 0 12-8 24-8 36 0-6-26-36-54-90-56Z',
      c.berry,
    ),
    shape(
      'M100 10c-18 10-28 32-28 51 4 1 7 3 10 5 10-7 26-7 36 0 3-2 6-4 10-5 0-19-10-41-28-51Z',
      c.cream,
    ),
    shape('M100 10C46 12 16 40 10 66c12-8 24-8 36 0C50 40 70 20 100 10Z', '#D2685C'),
    oval(100, 116, 58, 10, c.baked),
    oval(100, 112, 58, 10, c.white),
    line('M84 120 74 165M116 120l10 45', c.baked, 6),
    placed(58, 76, 0.22, melange()),
    placed(98, 76, 0.21, croissant()),
    box(14, 132, 34, 6, 3, c.leaf) + line('M18 137v28M44 137v28M16 133V98', c.leaf, 5),
    box(152, 132, 34, 6, 3, c.leaf) + line('M156 137v28M182 137v28M184 133V98', c.leaf, 5),
  ].join('');

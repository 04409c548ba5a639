/*
 * Draws single objects, from kitchen tools to presents, as strings of SVG markup whose later
 * pieces cover earlier ones. Objects that lie askew are drawn straight and then turned as a whole,
 * so their parts keep together. Some small pieces take their look from their place: in party, a
 * paper strip at 20 60 gets colour (20 + 60) % 5 = 0, the first of five, so moving it can recolour
 * it. Those divisors must match the lengths of the colour lists.
 */
import { at, box, line, many, oval, placed, shape, turned } from '~/backend/files/draw';
import { ear } from '~/backend/files/ear';
import { colors as c } from '~/backend/files/palette';

/**
 * The pin is drawn level and turned by -18 degrees around 100 96, the centre of its barrel. The
 * handles reach 6 under the barrel, which is painted after them and hides the joints. The specks
 * of flour have radii 3, 4, 5 and then 3, 4, 5 again, by their index.
 */
export const rolling = () =>
  [
    shape('M14 140c10-26 50-30 90-28s74 4 82 24c4 18-30 28-86 28s-92-8-86-24Z', c.cream),
    shape('M22 136c14-18 46-20 82-19 34 1 62 4 72 14-30-6-58-8-80-8-32 0-54 6-74 13Z', c.white),
    turned(
      -18,
      100,
      96,
      box(4, 90, 30, 13, 6.5, c.baked) +
        box(166, 90, 30, 13, 6.5, c.baked) +
        box(28, 76, 144, 40, 17, c.crust) +
        box(34, 82, 132, 12, 6, c.golden),
    ),
    many(
      [
        [46, 62],
        [58, 50],
        [150, 58],
        [164, 72],
        [140, 44],
        [70, 66],
      ] as const,
      ([x, y], index) => oval(x, y, 3 + (index % 3), 3 + (index % 3), c.white, 0.8),
    ),
    shape('M150 150c0-8 6-12 12-12s12 4 12 12c0 6-5 9-12 9s-12-3-12-9Z', c.golden),
    oval(162, 148, 5, 4, c.crumb),
  ].join('');

/**
 * The whisk comes before the bowl, so the bowl hides its lower part and it seems to stand inside.
 * The rim and the dough follow, to lie on top of both.
 */
export const mixer = () =>
  [
    box(30, 152, 146, 13, 6, '#A83F36'),
    shape('M128 152V74h36v78Z', c.berry),
    shape(
      'M38 46c0-16 12-24 30-24h70c20 0 30 10 30 28 0 18-10 30-30 30H62c-16 0-24-14-24-34Z',
      c.berry,
    ),
    shape('M46 44c0-10 10-14 22-14h70c10 0 18 4 20 12-40-4-80-4-112 2Z', '#D2685C'),
    oval(146, 54, 8, 8, c.cream),
    box(66, 78, 8, 26, 3, c.steel),
    line('M70 102c-14 8-14 24 0 32 14-8 14-24 0-32Z', c.steel, 4),
    shape('M30 106h82c2 26-10 46-28 46H58c-18 0-30-20-28-46Z', c.sky),
    shape('M30 106h20c0 22 6 38 18 46H58c-18 0-30-20-28-46Z', '#C6DEE2'),
    oval(71, 106, 41, 7, c.white),
    oval(71, 107, 34, 4.6, c.crumb),
  ].join('');

/**
 * The ribbon is painted after box and lid so that it runs over both, and the knot comes last to
 * hide where the loops meet.
 */
export const gift = () =>
  [
    box(38, 86, 124, 79, 5, c.leaf),
    box(38, 86, 28, 79, 5, '#86A878'),
    box(28, 70, 144, 25, 5, c.moss),
    box(88, 70, 24, 95, 0, c.butter),
    box(28, 78, 144, 8, 0, c.butter),
    shape('M100 70C74 74 46 58 54 40c8-16 40-2 46 30Z', c.golden),
    shape('M100 70c26 4 54-12 46-30-8-16-40-2-46 30Z', c.golden),
    shape('M94 66c-14-2-30-10-28-18 4-8 22 2 28 18Z', c.crust),
    shape('M106 66c14-2 30-10 28-18-4-8-22 2-28 18Z', c.crust),
    oval(100, 68, 10, 9, c.butter),
  ].join('');

/**
 * All parts are one string inside turned, so the flap and the seal tilt with the paper. Later
 * parts lie higher: pocket, flap, fold line, seal.
 */
export const letter = () =>
  [
    turned(
      -7,
      100,
      110,
      box(24, 62, 152, 100, 7, c.white) +
        shape('M24 156 82 108h36l58 48q-1 6-7 6H31q-6 0-7-6Z', c.cream) +
        shape('M24 69q0-7 7-7h138q7 0 7 7l-66 52q-10 7-20 0Z', '#F3E1C2') +
        line('M28 68l62 49q10 7 20 0l62-49', c.crust, 3) +
        shape('M100 132c-17-9-23-18-20-26 4-7 16-6 20 2 4-8 16-9 20-2 3 8-3 17-20 26Z', c.berry),
    ),
  ].join('');

/**
 * The widths of the text lines are looked up by index, so a further y needs a further width, or
 * the box gets undefined. The longest, 44, ends at 110 and leaves 10 before the prices at 120.
 * Each corner square of the code nests 10, 6 and 3, inset by 2 and 3.5 to share one centre. The
 * small squares sit at fixed places and carry no data.
 */
export const receipt = () =>
  [
    turned(
      5,
      100,
      100,
      shape('M52 22h96v140l-12-8-12 8-12-8-12 8-12-8-12 8-12-8-12 8Z', c.white) +
        shape('M52 22h14v133l-2-1-12 8Z', c.cream) +
        box(80, 34, 40, 7, 3.5, c.crust) +
        many(
          [52, 64, 76, 88],
          (y, index) =>
            box(66, y, [38, 30, 44, 34][index], 5, 2.5, '#D9C7AE') +
            box(120, y, 16, 5, 2.5, '#BFA98D'),
        ) +
        box(66, 101, 70, 2, 1, '#BFA98D') +
        box(104, 108, 32, 8, 4, c.ink) +
        at(
          '66 112, 86 112, 66 132',
          (x, y) =>
            box(x, y, 10, 10, 1, c.ink) +
            box(x + 2, y + 2, 6, 6, 0.5, c.white) +
            box(x + 3.5, y + 3.5, 3, 3, 0, c.ink),
        ) +
        at(
          '79 113, 79 119, 82 123, 67 125, 73 126, 79 128, 85 125, 91 124, 88 129, 93 131, 79 134, 83 138, 88 135, 93 138',
          (x, y) => box(x, y, 3, 3, 0, c.ink),
        ),
    ),
  ].join('');

/**
 * The jewel on the band is red by its position in the list, index 1, not by its x. Adding one in
 * front would move the red away from the middle.
 */
export const crown = () =>
  [
    shape('M32 132 20 58q0-6 6-4l38 28 30-46q6-6 12 0l30 46 38-28q6-2 6 4l-12 74Z', c.golden),
    shape('M32 132 20 58q0-6 6-4l38 28-8 50Z', c.butter),
    box(30, 128, 140, 24, 8, c.crust),
    many(
      [
        [100, 34, c.berry],
        [22, 52, c.leaf],
        [178, 52, c.leaf],
      ] as const,
      ([x, y, fill]) => oval(x, y, 9, 9, fill),
    ),
    many([54, 100, 146], (x, index) => oval(x, 140, 7, 6, index === 1 ? c.berry : c.cream)),
    ear(100, 96, 0.95, c.baked),
  ].join('');

/**
 * Drawn around 0 0, so x and y give the centre of its base and scaling doesn't shift it.
 */
const cloud = (x: number, y: number, scale: number) =>
  placed(
    x,
    y,
    scale,
    oval(0, 0, 26, 10, c.white, 0.9) + oval(-8, -7, 12, 10, c.white) + oval(8, -9, 14, 12, c.white),
  );

/**
 * The ropes come before the balloon and the basket, which cover their ends.
 */
export const balloon = () =>
  [
    cloud(24, 66, 1),
    cloud(176, 104, 1.15),
    line('M74 108 86 142M126 108l-12 34', c.baked, 3),
    shape(
      'M100 4c36 0 58 24 58 52 0 26-24 42-40 60H82C66 98 42 82 42 56 42 28 64 4 100 4Z',
      c.berry,
    ),
    shape('M100 4c14 0 24 24 24 52s-6 44-12 60H88C82 100 76 84 76 56S86 4 100 4Z', c.cream),
    shape(
      'M100 4C64 4 42 28 42 56c0 26 24 42 40 60h2C66 98 56 78 58 54 60 30 76 10 100 4Z',
      '#D2685C',
    ),
    box(84, 140, 32, 25, 5, c.crust),
    box(82, 138, 36, 7, 3.5, c.baked),
  ].join('');

/**
 * Drawn around 0 0 like the cloud, with a second disc 3 lower as the edge. At size 1.25 the radius
 * of 34 becomes 42.5. The piles in coins are separate ovals, listed from the lowest up in steps of
 * 12 so that each covers the one below. The light oval sits 1 above the topmost, 129 over 130, and
 * has to move when a pile grows.
 */
const coin = (x: number, y: number, size: number) =>
  placed(
    x,
    y,
    size,
    [
      oval(0, 3, 34, 34, c.crust),
      oval(0, 0, 34, 34, c.golden),
      oval(0, 0, 26, 26, c.butter),
      ear(0, 0, 1, c.baked),
    ].join(''),
  );

/** The club's points. */
export const coins = () =>
  [
    many([154, 142, 130], (y) => oval(58, y + 5, 42, 11, c.crust) + oval(58, y, 42, 11, c.golden)),
    oval(58, 129, 32, 7, c.butter),
    many(
      [154, 142, 130, 118, 106],
      (y) => oval(146, y + 5, 42, 11, c.crust) + oval(146, y, 42, 11, c.golden),
    ),
    oval(146, 105, 32, 7, c.butter),
    coin(96, 68, 1.25),
    coin(40, 88, 0.62),
    coin(160, 58, 0.7),
  ].join('');

/** A present with everything that belongs to a small party. */
export const party = () =>
  [
    placed(30, 36, 0.78, gift()),
    at(
      '20 60 20, 44 30 -30, 78 14 60, 118 18 10, 152 34 -50, 182 62 30, 14 104 -20, 186 108 70, 34 84 45, 168 88 -15, 98 34 80',
      (x, y, angle) =>
        turned(
          angle,
          x,
          y,
          box(x - 6, y - 3, 12, 6, 2.5, [c.berry, c.golden, c.leaf, c.sky, c.apricot][(x + y) % 5]),
        ),
    ),
    at('30 46, 62 22, 136 14, 168 48, 180 86, 22 122, 100 14', (x, y) =>
      oval(x, y, 4, 4, [c.golden, c.berry, c.moss][x % 3]),
    ),
  ].join('');

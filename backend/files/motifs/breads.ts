/*
 * Draws loaves, rolls and other breads as SVG fragments. Each function lists its shapes from back
 * to front, usually a darker body, a lighter crust, gleams and then seeds or salt, and joins them
 * into one string. The order in a list therefore decides what covers what. Repeated parts are
 * worked out from a position, so that moving the position moves everything that belongs to it.
 */
import { at, box, line, many, oval, shape, turned } from '~/backend/files/draw';
import { colors as c } from '~/backend/files/palette';

// Every motif stands in a field of 200 by 200, on a ground at 165.

export const rye = () =>
  [
    shape('M18 132C16 82 54 48 100 48s84 34 82 84c-1 24-34 33-82 33s-81-9-82-33Z', c.baked),
    shape('M24 122C26 78 60 52 100 52s74 26 76 70c-8 18-38 24-76 24s-68-6-76-24Z', c.crust),
    shape(
      'M40 104c6-28 30-44 60-45 18 0 36 6 47 18-18-8-44-8-66 2-20 8-33 17-41 25Z',
      c.golden,
      0.75,
    ),
    line('M100 64c-3 24-3 48 0 74', c.cream, 7),
    many([82, 100, 118], (y) =>
      [
        line(`M98 ${y}c-14-2-28-10-36-20`, c.cream, 6),
        line(`M102 ${y}c14-2 28-10 36-20`, c.cream, 6),
      ].join(''),
    ),
    at('48 122 3, 62 134 2.2, 150 118 3, 140 134 2, 158 106 2, 44 106 2', (x, y, size) =>
      oval(x, y, size, size * 0.7, c.white, 0.65),
    ),
  ].join('');

export const walnut = () => {
  // x is the left edge of the slice. The nuts are listed by their distance from it, so both slices
  // carry the same pattern. Their angle comes from the same number, 16 * 7 = 112 degrees for the
  // first, which scatters them without a third value in the list.
  const slice = (x: number) =>
    [
      shape(
        `M${x} 160V104c-8-6-10-14-8-22 4-14 20-20 36-20s32 6 36 20c2 8 0 16-8 22v56q0 5-5 5H${x + 5}q-5 0-5-5Z`,
        c.baked,
      ),
      shape(
        `M${x + 6} 157v-56c-8-5-9-11-8-17 3-10 15-16 30-16s27 6 30 16c1 6 0 12-8 17v56q0 3-3 3H${x + 9}q-3 0-3-3Z`,
        c.crumb,
      ),
      at('16 92, 36 84, 24 112, 42 106, 14 134, 34 130, 26 150, 44 146', (dx, y) =>
        turned(dx * 7, x + dx, y, oval(x + dx, y, 5, 3.2, c.dark)),
      ),
    ].join('');
  // The loaf comes first, and the slices are laid over it. The second one turns to the left about
  // a point on the ground line, so that it leans without lifting off.
  return [
    shape('M64 70C66 54 84 48 108 48h42c24 0 36 12 36 32 0 10-4 16-8 21v58q0 6-6 6H70Z', c.baked),
    shape('M70 66c6-10 20-14 38-14h40c20 0 32 10 33 26-30-14-78-16-111-12Z', c.crust),
    line('M118 60c6 6 10 12 12 20M144 60c6 6 9 12 11 20', c.golden, 5),
    slice(36),
    turned(-9, 40, 165, slice(8)),
  ].join('');
};

export const roll = () =>
  [
    shape('M26 132c-2-38 32-66 74-66s76 28 74 66c-2 22-30 33-74 33s-72-11-74-33Z', c.baked),
    shape('M32 124c2-32 32-54 68-54s66 22 68 54c-6 18-34 25-68 25s-62-7-68-25Z', c.crust),
    shape(
      'M46 108c8-20 28-33 54-33 20 0 36 8 46 18-20-6-42-6-62 0-16 5-28 10-38 15Z',
      c.golden,
      0.8,
    ),
    line('M66 94c20-9 48-9 68 0', c.cream, 6),
    at(
      '62 118 30, 84 126 -20, 108 120 45, 132 124 10, 148 112 -30, 74 84 60, 98 82 0, 122 86 -40, 52 106 -10, 118 138 20, 90 140 70',
      (x, y, angle) =>
        turned(angle, x, y, oval(x, y, 6, 3, c.moss) + oval(x - 1, y - 0.8, 3.5, 1.2, c.leaf)),
    ),
  ].join('');

/**
 * Kept apart because pretzel draws the same path twice and both strokes have to match exactly.
 */
const PRETZEL =
  'M60 150C74 118 126 106 138 74c8-24 42-20 42 16 0 44-36 74-80 74s-80-30-80-74c0-36 34-40 42-16 12 32 64 44 78 76';

/**
 * The dark stroke is 27 wide and the lighter one over it 21, which leaves an edge of 3 on both
 * sides.
 */
export const pretzel = () =>
  [
    line(PRETZEL, c.dark, 27),
    line(PRETZEL, c.baked, 21),
    line(
      'M30 84c2-20 18-22 24-8M146 74c6-14 22-10 24 6M46 142c28 22 78 24 106 2',
      c.golden,
      6,
      0.8,
    ),
    line('M76 152c16 5 32 5 48 0', c.crumb, 8),
    at(
      '26 104 0, 40 128 40, 64 148 70, 140 146 20, 160 128 50, 174 102 10, 86 116 30, 112 118 60, 68 92 0, 134 90 25, 160 66 45, 38 66 15',
      (x, y, angle) => turned(angle, x, y, box(x - 3, y - 3, 6, 6, 1.4, c.white)),
    ),
  ].join('');

export const plait = () => {
  const strand = (index: number) => {
    const isUpper = index % 2 === 0;
    // The 13 strands run from 26 to about 175.
    const x = 26 + index * 12.4;
    // Strands shrink towards the ends: close to 1 in the middle, and about 0.72 for index 0, where
    // x is 74 away from 100.
    const size = 1 - ((x - 100) / 118) ** 2 * 0.72;
    // Even strands lie above 122 and odd ones below, closer to it the smaller they are: index 0
    // ends up near 111.
    const y = 122 + (isUpper ? -15 : 15) * size;
    return turned(
      isUpper ? 62 : -62,
      x,
      y,
      oval(x, y, 17 * size, 31 * size, c.baked) +
        oval(x - 1, y - 1, 14.5 * size, 28 * size, isUpper ? c.toasted : c.crust) +
        line(`M${x - 5 * size} ${y - 15 * size}v${20 * size}`, c.butter, 4.5 * size, 0.75),
    );
  };
  // Drawn from both ends towards the middle, so each strand overlaps its outer neighbour and
  // number 6 lies on top. Counting straight up would make the whole plait overlap in one
  // direction.
  return [
    many([0, 12, 1, 11, 2, 10, 3, 9, 4, 8, 5, 7, 6], strand),
    at(
      '38 120, 52 112, 60 130, 70 106, 78 122, 84 138, 92 104, 98 120, 104 136, 112 108, 120 126, 128 112, 134 136, 142 118, 152 128, 160 116, 90 128, 66 118, 116 142, 146 108',
      (x, y) => oval(x, y, 1.9, 1.9, c.ink) + oval(x + 5, y + 5, 1.4, 1.4, c.ink),
    ),
  ].join('');
};

/*
 * Builds pictures of baked goods as strings of SVG markup, in a field of roughly 200 by 200. The
 * functions take no input; they join the pieces that the drawing helpers return into one string.
 * SVG paints in the order of the markup, so the order of the pieces is the order of the layers,
 * and a later piece covers an earlier one. The croissant is worked out from angles, while the
 * others are lists of fixed outlines in the shared colours. Nothing is kept between calls.
 */
import { at, box, line, many, oval, shape, turned } from '~/backend/files/draw';
import { colors as c } from '~/backend/files/palette';

/** A crescent of seven folds, thick in the middle and thin at the tips. */
export const croissant = () => {
  // Borders of the folds in degrees from the top of the arc, negative to the left. Eight borders
  // make seven folds, mirrored around 0.
  const edges = [-80, -58, -35, -12, 12, 35, 58, 80];
  // Turns an angle and a place across the crescent into coordinates around the centre 100 162. A
  // side of -1 is the inner rim, 0 the middle line and 1 the outer rim.
  const point = (angle: number, side: number) => {
    const radians = (angle * Math.PI) / 180;
    // Half the thickness is 38 at angle 0 and about 8.4 at 80, where the cosine of 84 degrees is
    // still just above zero. So point(0, 1) has radius 122 and gives "100.0 40.0".
    const radius = 84 + side * (5 + 33 * Math.cos(radians * 1.05));
    return `${(100 + radius * Math.sin(radians)).toFixed(1)} ${(162 - radius * Math.cos(radians)).toFixed(1)}`;
  };
  const fold = (index: number) => {
    const [from, to] = [edges[index], edges[index + 1]];
    const middle = (from + to) / 2;
    // Bows the side edges towards the nearer tip. The fold from -12 to 12 has its middle at 0, so
    // its lean is 0 and its sides stay straight.
    const lean = Math.sign(Math.round(middle)) * 5;
    // Goes along one side, the outer rim, the other side and back along the inner rim. The control
    // points at 1.36 and -1.16 lie beyond the rims because a quadratic curve goes only part of the
    // way to them; with 1 and -1 the folds would bulge less.
    const outline = `M${point(from, -1)}Q${point(from + lean, 0)} ${point(from, 1)}Q${point(middle, 1.36)} ${point(to, 1)}Q${point(to + lean, 0)} ${point(to, -1)}Q${point(middle, -1.16)} ${point(from, -1)}Z`;
    const shine = `M${point(from + 5, 0.66)}Q${point(middle, 0.98)} ${point(to - 5, 0.66)}`;
    return (
      shape(outline, index % 2 ? c.crust : c.toasted) +
      line(outline, c.baked, 2.4) +
      line(
        `M${point(middle + lean / 2, -0.7)}Q${point(middle + lean, -0.1)} ${point(middle + lean / 2, 0.36)}`,
        c.baked,
        2,
        0.4,
      ) +
      line(shine, c.butter, 6, 0.85)
    );
  };
  // The list holds fold numbers, from both tips to the middle, so fold 3 is painted last and lies
  // over its neighbours. The broad arc comes first to fill the ground beneath them.
  return line('M52 92a84 84 0 0 1 96 0', c.baked, 50) + many([0, 6, 1, 5, 2, 4, 3], fold);
};

export const cinnamon = () =>
  [
    oval(100, 112, 78, 54, c.baked),
    oval(100, 102, 78, 54, c.crust),
    oval(100, 100, 72, 49, c.golden),
    line(
      'M100 101c8-3 14 4 7 9-10 7-27 1-27-11 0-15 22-22 40-15 20 8 23 30 3 42-22 12-57 7-66-14-9-23 14-46 44-48 36-2 63 17 62 40',
      c.dark,
      7,
    ),
    shape(
      'M44 78c10-18 34-27 58-27 22 0 44 9 54 24-6 5-10 14-18 10s-8-13-16-11-6 14-16 13-8-15-18-13-7 17-17 15-8-16-15-17-6 11-12 6Z',
      c.white,
    ),
    shape('M52 74c10-12 30-18 50-18-14 4-28 7-50 18Z', '#FFFFFF', 0.9),
  ].join('');

export const doughnut = () =>
  [
    shape('M22 118c0-36 34-58 78-58s78 22 78 58-32 48-78 48-78-12-78-48Z', c.baked),
    shape('M22 114c0-34 34-56 78-56s78 22 78 56c0 6-1 10-3 14H25c-2-4-3-8-3-14Z', c.crust),
    shape('M20 118c22 10 138 10 160 0 1 10-1 15-4 19-26 9-126 9-152 0-3-4-5-9-4-19Z', c.crumb),
    shape(
      'M38 92c10-20 34-30 62-30s52 10 62 30c-8 8-16 2-24 5s-12 9-20 6-12-8-20-5-12 8-20 4-14-7-22-4-12 2-18-6Z',
      c.white,
    ),
    at('70 80, 92 72, 116 76, 134 86, 84 90, 106 88', (x, y) => oval(x, y, 2, 1.6, c.cream)),
    oval(158, 122, 9, 7, c.apricot),
    shape('M150 122c0 10 3 18 8 18s7-8 7-17Z', c.apricot),
  ].join('');

/**
 * Each raisin's x is also its angle: the one at 88 104 is turned by 88 degrees around its own
 * centre, so moving it sideways tilts it too.
 */
export const pastry = () =>
  [
    shape('M100 46 184 108q4 4 0 8l-84 50L16 116q-4-4 0-8Z', c.baked),
    shape('M100 42 182 102 100 156 18 102Z', c.crust),
    shape('M100 42 182 102c-30-4-58-18-82-60Z', c.golden),
    shape('M100 42 18 102c30-4 58-18 82-60Z', '#E9A54F'),
    shape('M18 102c34-2 60 14 82 54Z', c.golden),
    shape('M182 102c-34-2-60 14-82 54Z', '#E9A54F'),
    oval(100, 101, 33, 23, c.baked, 0.5),
    oval(100, 99, 31, 21, c.white),
    oval(92, 94, 13, 7, '#FFFFFF'),
    at('88 104, 106 96, 114 104, 98 110', (x, y) => turned(x, x, y, oval(x, y, 5, 3.4, c.dark))),
    at('52 94, 66 82, 146 92, 132 80, 70 126, 128 128', (x, y) => oval(x, y, 3, 2, c.white, 0.9)),
  ].join('');

/**
 * The third number of an apple piece is its angle, and it also picks the colour: 20, 80 and 0
 * divide by 20 and get the yellower tone, 70 and 15 the greener one. The box starts 6 left of and
 * 4.5 above the point, so it turns around its own centre.
 */
export const strudel = () =>
  [
    shape('M40 98c2-26 26-40 58-42l64-4c18 0 28 14 28 40v44c0 14-6 20-16 22l-92 6Z', c.baked),
    shape('M44 88c6-18 28-28 56-30l62-4c14 0 24 10 27 28-40-6-104-4-145 6Z', c.crust),
    line('M112 62c6 4 9 10 10 18M142 60c6 4 9 10 10 18M168 60c5 4 8 10 8 16', c.golden, 5),
    oval(58, 122, 44, 44, c.baked),
    oval(58, 122, 38, 38, c.crumb),
    at(
      '34 104 20, 48 98 70, 66 96 10, 80 106 50, 86 122 0, 78 138 30, 62 148 80, 44 146 15, 32 132 60, 30 118 0, 50 114 40, 66 112 0, 72 126 70, 56 130 20, 44 128 50',
      (x, y, angle) =>
        turned(angle, x, y, box(x - 6, y - 4.5, 12, 9, 3.5, angle % 20 ? '#DDE2A2' : '#EFE3A0')),
    ),
    at('42 106, 74 114, 60 122, 38 124, 70 142, 54 140, 58 104', (x, y) =>
      oval(x, y, 3.6, 2.8, c.dark),
    ),
    at('88 68, 104 74, 126 66, 136 78, 156 68, 164 80, 120 80, 96 82, 178 76', (x, y) =>
      oval(x, y, 3, 2.2, c.white, 0.95),
    ),
  ].join('');

/**
 * Stacked from the bottom up. The upper half of the bun follows the filling because it reaches
 * down to 121 and has to cover the tops of the tomato slices, which start at 117.
 */
export const sandwich = () =>
  [
    shape('M24 142h152c2 14-10 23-28 23H52c-18 0-30-9-28-23Z', c.crust),
    shape(
      'M16 134c10-7 20 4 32-1s20-5 32 1 22 5 34-1 20-4 32 1 26-6 38 0c4 6-2 12-10 12H26c-8 0-14-6-10-12Z',
      c.leaf,
    ),
    shape('M24 118h152l-20 20-18-8-26 8Z', c.butter),
    many([52, 88, 124, 154], (x) => oval(x, 122, 17, 5, c.berry)),
    shape('M20 114c0-38 36-60 80-60s80 22 80 60c0 5-4 7-10 7H30c-6 0-10-2-10-7Z', c.crust),
    shape(
      'M34 96c10-22 36-35 66-35 22 0 42 7 56 20-26-8-56-8-82-1-16 5-30 10-40 16Z',
      c.golden,
      0.85,
    ),
    at(
      '62 88 20, 84 76 -30, 104 88 10, 126 78 50, 146 94 -20, 88 100 80, 122 102 0, 58 106 60',
      (x, y, angle) => turned(angle, x, y, oval(x, y, 4.4, 2.4, c.white)),
    ),
  ].join('');

/**
 * The window bars are worked out from x: at 58 the upright stands at 66.5, the middle of a pane 17
 * wide. "as const" on the sweets keeps each entry a tuple, so x and y stay numbers and fill stays
 * a colour.
 */
export const gingerbread = () =>
  [
    shape('M48 92h104v70q0 3-3 3H51q-3 0-3-3Z', c.baked),
    shape('M100 26 172 92q3 6-4 6H32q-7 0-4-6Z', c.dark),
    line('M34 94c8 8 14 8 22 0s14-8 22 0 14 8 22 0 14-8 22 0 14 8 22 0 14-6 22 0', c.white, 6),
    line('M100 36 44 88M100 36l56 52', c.white, 4),
    shape('M86 165v-36c0-18 28-18 28 0v36Z', c.cocoa),
    line('M86 163v-34c0-18 28-18 28 0v34', c.white, 3.5),
    oval(108, 148, 2.4, 2.4, c.butter),
    many(
      [58, 126],
      (x) =>
        `<rect x="${x}" y="112" width="17" height="19" rx="3" fill="${c.butter}"/>` +
        line(`M${x + 8.5} 112v19M${x} 121.5h17`, c.white, 2.6),
    ),
    many(
      [
        [100, 62, c.berry],
        [82, 78, c.leaf],
        [118, 78, c.butter],
      ] as const,
      ([x, y, fill]) => oval(x, y, 5.5, 5.5, fill),
    ),
  ].join('');

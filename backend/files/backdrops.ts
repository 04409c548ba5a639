/*
 * Returns SVG fragments without an svg element around them, from one function per ground. Each
 * function reads its colours from the entry of grounds with its own key and joins its shapes into
 * one string, where later shapes cover earlier ones. Record over Ground makes the compiler ask for
 * a backdrop as soon as a ground is added.
 */
import { at, box, line, many, oval, placed, shape, turned } from '~/backend/files/draw';
import { type Ground, grounds } from '~/backend/files/palette';

/**
 * The twig is drawn upright from its foot at x, y and then turned as a whole about that foot; a
 * positive angle leans it to the right. Each leaf has its lower tip on the stem and turns 42
 * degrees about that joint: with y 236 the first joint is at 214 and the leaf's middle at 202, 12
 * higher, which is its half length.
 */
const sprig = (x: number, y: number, angle: number, color: string) =>
  turned(
    angle,
    x,
    y,
    line(`M${x} ${y}v-92`, color, 3) +
      many([22, 40, 58, 76], (step) =>
        [-1, 1]
          .map((side) => turned(side * 42, x, y - step, oval(x, y - step - 12, 5.5, 12, color)))
          .join(''),
      ) +
      oval(x, y - 98, 5, 12, color),
  );

/**
 * Drawn around its own zero point, so that scale changes the size but leaves the middle of the
 * base at x, y.
 */
const cloud = (x: number, y: number, scale: number, color: string) =>
  placed(
    x,
    y,
    scale,
    oval(0, 0, 40, 13, color) + oval(-14, -10, 17, 14, color) + oval(10, -14, 21, 18, color),
  );

/** What stands behind the motif: quiet shapes in the colours of the ground, 400 by 300. */
export const backdrops: Record<Ground, () => string> = {
  /** A window with a round arch. */
  cream: () => {
    // The arch is drawn twice: closed with Z for the filling, and left open for the outline so
    // that no stroke runs along the bottom.
    const { light, edge } = grounds.cream;
    return (
      shape('M92 226V128C92 66 140 26 200 26s108 40 108 102v98Z', light) +
      line('M92 226V128C92 66 140 26 200 26s108 40 108 102v98', edge, 4, 0.35) +
      line('M200 28v196M94 128h212', edge, 3, 0.22)
    );
  },
  /** The morning sun over a field. */
  honey: () => {
    const { light, table } = grounds.honey;
    return (
      oval(200, 134, 122, 122, light) +
      sprig(46, 236, -8, table) +
      sprig(24, 240, -22, table) +
      sprig(354, 236, 8, table) +
      sprig(378, 240, 22, table)
    );
  },
  /** Bunting over a party table. */
  rose: () => {
    // The flags get their colour from x: 14 leaves 2 when divided by 4 and takes the table colour,
    // 60 leaves 0 and becomes pale. Moving a flag can therefore change its colour.
    const { light, table } = grounds.rose;
    return (
      oval(200, 150, 128, 128, light) +
      line('M-6 18C80 58 320 58 406 18', table, 2.5) +
      at(
        '14 28 14, 60 42 9, 108 51 5, 158 56 2, 208 56 -2, 258 51 -5, 306 42 -9, 352 30 -14',
        (x, y, angle) =>
          turned(angle, x, y, shape(`M${x} ${y}h30l-15 26Z`, x % 4 ? table : '#FFF6EF', 0.8)),
      )
    );
  },
  /** Leaves that reach into the picture. */
  sage: () => {
    // The feet lie outside the picture, at x -14 and 414 or y -22; an angle of 160 makes a twig
    // hang down from the upper edge.
    const { light, table } = grounds.sage;
    return (
      oval(200, 140, 126, 126, light) +
      sprig(-14, 120, 48, table) +
      sprig(58, -22, 160, table) +
      sprig(414, 120, -48, table) +
      sprig(342, -22, -160, table)
    );
  },
  /** A clear day. */
  sky: () => {
    const { light, wall } = grounds.sky;
    return (
      oval(200, 142, 124, 124, light) +
      cloud(56, 78, 1, '#F1F8F8') +
      cloud(346, 112, 1.15, '#F1F8F8') +
      cloud(318, 42, 0.6, light) +
      shape('M0 226c50-34 96-34 140-6 60-40 150-34 196 0 24-14 44-16 64-10v30H0Z', wall)
    );
  },
  /** Lamplight before dawn. */
  cocoa: () => {
    // For the things on the shelves, y and height add up to 92, the top of the boards, as in 74 +
    // 18 or 66 + 26. Keep that sum, or they float or sink.
    const { light, edge } = grounds.cocoa;
    return (
      shape('M168 44h64l112 190H56Z', light, 0.75) +
      line('M200-4v30', edge, 4) +
      shape('M160 46c0-16 18-24 40-24s40 8 40 24Z', '#E9B75F') +
      oval(200, 47, 17, 6, '#FCE8B8') +
      box(18, 92, 74, 7, 3, edge) +
      box(308, 92, 74, 7, 3, edge) +
      at('30 74 18, 52 68 24, 74 78 14, 322 70 22, 344 78 14, 366 66 26', (x, y, height) =>
        box(x - 8, y, 16, height, 4, edge, 0.8),
      )
    );
  },
};

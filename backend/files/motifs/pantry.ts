/*
 * Draws what stands in the larder or on the breakfast table: jars, cheese, flour, and bags and
 * baskets with bread in them. Containers are painted after their contents, so the front hides the
 * lower ends. The basket and the breakfast reuse whole motifs at a smaller scale; they import them
 * from their own files, because the common table of motifs itself imports this one.
 */
import { at, box, line, many, oval, placed, shape, turned } from '~/backend/files/draw';
import { ear } from '~/backend/files/ear';
import { roll } from '~/backend/files/motifs/breads';
import { croissant } from '~/backend/files/motifs/pastries';
import { colors as c } from '~/backend/files/palette';

/**
 * The content goes between the glass and its gleam, so that the light lies over the filling. It
 * isn't clipped: a filling has to stay within the glass by itself, from 46 to 154 across. Lids are
 * left to the caller, who draws them afterwards over the neck.
 */
const jar = (content: string) =>
  [
    shape(
      'M46 78c0-10 6-14 14-14h80c8 0 14 4 14 14v70c0 12-7 17-18 17H64c-11 0-18-5-18-17Z',
      '#E3EDEC',
      0.95,
    ),
    content,
    line('M58 84v58', c.white, 7, 0.6),
    shape('M46 78c0-10 6-14 14-14h80c8 0 14 4 14 14v4H46Z', c.white, 0.55),
  ].join('');

/**
 * The filling runs from 52 to 148 and so leaves 6 units of glass on either side. The cloth is
 * drawn after the jar because it hangs down over the neck.
 */
export const jam = () =>
  [
    jar(
      shape('M52 88h96v58c0 9-5 13-14 13H66c-9 0-14-4-14-13Z', c.apricot) +
        at('70 104, 120 100, 96 134, 134 138, 74 146', (x, y) => oval(x, y, 12, 8, '#F7B56C')),
    ),
    box(66, 104, 68, 34, 6, c.white),
    oval(94, 121, 10, 10, c.apricot),
    oval(108, 121, 10, 10, '#F7B56C'),
    line('M101 112c2-5 6-7 10-7', c.moss, 3),
    shape(
      'M38 66c-2-20 8-30 62-30s64 10 62 30c-8 8-14-2-22 3s-14 7-22 1-12-4-20 1-14 4-22-1-12-5-19 0-12 4-19-4Z',
      c.berry,
    ),
    shape('M52 44c10-6 26-8 48-8s38 2 48 8c-16-3-32-4-48-4s-32 1-48 4Z', '#D2685C'),
    line('M46 62c30-5 78-5 108 0', c.cream, 4),
  ].join('');

/**
 * The third number of each bubble is its radius. The spoon is drawn upright and then turned to the
 * left about 168, 90: its handle tilts over the lid while the bowl, below the pivot, swings out to
 * the right as far as about 195.
 */
export const sourdough = () =>
  [
    jar(
      shape('M52 96c14-9 26 4 40-2s34-8 56 0v52c0 9-5 13-14 13H66c-9 0-14-4-14-13Z', c.crumb) +
        at(
          '66 112 5, 84 106 3.4, 102 118 6, 124 108 4, 138 122 5, 72 134 6, 96 140 4, 118 138 6.4, 136 144 4, 84 124 3, 110 102 3, 60 148 3.4',
          (x, y, size) => oval(x, y, size, size, c.white, 0.85),
        ),
    ),
    box(46, 122, 108, 6, 3, c.berry),
    shape('M52 62h96l6-14c2-8-4-12-14-12H60c-10 0-16 4-14 12Z', c.golden),
    box(46, 54, 108, 11, 5, c.crust),
    turned(
      -28,
      168,
      90,
      box(163, 28, 10, 118, 5, c.baked) +
        oval(168, 148, 13, 18, c.baked) +
        oval(168, 150, 8, 12, c.crust),
    ),
  ].join('');

/**
 * The rings of the dipper are widest in the middle. Index 0 is 1.5 away from the centre, so its
 * ring starts at 101 and is 21 wide; index 1 is 0.5 away, starts at 99 and is 25 wide. Moving the
 * start by 2 and the width by 4 keeps the middle at 111.5, which is also the middle of the stick.
 * The whole dipper is then tilted by 22 degrees.
 */
export const honey = () =>
  [
    shape(
      'M36 94c0-16 12-28 28-30h72c16 2 28 14 28 30v44c0 18-12 27-30 27H66c-18 0-30-9-30-27Z',
      c.golden,
    ),
    line('M49 98v36', c.butter, 9),
    shape(
      'M60 56h80q4 0 4 4v8c0 10-8 8-8 18 0 8-10 8-10 0 0-10-8-6-8-14H60q-4 0-4-4v-8q0-4 4-4Z',
      c.apricot,
    ),
    at('88 112, 112 112, 100 132', (x, y) =>
      shape(`M${x} ${y - 11}l9.6 5.5v11L${x} ${y + 11}l-9.6-5.5v-11Z`, c.cream, 0.95),
    ),
    turned(
      22,
      112,
      56,
      box(108, -6, 7, 50, 3, c.baked) +
        many([40, 48, 56, 64], (y, index) =>
          box(98 + Math.abs(index - 1.5) * 2, y, 27 - Math.abs(index - 1.5) * 4, 6, 3, c.crust),
        ),
    ),
    oval(168, 58, 8, 6, c.butter) +
      line('M165 53v10M170 53v10', c.ink, 2.6) +
      oval(164, 50, 6, 4, c.white, 0.9) +
      oval(172, 49, 6, 4, c.white, 0.9),
    line('M178 66c8 8 4 18-6 20', c.ink, 1.6, 0.5),
  ].join('');

/**
 * A hole is a dark oval with a lighter one on it, 2 smaller and shifted down to the right, so that
 * a darker rim stays at the upper left. Both radii therefore have to be above 2. The holes on the
 * upper face are plain ovals.
 */
export const cheese = () =>
  [
    oval(100, 156, 88, 13, c.baked),
    oval(100, 152, 88, 13, c.crust),
    shape('M22 112 132 54c26 4 44 24 46 52L22 118Z', c.butter),
    shape('M22 112c50 0 110-4 156-8v40q0 5-5 5H27q-5 0-5-5Z', c.golden),
    at(
      '58 132 10 8, 98 122 7 6, 134 134 12 9, 162 118 6 5, 82 142 5 4, 34 124 5 5',
      (x, y, rx, ry) =>
        oval(x, y, rx, ry, c.crust) + oval(x + 1, y + 1.5, rx - 2, ry - 2, '#E2A24C'),
    ),
    at('118 78 9 4, 88 96 8 3.4, 148 88 7 3.4', (x, y, rx, ry) => oval(x, y, rx, ry, c.golden)),
  ].join('');

/** Ears of grain beside a sack of flour. */
export const wheat = () => {
  // Drawn upright and then turned about its foot on the ground line, so x stays the place where
  // the stalk stands, whatever its angle.
  const stalk = (x: number, angle: number) =>
    turned(
      angle,
      x,
      165,
      line(`M${x} 165V52`, c.crust, 4) +
        many([0, 1, 2, 3, 4], (step) => {
          // Pairs of grains climb from 84 to 36. They are 19 long but only 12 apart, so each pair
          // overlaps the one below, and the single grain at 26 closes the tip.
          const y = 84 - step * 12;
          return (
            turned(32, x + 6, y, oval(x + 6, y, 5, 9.5, c.golden)) +
            turned(-32, x - 6, y, oval(x - 6, y, 5, 9.5, c.crust))
          );
        }) +
        oval(x, 26, 4.6, 10, c.golden),
    );
  // The stalks come first and the sack stands in front of them. The ear is about 34 high at this
  // scale and fits into the red disc, which is 42 across.
  return [
    stalk(150, 16),
    stalk(136, 4),
    stalk(160, 30),
    shape('M30 84c-8 26-12 60-2 76q3 5 10 5h78q7 0 10-5c10-16 6-50-2-76Z', c.cream),
    shape('M30 84c-8 26-12 60-2 76q3 5 10 5h14c-12-18-12-56-4-81Z', c.white),
    shape('M26 86c-2-10 8-16 14-22 18 8 56 8 74 0 6 6 16 12 14 22-30 8-72 8-102 0Z', '#EAD3A8'),
    line('M34 82c26 6 60 6 86 0', c.baked, 4.5),
    oval(77, 124, 21, 21, c.berry),
    ear(77, 124, 0.85, c.white),
  ].join('');
};

/**
 * Both loaves are cut off flat at 96 before they are turned. The bag begins near 78 and is drawn
 * later, so it hides those ends; a loaf moved up by more than that overlap would show its cut
 * edge.
 */
export const bag = () =>
  [
    turned(
      12,
      120,
      70,
      shape('M96 96V34c0-14 10-24 22-24s22 10 22 24v62Z', c.baked) +
        shape('M101 96V36c0-12 8-20 18-20s17 8 17 20v60Z', c.crust) +
        line('M106 34c8 0 16 4 22 10M106 54c8 0 16 4 22 10', c.butter, 5),
    ),
    turned(
      -14,
      70,
      70,
      shape('M52 96V46c0-12 9-20 19-20s19 8 19 20v50Z', c.baked) +
        shape('M57 96V48c0-10 7-16 15-16s14 6 14 16v48Z', c.golden),
    ),
    shape('M34 78c40 8 92 8 132 0 6 30 8 58 4 80q-1 7-8 7H38q-7 0-8-7c-4-22-2-50 4-80Z', '#EFE3CB'),
    shape('M34 78c10 2 20 4 30 5-10 24-12 54-6 82H38q-7 0-8-7c-4-22-2-50 4-80Z', c.white),
    shape(
      'M32 76c4-5 10-6 16-4 32 6 72 6 104 0 6-2 12-1 16 4-2 10-6 13-12 14-40 7-72 7-112 0-6-1-10-4-12-14Z',
      '#DCC9A4',
    ),
    line('M40 84c40 8 80 8 120 0', c.berry, 3),
    shape('M100 146c-22-12-30-22-26-32 4-9 20-8 26 2 6-10 22-11 26-2 4 10-4 20-26 32Z', c.berry),
  ].join('');

/**
 * Handle and breads come before the basket, whose rim hides where they end. The weave follows the
 * slanting sides: each lower row starts 4.6 further in and sets its pieces 1.2 closer together, 19
 * apart in the first row and 17.8 in the second. The middle row is shifted by another 7 and
 * coloured differently, which gives the offset pattern.
 */
export const basket = () =>
  [
    line('M30 104C30 20 170 20 170 104', c.baked, 9),
    placed(10, 18, 0.52, croissant()),
    placed(86, 26, 0.5, roll()),
    turned(
      -18,
      100,
      80,
      shape('M76 104V44c0-12 8-20 20-20s20 8 20 20v60Z', c.baked) +
        shape('M81 104V46c0-10 6-16 15-16s15 6 15 16v58Z', c.crust) +
        line('M86 48c8 0 14 4 18 8M86 66c8 0 14 4 18 8', c.butter, 4.5),
    ),
    shape('M18 100h164l-14 58q-2 7-9 7H41q-7 0-9-7Z', c.crust),
    many([0, 1, 2], (row) =>
      many([0, 1, 2, 3, 4, 5, 6, 7], (column) =>
        box(
          26 + row * 4.6 + column * (19 - row * 1.2) + (row % 2 ? 7 : 0),
          114 + row * 16,
          13,
          11,
          4,
          row % 2 ? c.golden : c.baked,
          0.8,
        ),
      ),
    ),
    box(12, 96, 176, 13, 6.5, c.baked),
    shape('M44 100c6 26 22 30 34 12 8 18 24 16 30-12Z', c.berry),
    at('56 106, 70 112, 84 106, 97 112', (x, y) => oval(x, y, 2.6, 2.6, c.white)),
  ].join('');

/**
 * The board's three ovals come first, the lowest giving it its thickness. At a scale of 0.6 the
 * croissant's ground line falls on 30 + 165 * 0.6 = 129, which is on the board. Egg and cup are
 * drawn after it and so stand in front. The egg begins at 116, the upper edge of its cup, so the
 * two have to be moved together.
 */
export const breakfast = () =>
  [
    oval(100, 144, 94, 23, c.baked),
    oval(100, 139, 94, 23, c.crust),
    oval(100, 138, 84, 18, c.golden),
    placed(66, 30, 0.6, croissant()),
    shape('M24 116h40c0 14-7 20-13 21v7H37v-7c-6-1-13-7-13-21Z', c.sky),
    shape('M28 116c0-22 6-34 16-34s16 12 16 34Z', c.cream),
    shape('M29 106c2-16 7-24 15-24s13 8 15 24c-5 3-7-3-12 0s-8 3-10 0-5 2-8 0Z', c.white),
    shape('M130 116h44l-4 30q-1 4-5 4h-26q-4 0-5-4Z', c.berry),
    oval(152, 116, 22, 6, '#D2685C'),
    line('M158 114 176 82', c.steel, 5),
    box(76, 134, 40, 13, 4, c.butter) + box(76, 134, 40, 5, 2.5, c.white),
  ].join('');

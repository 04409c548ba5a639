/*
 * Draws the drinks as SVG fragments, built up from back to front: handle or straw, vessel, drink,
 * and then whatever lies on top. Steam, saucer and whipped cream are small helpers that take a
 * position, so a cup can set them to its own height.
 */
import { at, box, line, oval, shape } from '~/backend/files/draw';
import { colors as c } from '~/backend/files/palette';

/**
 * Three wisps 20 apart, the middle one starting 2 higher. x is the left one, so steam for a cup
 * centred on 100 starts at 80.
 */
const steam = (x: number, y: number) =>
  line(
    `M${x} ${y}c-9-9 8-15 0-27M${x + 20} ${y - 2}c-9-10 8-17 0-31M${x + 40} ${y}c-9-9 8-15 0-27`,
    c.white,
    5,
    0.75,
  );

/**
 * The same oval in grey, 4 lower, shows below the white one as the thickness of the rim.
 */
const saucer = (y: number, rx: number) =>
  oval(100, y + 4, rx, 11, c.steel) +
  oval(100, y, rx, 11, c.white) +
  oval(100, y - 1, rx * 0.7, 6, '#EADFCB');

/**
 * The handle comes before the cup, which hides its ends. The lighter shape repeats the cup's left
 * outline exactly; if one of the two paths changes, the other has to follow.
 */
export const espresso = () =>
  [
    steam(80, 66),
    saucer(156, 74),
    line('M142 98c26-6 32 28-2 30', c.berry, 10),
    shape('M52 80h96c2 36-12 68-34 74H86c-22-6-36-38-34-74Z', c.berry),
    shape('M52 80h20c0 34 8 60 24 74H86c-22-6-36-38-34-74Z', '#CF6355'),
    oval(100, 80, 48, 12, c.white),
    oval(100, 82, 42, 9, c.coffee),
    oval(92, 81, 24, 4.5, c.baked, 0.8),
  ].join('');

/** Seen from above: milk foam with a heart. */
export const melange = () =>
  [
    oval(100, 116, 86, 52, c.steel, 0.9),
    oval(100, 111, 86, 52, c.white),
    oval(100, 110, 66, 38, '#EADFCB'),
    line('M158 96c32-10 34 26 2 26', c.leaf, 11),
    shape('M34 84c0 50 26 74 66 74s66-24 66-74Z', c.leaf),
    shape('M34 84c0 50 26 74 66 74-28-10-42-36-44-74Z', '#86A878'),
    oval(100, 84, 66, 34, c.white),
    oval(100, 86, 59, 28.5, c.baked),
    oval(100, 87, 53, 25, c.crust),
    shape('M100 108c-20-9-36-16-33-27 3-10 23-11 33-1 10-10 30-9 33 1 3 11-13 18-33 27Z', c.cream),
    line('M100 100c-10-5-18-9-18-14M100 100c10-5 18-9 18-14', c.white, 3),
  ].join('');

/**
 * y is the middle of the lowest layer, and the tip rises 50 above it: cream(66) reaches up to 16.
 */
const cream = (y: number) =>
  [
    oval(100, y, 42, 15, c.white),
    oval(90, y - 13, 27, 13, '#FFFFFF'),
    oval(112, y - 12, 22, 12, c.white),
    shape(`M84 ${y - 22}c4-14 16-20 20-28 8 10 14 20 8 30Z`, '#FFFFFF'),
  ].join('');

/**
 * The cream has to follow the coffee, whose surface it covers, and the sprinkles have to follow
 * the cream. Their third number is an angle in degrees.
 */
export const cocoa = () =>
  [
    line('M146 92c32-6 34 42-2 44', c.sky, 12),
    shape('M50 72h100v74c0 12-8 19-20 19H70c-12 0-20-7-20-19Z', c.sky),
    shape('M50 72h18v74c0 12 4 17 10 19h-8c-12 0-20-7-20-19Z', '#B9D8DE'),
    box(50, 118, 100, 12, 0, c.white, 0.55),
    oval(100, 72, 50, 13, c.white),
    oval(100, 74, 44, 10, c.coffee),
    cream(66),
    at(
      '78 54 20, 94 44 70, 112 50 -30, 124 60 40, 88 64 0, 106 62 60',
      (x, y, a) =>
        `<rect x="${x}" y="${y}" width="9" height="3" rx="1.5" fill="${c.cocoa}" transform="rotate(${a} ${x} ${y})"/>`,
    ),
  ].join('');

/**
 * The straw is drawn first, so its lower end vanishes behind the scoops. The gleam and the pale
 * rim come last, so that the scoops seem to sit inside the glass.
 */
export const iced = () =>
  [
    line('M126 70 148 8', c.berry, 7),
    shape('M54 54h92l-12 104q-1 7-8 7H74q-7 0-8-7Z', c.white, 0.75),
    shape('M58 84h84l-9 72q-1 5-6 5H73q-5 0-6-5Z', c.coffee),
    shape('M58 84h84l-3 26c-28 8-50-6-78 2Z', c.crust),
    oval(82, 64, 25, 23, c.cream),
    oval(118, 66, 25, 22, c.butter),
    oval(100, 48, 25, 23, c.white),
    shape(
      'M78 40c4-12 14-16 22-16s18 4 22 16c-3 8-8 0-12 3s-6 10-10 6-6-8-10-5-9 5-12-4Z',
      c.coffee,
    ),
    line('M70 92l7 58', c.white, 6, 0.35),
    shape('M54 54h92l-1 8H55Z', c.white, 0.6),
  ].join('');

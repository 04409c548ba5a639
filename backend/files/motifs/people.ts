/*
 * Draws portraits from one common template. Each exported function hands its colours and hair
 * outlines to portrait, which lays them in a fixed order around the same face and returns one
 * string of SVG markup. What only one person has, such as glasses or a hat, comes in as finished
 * markup and is painted last.
 */
import { line, many, oval, shape } from '~/backend/files/draw';
import { colors as c } from '~/backend/files/palette';

interface Look {
  skin: string;
  /**
   * For the neck and the line of the nose; the face and ears take skin.
   */
  shade: string;
  /**
   * Also colours the eyebrows.
   */
  hair: string;
  /** Behind the head, and over the forehead. */
  back: string;
  /**
   * Path data like back, painted after the face but before the eyes, so a fringe can't hide them.
   */
  front: string;
  shirt: string;
  /**
   * Finished markup, not path data. Left out, it becomes an empty string and adds nothing.
   */
  extra?: string;
}

/** Head and shoulders in the usual field of 200 by 200, cut off at the bottom. */
function portrait({ skin, shade, hair, back, front, shirt, extra = '' }: Look) {
  return [
    shape(back, hair),
    shape('M22 200c2-36 26-50 58-54h40c32 4 56 18 58 54Z', shirt),
    shape('M82 128h36v20c0 10-8 17-18 17s-18-7-18-17Z', shade),
    oval(58, 94, 9, 12, skin),
    oval(142, 94, 9, 12, skin),
    shape('M58 78c0-28 18-44 42-44s42 16 42 44v16c0 30-18 48-42 48S58 124 58 94Z', skin),
    shape(front, hair),
    many([82, 118], (x) => oval(x, 94, 4.2, 5, c.ink) + oval(x + 1.4, 92.4, 1.4, 1.6, c.white)),
    many([72, 128], (x) => oval(x, 108, 8, 5, '#E8836B', 0.4)),
    line('M75 82c4-3 9-3 13-1M112 81c4-2 9-2 13 1', hair, 3.4),
    line('M100 96c-2 5-3 9 1 10', shade, 3),
    shape('M86 116c9 3 19 3 28 0-1 10-7 14-14 14s-13-4-14-14Z', c.white),
    line('M86 116c9 3 19 3 28 0-1 10-7 14-14 14s-13-4-14-14Z', '#B5564A', 2.4),
    extra,
  ].join('');
}

export const anna = () =>
  portrait({
    skin: '#F6CBA6',
    shade: '#E9B289',
    hair: '#8A4420',
    back: 'M42 90c-4-44 22-70 58-70s62 26 58 70c-2 24 10 40 6 62-2 12-18 16-30 10H66c-12 6-28 2-30-10-4-22 8-38 6-62Z',
    front: 'M54 84c-4-36 18-56 46-56s50 20 46 56c-12-4-20-14-24-26-14 14-44 24-68 26Z',
    shirt: c.leaf,
    extra: line('M70 152c10 14 50 14 60 0', c.cream, 5),
  });

export const baker = () =>
  portrait({
    skin: '#E0A77C',
    shade: '#CC9067',
    hair: '#4A2E1F',
    back: 'M52 96c-4-30 4-50 48-50s52 20 48 50Z',
    front: 'M56 88c-2-16 2-28 10-34h68c8 6 12 18 10 34-6-6-8-14-9-22H65c-1 8-3 16-9 22Z',
    shirt: c.white,
    extra: [
      shape('M54 58c-16-4-20-34 4-38 6-18 32-20 42-8 10-12 36-10 42 8 24 4 20 34 4 38Z', c.white),
      shape('M54 50h92v16q-46 8-92 0Z', '#EFE3D0'),
      shape('M76 114c6-7 17-8 24-3 7-5 18-4 24 3-7 6-18 6-24 2-6 4-17 4-24-2Z', '#4A2E1F'),
      shape('M66 158h68l6 42H60Z', c.berry),
      line('M66 158 60 148M134 158l6-10', c.berry, 5),
    ].join(''),
  });

/**
 * Each lens is two half arcs, since an SVG arc that ends where it starts draws nothing. The left
 * one runs from 66 to 96, around the eye at 82.
 */
export const petra = () =>
  portrait({
    skin: '#F3C4A0',
    shade: '#E2AC85',
    hair: '#D9B26A',
    back: 'M46 92c-6-46 22-68 54-68s60 22 54 68c-2 18 0 30-8 40H54c-8-10-6-22-8-40Z',
    front: 'M55 86c-4-36 16-55 45-55s49 19 45 55c-6-18-14-28-26-34-16 4-44 8-64 34Z',
    shirt: c.berry,
    extra: [
      line(
        'M66 94a15 14 0 1 0 30 0a15 14 0 1 0-30 0M104 94a15 14 0 1 0 30 0a15 14 0 1 0-30 0M96 92c3-2 5-2 8 0',
        c.ink,
        2.6,
      ),
    ].join(''),
  });

import { line, many, oval, placed, turned } from '~/backend/files/draw';

/** The club's emblem: an ear of grain around the given middle, 40 high. */
export const ear = (x: number, y: number, size: number, color: string) =>
  placed(
    x,
    y,
    size,
    line('M0 18V-4', color, 2.6) +
      oval(0, -13, 3.4, 6.6, color) +
      many([-5, 3, 11], (height) =>
        [-1, 1]
          .map((side) => turned(side * 36, side * 5, height, oval(side * 6, height, 3, 6.4, color)))
          .join(''),
      ),
  );

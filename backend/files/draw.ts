/** Small words for SVG, so that a drawing reads as a list of its shapes. */

export const shape = (d: string, fill: string, opacity = 1) =>
  `<path d="${d}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

/**
 * Without fill "none" an open path would be filled as if it were closed. The round ends also let a
 * stroke of almost no length show as a dot.
 */
export const line = (d: string, color: string, width: number, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, opacity = 1) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  opacity = 1,
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

/**
 * Degrees run clockwise, and the pivot is given in the coordinates of the content.
 */
export const turned = (angle: number, x: number, y: number, content: string) =>
  `<g transform="rotate(${angle} ${x} ${y})">${content}</g>`;

/**
 * Scales about the zero point first and moves afterwards: with x 10 and scale 0.5, a point at 100
 * lands on 60. Stroke widths shrink or grow as well.
 */
export const placed = (x: number, y: number, scale: number, content: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;

export const many = <T>(items: readonly T[], draw: (item: T, index: number) => string) =>
  items.map(draw).join('');

/** Draws something at each of the listed points: "12 30, 18 42 5" gives x, y and further numbers. */
export const at = (points: string, draw: (x: number, y: number, ...more: number[]) => string) =>
  points
    .split(',')
    .map((point) => {
      // The trim matters: the space after a comma would otherwise give an empty first part, which
      // Number turns into 0, and push all values along by one. Two spaces between numbers would
      // slip in a 0 the same way.
      const [x, y, ...more] = point.trim().split(' ').map(Number);
      return draw(x, y, ...more);
    })
    .join('');

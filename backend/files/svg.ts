/** A picture in its own size; where the place for it has another shape, its edges are cut. */
export function svg(width: number, height: number, viewBox: string, content: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}" preserveAspectRatio="xMidYMid slice">${content}</svg>`;
}

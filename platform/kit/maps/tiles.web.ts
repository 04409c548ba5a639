/** The address of a tile server, with {x}, {y} and {z} in it. */
const TILES = process.env.EXPO_PUBLIC_MAP_TILES;

// Plain paper with a grid, so that a map without a tile server still shows how it moves.
const paper = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256"><path fill="#eef0ea" d="M0 0h256v256H0z"/><path fill="none" stroke="#dde2d8" d="M64.5 0v256M128.5 0v256M192.5 0v256M0 64.5h256M0 128.5h256M0 192.5h256"/><path fill="none" stroke="#cfd6c9" d="M.5 0v256M0 .5h256"/></svg>`,
)}`;

export const getTile = (x: number, y: number, z: number): string =>
  TILES
    ? TILES.replace('{x}', String(x)).replace('{y}', String(y)).replace('{z}', String(z))
    : paper;

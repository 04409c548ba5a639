import { passThrough } from '../passThrough';

export const Tile = passThrough();
export const Card = passThrough();
export const Overlay = passThrough();
export const Badge = passThrough();
export const ShareButton = passThrough();
export const Shimmer = passThrough();

import { notYet, passThrough } from '../passThrough';

export const View = passThrough();
export const Screen = passThrough();
export const Row = passThrough();
export const Divider = passThrough();
export const GridRow = passThrough();
export const Spinner = passThrough();
export const groupIntoRows = notYet;

import { passThrough } from '../passThrough';

export const Sheet = passThrough();
export const SheetBackdrop = passThrough();
export const SheetHandle = passThrough();
export const SheetScrollView = passThrough();
export const SheetTouchable = passThrough();
export const TabView = passThrough();
export const TabViewBar = passThrough();

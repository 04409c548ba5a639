import { notYet, passThrough } from '../passThrough';

export const Text = passThrough();
export const Heading = passThrough();
export const Title = passThrough();
export const Subtitle = passThrough();
export const Caption = passThrough();
export const Touchable = passThrough();
export const Button = passThrough();
export const Icon = passThrough();
export const registerIcons = notYet;
export const setKitDefaults = notYet;

import { notYet, passThrough } from '../passThrough';

export const Image = passThrough();
export const ImageBackground = passThrough();
export const LinearGradient = passThrough();
export const StatusBar = passThrough();
export const setImagePropsTransformer = notYet;

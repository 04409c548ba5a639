import type { ScreenComponent } from '../types';

/** Every screen of the app by canonical name; filled before the first render. */
export const appScreens: Record<string, ScreenComponent> = {};
export const getAppScreens = () => appScreens;

import { loadAsync } from 'expo-font';
import { holdStart } from '~/platform/app-builder';

/** Phones have them at hand, and would keep drawing texts without a font that comes later. */
export const loadSlantedFonts = (fonts: Record<string, number>) => holdStart(loadAsync(fonts));

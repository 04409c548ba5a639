import { Asset } from 'expo-asset';
import type { loadSlantedFonts as phones } from './slantedFonts';

/** A browser fetches a font that it only knows by name when the first text needs it. */
export const loadSlantedFonts: typeof phones = (fonts) => {
  for (const [name, file] of Object.entries(fonts)) {
    document.fonts.add(new FontFace(name, `url(${Asset.fromModule(file).uri})`));
  }
};

import { Rubik_400Regular } from '@expo-google-fonts/rubik/400Regular';
import { Rubik_400Regular_Italic } from '@expo-google-fonts/rubik/400Regular_Italic';
import { Rubik_700Bold } from '@expo-google-fonts/rubik/700Bold';
import { Rubik_700Bold_Italic } from '@expo-google-fonts/rubik/700Bold_Italic';
import { loadAsync } from 'expo-font';
import { holdStart } from '~/platform/app-builder';
import { iconFont, registerFontFaces } from '~/platform/kit';
import { loadSlantedFonts } from './slantedFonts';

/** The files of the families that config/client.js may name. */
const families = {
  Rubik: {
    regular: Rubik_400Regular,
    bold: Rubik_700Bold,
    italic: Rubik_400Regular_Italic,
    boldItalic: Rubik_700Bold_Italic,
  },
} satisfies Record<string, Record<Face, number>>;

export type FontFamily = keyof typeof families;
type Face = 'regular' | 'bold' | 'italic' | 'boldItalic';

const nameFaces = (family: string) => ({
  regular: `${family}-Regular`,
  bold: `${family}-Bold`,
  italic: `${family}-Italic`,
  boldItalic: `${family}-BoldItalic`,
});

/** The files of some faces, by the names that texts ask for. */
const collect = (...faces: Face[]) =>
  Object.fromEntries(
    Object.entries(families).flatMap(([family, files]) =>
      faces.map((face) => [nameFaces(family)[face], files[face]]),
    ),
  );

registerFontFaces(
  Object.fromEntries(Object.keys(families).map((family) => [family, nameFaces(family)])),
);
/** Texts would jump if the font came after the first screen. */
holdStart(loadAsync({ ...collect('regular', 'bold'), ...iconFont }));
loadSlantedFonts(collect('italic', 'boldItalic'));

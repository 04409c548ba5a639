import { Rubik_400Regular } from '@expo-google-fonts/rubik/400Regular';
import { Rubik_400Regular_Italic } from '@expo-google-fonts/rubik/400Regular_Italic';
import { Rubik_700Bold } from '@expo-google-fonts/rubik/700Bold';
import { Rubik_700Bold_Italic } from '@expo-google-fonts/rubik/700Bold_Italic';
import { loadAsync } from 'expo-font';
import { holdStart } from '~/platform/app-builder';
import { iconFont, registerFontFaces } from '~/platform/kit';
import { loadSlantedFonts } from './slantedFonts';

registerFontFaces({
  Rubik: {
    regular: 'Rubik-Regular',
    bold: 'Rubik-Bold',
    italic: 'Rubik-Italic',
    boldItalic: 'Rubik-BoldItalic',
  },
});

/** Texts would jump if the font came after the first screen. */
holdStart(
  loadAsync({ 'Rubik-Regular': Rubik_400Regular, 'Rubik-Bold': Rubik_700Bold, ...iconFont }),
);
loadSlantedFonts({
  'Rubik-Italic': Rubik_400Regular_Italic,
  'Rubik-BoldItalic': Rubik_700Bold_Italic,
});

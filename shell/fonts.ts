import { Rubik_400Regular } from '@expo-google-fonts/rubik/400Regular';
import { Rubik_400Regular_Italic } from '@expo-google-fonts/rubik/400Regular_Italic';
import { Rubik_700Bold } from '@expo-google-fonts/rubik/700Bold';
import { Rubik_700Bold_Italic } from '@expo-google-fonts/rubik/700Bold_Italic';
import { loadAsync } from 'expo-font';
import { holdStart } from '~/platform/app-builder';
import { iconFont, registerFontFaces } from '~/platform/kit';

const FACES = {
  'Rubik-Regular': Rubik_400Regular,
  'Rubik-Bold': Rubik_700Bold,
  'Rubik-Italic': Rubik_400Regular_Italic,
  'Rubik-BoldItalic': Rubik_700Bold_Italic,
};

registerFontFaces({
  Rubik: {
    regular: 'Rubik-Regular',
    bold: 'Rubik-Bold',
    italic: 'Rubik-Italic',
    boldItalic: 'Rubik-BoldItalic',
  },
});

/** Texts would jump if the font came after the first screen. */
holdStart(loadAsync({ ...FACES, ...iconFont }));

import { processColor } from 'react-native';

const DECLARATIONS = /;(?![^(]*\))/;
const COLOUR = /^\s*[a-z-]*color\s*:/i;

/**
 * An inline style as phones can read it. They know colours in small letters, and draw black for
 * "inherit", "windowtext" and the like, which are left out: the theme's colour shows then.
 */
export const fitInlineStyle = (style: string) =>
  style
    .replace(/\s*!important/gi, '')
    .split(DECLARATIONS)
    .map((declaration) => (COLOUR.test(declaration) ? declaration.toLowerCase() : declaration))
    .filter(
      (declaration) =>
        !COLOUR.test(declaration) || processColor(declaration.replace(COLOUR, '').trim()) != null,
    )
    .join(';');

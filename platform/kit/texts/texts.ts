import type { TextProps } from 'react-native';
import { themedText } from './themedText';

/** Browsers also want to know the level, below the name of the page. */
const heading: TextProps = { role: 'heading', ...{ 'aria-level': 2 } };

/** The largest text, for the name of a page. */
export const Heading = themedText('Heading', heading);
export const Title = themedText('Title', heading);
export const Subtitle = themedText('Subtitle');
/** Small print, for what is said beside the matter. */
export const Caption = themedText('Caption');
/** Body text. */
export const Text = themedText('Text');

import { themedText } from './themedText';

/** The largest text, for the name of a page. */
export const Heading = themedText('Heading');
export const Title = themedText('Title');
export const Subtitle = themedText('Subtitle');
/** Small print, for what is said beside the matter. */
export const Caption = themedText('Caption');
/** Body text. */
export const Text = themedText('Text');

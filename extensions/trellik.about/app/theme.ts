import {
  hasLargeText,
  resolveVariable,
  type Style,
  dimensionRelativeToIphone as scale,
} from '~/platform/kit';
import { ext } from './const';

export const createStyles = (): Style => ({
  [ext('FooterButtons')]: {
    container: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-start',
      // Titles may take two lines: the icons stand at one height.
      alignItems: 'flex-start',
      alignSelf: 'center',
      width: hasLargeText() ? '100%' : undefined,
      rowGap: resolveVariable('mediumGutter'),
      paddingVertical: resolveVariable('mediumGutter'),
      // Shrinks with the buttons: four of them fit on a small phone too.
      paddingHorizontal: scale(resolveVariable('mediumGutter')),
    },
  },
  [ext('LinkButton')]: {
    button: { width: hasLargeText() ? '50%' : scale(85) },
  },
});

import {
  dimensionRelativeToIphone,
  hasLargeText,
  resolveVariable,
  type Style,
} from '~/platform/kit';
import { ext } from './const';

export const createStyles = (): Style => ({
  [ext('FooterButtons')]: {
    container: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-start',
      alignSelf: 'center',
      width: hasLargeText() ? '100%' : undefined,
      rowGap: resolveVariable('mediumGutter'),
      padding: resolveVariable('mediumGutter'),
    },
  },
  [ext('LinkButton')]: {
    button: { width: hasLargeText() ? '50%' : dimensionRelativeToIphone(85) },
  },
});

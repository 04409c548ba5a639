import { dimensionRelativeToIphone, resolveVariable, type Style } from '~/platform/kit';
import { ext } from './const';

export const createStyles = (): Style => ({
  [ext('FooterButtons')]: {
    container: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-start',
      alignSelf: 'center',
      rowGap: resolveVariable('mediumGutter'),
      padding: resolveVariable('mediumGutter'),
    },
  },
  [ext('LinkButton')]: { button: { width: dimensionRelativeToIphone(85) } },
});

/*
 * Holds the styles of the language row under the name by which the component is connected.
 */
import { resolveVariable, type Style } from '~/platform/kit';
import { ext } from './const';

/**
 * Being a function, it reads the theme's variables when called, not on import.
 */
export const createStyles = (): Style => ({
  [ext('LanguageListItem')]: {
    container: {
      paddingLeft: 20,
      paddingRight: 20,
      borderBottomColor: resolveVariable('lineColor') ?? '#E5E5E5',
      borderBottomWidth: 1,
    },
    text: { fontSize: 15, lineHeight: 18, color: resolveVariable('text.color') ?? '#222222' },
    localisedText: {
      fontSize: 12,
      lineHeight: 16,
      letterSpacing: 0.5,
      color: resolveVariable('caption.color') ?? '#888888',
    },
  },
});

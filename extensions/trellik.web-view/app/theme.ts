/*
 * Builds the styles of the toolbar and of the two screens, keyed by what ext() returns for their
 * names.
 */
import { StyleSheet } from 'react-native';
import { resolveVariable, type Style } from '~/platform/kit';
import { ext } from './const';

/**
 * Called once for each screen, so the two get equal but separate objects. As a function it reads
 * the window width when the styles are built, not at import.
 */
const getPageStyle = (): Style => ({
  container: { flex: 1 },
  pdfStyle: { flex: 1, width: resolveVariable('sizes.window.width') },
});

export const createStyles = (): Style => ({
  [ext('NavigationToolbar')]: {
    container: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      height: 56,
      backgroundColor: '#eeeeee',
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: 'rgba(20, 20, 20, 0.2)',
    },
    navigationButtons: { flexDirection: 'row', justifyContent: 'space-between', width: 140 },
    icon: { color: '#5f5f5f', '.disabled': { color: '#a6a6a6' } },
  },
  [ext('WebViewScreen')]: getPageStyle(),
  [ext('WebViewWithShareScreen')]: getPageStyle(),
});

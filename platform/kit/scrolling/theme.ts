import { changeColorAlpha } from '../engine/colours';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

export const scrollingTheme = (): Style => {
  const textColor = resolveVariable('text.color');
  const round = {
    alignItems: 'center',
    justifyContent: 'center',
    position: 'absolute',
    top: 8,
    borderRadius: 18,
    backgroundColor: resolveVariable('paperColor'),
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  };
  return {
    // The last two are drawn in the browser only.
    'trellik.ui.RefreshControl': {
      tintColor: textColor,
      indicator: { ...round, width: 36, height: 36, alignSelf: 'center' },
      button: {
        ...round,
        // Rows have their buttons on the right, and their titles begin on the left.
        top: 'auto',
        alignSelf: 'center',
        bottom: 8,
        width: 32,
        height: 32,
        opacity: 0.85,
        color: changeColorAlpha(textColor, 0.7),
      },
    },
  };
};

/*
 * Builds the default style of the refresh control from the theme's text and paper colours, read at
 * each call.
 */
import { changeColorAlpha } from '../engine/colours';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

export const scrollingTheme = (): Style => {
  const textColor = resolveVariable('text.color');
  // A radius of 18 makes a circle of the 36 point indicator and of the 32 point button, which has
  // 8 points above and below it in the 48 point ground.
  const round = {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    borderRadius: 18,
    backgroundColor: resolveVariable('paperColor'),
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  };
  return {
    // The last three are drawn in the browser only.
    'trellik.ui.RefreshControl': {
      tintColor: textColor,
      indicator: { ...round, position: 'absolute', top: 8, width: 36, height: 36 },
      ground: { height: 48, justifyContent: 'center' },
      button: { ...round, width: 32, height: 32, color: changeColorAlpha(textColor, 0.7) },
    },
  };
};

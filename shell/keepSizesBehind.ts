import { UIManager } from 'react-native';

/**
 * In a browser, whatever lies behind another screen has no size. Nobody hears of that: what was
 * laid out by a size stays as it is until the screen is back.
 */
export function keepSizesBehind() {
  const { measure } = UIManager;
  UIManager.measure = (view, report) =>
    measure(view, (...sizes) => {
      const isDrawn = (view as unknown as Element).getClientRects().length > 0;
      if (isDrawn) report(...sizes);
    });
}

import { useEffect } from 'react';
import { HeaderStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import { useScrollDriver, useStyle } from '~/platform/kit';
import { ext } from '../const';

/** Scrolled this far, the header's own ground begins to show, and low pictures have gone. */
const SOLID_FROM = 260;

/** Draws the header's buttons bright as long as they lie on the darkened lead picture. */
export function useBrightHeader(
  navigation: { setOptions(options: object): void; isFocused(): boolean },
  isOnPicture = true,
) {
  const driver = useScrollDriver();
  const { icon } = useStyle(ext('BrightHeader'));
  useEffect(() => {
    if (!isOnPicture) return undefined;
    let isBright: boolean | undefined;
    const update = ({ value }: { value: number }) => {
      const next = value < SOLID_FROM;
      if (next === isBright || !navigation.isFocused()) return;
      isBright = next;
      const usual = HeaderStyles.default?.headerTintColor;
      navigation.setOptions({ headerTintColor: next ? { ...usual, ...icon } : usual });
    };
    update({ value: 0 });
    const listener = driver.addListener(update);
    return () => driver.removeListener(listener);
  }, [driver, navigation, isOnPicture, icon]);
}

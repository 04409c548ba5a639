import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import { useScrollDriver, useStyle } from '~/platform/kit';
import { ext } from '../const';

/** Scrolled this far, the header's own ground begins to show. */
const SOLID_FROM = 260;
/** How far the middle of the header's buttons lies below the status bar. */
const BUTTONS_AT = 28;

/**
 * Draws the header's buttons bright as long as they lie on the lead picture. Gives the function
 * that takes the picture's layout; pictures as high as the screen is wide can do without.
 */
export function useBrightHeader(
  navigation: { setOptions(options: object): void; isFocused(): boolean },
  isOnPicture = true,
) {
  const driver = useScrollDriver();
  const { icon } = useStyle(ext('BrightHeader'));
  const { top } = useSafeAreaInsets();
  const [pictureHeight, setPictureHeight] = useState(Number.POSITIVE_INFINITY);
  const brightUntil = Math.min(pictureHeight - top - BUTTONS_AT, SOLID_FROM);
  const offset = useRef(0);
  useEffect(() => {
    if (!isOnPicture) return undefined;
    let isBright: boolean | undefined;
    const update = ({ value }: { value: number }) => {
      if (!navigation.isFocused()) return;
      offset.current = value;
      const next = value < brightUntil;
      if (next === isBright) return;
      isBright = next;
      const usual = HeaderStyles.default?.headerTintColor;
      navigation.setOptions({ headerTintColor: next ? { ...usual, ...icon } : usual });
    };
    update({ value: offset.current });
    const listener = driver.addListener(update);
    return () => driver.removeListener(listener);
  }, [driver, navigation, isOnPicture, icon, brightUntil]);
  return ({ nativeEvent }: LayoutChangeEvent) => setPictureHeight(nativeEvent.layout.height);
}

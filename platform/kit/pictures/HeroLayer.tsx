import { type ReactNode, useMemo } from 'react';
import { Animated, View } from 'react-native';
import { WINDOW_WIDTH } from '../engine/kit';
import { useScrollDriver } from '../scrolling/scrollDriver';

interface HeroLayerProps {
  /** Height of the picture's area. */
  height: unknown;
  children: ReactNode;
}

/**
 * Moves a picture at half the speed of the screen and lets it grow when the screen is pulled down.
 * The layer reaches above the picture's area, so that it cuts the picture at the bottom only.
 */
export function HeroLayer({ height, children }: HeroLayerProps) {
  const driver = useScrollDriver();
  const size = typeof height === 'number' ? height : WINDOW_WIDTH;
  const transform = useMemo(
    () => [
      { translateY: Animated.multiply(driver, 0.5) },
      {
        scale: driver.interpolate({
          inputRange: [-size, 0],
          outputRange: [2, 1],
          extrapolateRight: 'clamp',
        }),
      },
    ],
    [driver, size],
  );
  const bottom = { position: 'absolute', right: 0, bottom: 0, left: 0 } as const;
  return (
    <View pointerEvents="none" style={[bottom, { top: -size, overflow: 'hidden' }]}>
      <Animated.View style={[bottom, { top: size, transform }]}>{children}</Animated.View>
    </View>
  );
}

/*
 * Turns three header colours into functions that take the scroll driver and return style records.
 * Two fixed stretches of scrolling, early and late, are prepared once per call and shared by the
 * looks, so a changed bound moves each effect that uses it together.
 */
import type { Animated } from 'react-native';

/**
 * A colour left undefined becomes transparent, so its interpolation then runs from transparent to
 * transparent.
 */
interface HeaderColors {
  background?: string;
  border?: string;
  title?: string;
}

const TRANSPARENT = 'transparent';

/** Looks of the header that follow the scroll position of the screen below it, in points. */
export const getHeaderAnimations = ({
  background = TRANSPARENT,
  border = TRANSPARENT,
  title = TRANSPARENT,
}: HeaderColors) => {
  // Fixes the scroll range first and takes driver and output later. With between(250, 300) and [0,
  // 1], an offset of 275 gives 0.5; the clamp holds 0 before 250 and 1 after 300.
  const between =
    (from: number, to: number) => (driver: Animated.Value, outputRange: string[] | number[]) =>
      driver.interpolate({ inputRange: [from, to], outputRange, extrapolate: 'clamp' });
  const early = between(0, 45);
  const late = between(250, 300);

  return {
    // The border keeps its width of 1 and changes only in colour.
    boxingAnimation: (driver: Animated.Value) => ({
      container: { borderBottomColor: early(driver, [TRANSPARENT, border]), borderBottomWidth: 1 },
      title: { opacity: late(driver, [0, 1]) },
    }),
    // Background colour and container opacity rise together, so they multiply: at 275 an opaque
    // background shows at 0.5 × 0.5, a quarter.
    solidifyAnimation: (driver: Animated.Value) => ({
      icon: { opacity: late(driver, [0, 1]) },
      title: { color: late(driver, [TRANSPARENT, title]) },
      container: {
        backgroundColor: late(driver, [TRANSPARENT, background]),
        borderBottomColor: late(driver, [TRANSPARENT, border]),
        opacity: late(driver, [0, 1]),
      },
    }),
    // Runs the other way over the late stretch: 1 at 250, 0.5 at 275, 0 at 300.
    fadeAnimation: (driver: Animated.Value) => ({
      container: {
        gradient: {
          colors: [TRANSPARENT, 'rgba(0, 0, 0, 0.5)', TRANSPARENT],
          locations: [0, 0.25, 1],
          opacity: driver.interpolate({ inputRange: [250, 300], outputRange: [1, 0] }),
        },
      },
    }),
  };
};

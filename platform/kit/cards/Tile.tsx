import type { Animated } from 'react-native';
import { themedView, type ViewProps } from '../containers/themedView';
import { useScrollDriver } from '../scrolling/scrollDriver';

export interface TileProps extends ViewProps {
  /** "hero": fades out as the screen is scrolled. */
  animationName?: string;
}

const Block = themedView('Tile');
const FADED_AT = 250;

let fading: { opacity: Animated.AnimatedInterpolation<number> } | undefined;

function fadeWith(driver: Animated.Value) {
  fading ??= {
    opacity: driver.interpolate({
      inputRange: [0, FADED_AT],
      outputRange: [1, 0],
      extrapolate: 'clamp',
    }),
  };
  return fading;
}

/** A block of texts over or under a picture. */
export function Tile({ animationName, style, ...props }: TileProps) {
  const driver = useScrollDriver();
  return <Block {...props} style={animationName === 'hero' ? [style, fadeWith(driver)] : style} />;
}

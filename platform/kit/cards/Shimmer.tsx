import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Animated, Easing, View } from 'react-native';
import { type KitProps, type StyleConnection, useResolvedStyle, WINDOW_WIDTH } from '../engine/kit';
import { usesNativeDriver } from '../usesNativeDriver';

const connection: StyleConnection = {
  styleName: 'trellik.ui.Shimmer',
  propKeys: ['shineColors'],
};

// One movement for all blocks on the screen, so that the light passes over them together.
const passage = new Animated.Value(0);
const movement = Animated.loop(
  Animated.timing(passage, {
    toValue: 1,
    duration: 1400,
    easing: Easing.inOut(Easing.ease),
    isInteraction: false,
    useNativeDriver: usesNativeDriver,
  }),
);
const light = {
  width: WINDOW_WIDTH,
  height: '100%',
  transform: [
    {
      translateX: passage.interpolate({
        inputRange: [0, 1],
        outputRange: [-WINDOW_WIDTH, WINDOW_WIDTH],
      }),
    },
  ],
} as const;
const sideways = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 }, style: { flex: 1 } };
let blocks = 0;

/** A block that stands for content on its way; its style gives its size. */
export function Shimmer({ style, styleName, ...props }: Omit<KitProps, 'children'>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  useEffect(() => {
    blocks += 1;
    if (blocks === 1) {
      passage.setValue(0); // Android else repeats the way from where the light has stopped
      movement.start();
    }
    return () => {
      blocks -= 1;
      if (blocks === 0) movement.stop();
    };
  }, []);
  return (
    <View aria-hidden {...props} style={resolved.native}>
      <Animated.View style={light}>
        <LinearGradient colors={resolved.style.shineColors} {...sideways} />
      </Animated.View>
    </View>
  );
}

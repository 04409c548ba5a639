/*
 * Fits a picture into its place and lets a pinch scale it and a drag shift it. The gestures write
 * to shared values on the UI thread, which move the picture without a render. React learns of the
 * zoom only when a pinch ends, through settle, and that state in turn switches dragging on or off.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Image, type PictureSource } from '../pictures';

interface ZoomableImageProps {
  source: PictureSource;
  /** Whether two fingers enlarge the picture. */
  canZoom: boolean;
  onPress: () => void;
  /** Called when the picture becomes larger than its place, and when it fits again. */
  onZoom: (isZoomed: boolean) => void;
}

const LARGEST = 4;

/** A picture fitted into its place, which two fingers enlarge and one moves. */
export function ZoomableImage({ source, canZoom, onPress, onZoom }: ZoomableImageProps) {
  const { width, height } = useWindowDimensions();
  const [isZoomed, setIsZoomed] = useState(false);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // Scale and position when a gesture began. Events report their change since then, so each update
  // starts from here and not from the last value.
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });

  const settle = (zoomed: boolean) => {
    setIsZoomed(zoomed);
    onZoom(zoomed);
  };
  const remember = () => {
    'worklet';
    start.value = { scale: scale.value, x: x.value, y: y.value };
  };
  const keepInPlace = () => {
    'worklet';
    // Half of what the enlarged picture has beyond its place: at scale 2 and a width of 400, it
    // may shift by 200 to either side before a gap would show.
    const reach = (length: number) => ((scale.value - 1) * length) / 2;
    const within = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));
    x.value = withTiming(within(x.value, reach(width)));
    y.value = withTiming(within(y.value, reach(height)));
  };

  // onPress is an ordinary function, so this gesture's callback must run on the JS thread.
  const tap = Gesture.Tap().runOnJS(true).onEnd(onPress);
  const pinch = Gesture.Pinch()
    .enabled(canZoom)
    .onStart(remember)
    .onUpdate((event) => {
      // A start at 2 and fingers spread threefold would give 6, held at 4. Below 1 the picture
      // gives way down to 0.7, and its scale returns to 1 on release.
      scale.value = Math.max(0.7, Math.min(LARGEST, start.value.scale * event.scale));
    })
    .onEnd(() => {
      const fits = scale.value <= 1;
      if (fits) scale.value = withTiming(1);
      keepInPlace();
      // State can be set only from the JS thread, and this callback runs on the UI thread.
      scheduleOnRN(settle, !fits);
    });
  // While the picture fits, dragging is off and the movement is free for what surrounds it.
  const move = Gesture.Pan()
    .enabled(canZoom && isZoomed)
    // Android would follow the finger that came last, and jump when it leaves.
    .averageTouches(true)
    .onStart(remember)
    .onUpdate((event) => {
      x.value = start.value.x + event.translationX;
      y.value = start.value.y + event.translationY;
    })
    .onEnd(keepInPlace);

  // Zooming taken away resets the picture, without a call of onZoom.
  useEffect(() => {
    if (canZoom) return;
    for (const value of [x, y]) value.value = withTiming(0);
    scale.value = withTiming(1);
    setIsZoomed(false);
  }, [canZoom, scale, x, y]);

  // The shift comes before the scale, so it counts in points of the screen and is not multiplied.
  const placing = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));
  return (
    <GestureDetector gesture={Gesture.Simultaneous(tap, pinch, move)}>
      <Animated.View style={[StyleSheet.absoluteFill, placing]}>
        {/* In its own size, or it would blur. */}
        <Image source={source} resizeMode="contain" resizeMethod="auto" styleName="fill-parent" />
      </Animated.View>
    </GestureDetector>
  );
}

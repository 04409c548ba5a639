/*
 * Draws the current toast from the store and fades it in and out over 200 ms. The store drops a
 * toast at once when its time is up, so `drawn` keeps the last one on screen until the fade to
 * zero has ended.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useStyle } from '../engine';
import { Text } from '../texts';
import { usesNativeDriver } from '../usesNativeDriver';
import { OnTop } from './OnTop';
import { type Toast, useToast } from './toast';

/** Draws the toasts where the system has none; stands once, after the screens. */
export function ToastHost() {
  const { toast: toastStyle, text, ...place } = useStyle('trellik.ui.ToastHost');
  const toast = useToast();
  const [drawn, setDrawn] = useState<Toast>();
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (toast) setDrawn(toast);
    const fade = Animated.timing(opacity, {
      toValue: toast ? 1 : 0,
      duration: 200,
      useNativeDriver: usesNativeDriver,
    });
    // A fade stopped by the cleanup reports `finished` as false, so a toast that arrives during a
    // fade-out isn't wiped by the older callback.
    fade.start(({ finished }) => finished && !toast && setDrawn(undefined));
    return () => fade.stop();
  }, [toast, opacity]);

  if (!drawn) return null;
  return (
    <OnTop>
      <View style={[place, { pointerEvents: 'none' }]} role="status">
        <Animated.View testID="toast" style={[toastStyle, { opacity }]}>
          <Text style={text}>{drawn.text}</Text>
        </Animated.View>
      </View>
    </OnTop>
  );
}

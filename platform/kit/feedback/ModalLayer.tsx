import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { os } from '~/platform/device/system';
import { Modal } from '../dialogs/Modal';
import type { ScreenModalProps } from '../dialogs/ScreenModal';
import { KeyboardAvoidingView } from '../engine/keyboard';
import { type StyleInput, useResolvedStyle } from '../engine/kit';
import { useSafeInsets } from '../engine/useSafeInsets';
import { usesNativeDriver } from '../usesNativeDriver';

type LayerAnimation = 'fadeIn' | 'fadeOut' | 'slideInUp' | 'slideOutDown';

export interface ModalLayerProps
  extends Omit<ScreenModalProps, 'visible' | 'style' | 'animationType'> {
  isVisible: boolean;
  /** The hardware back button. */
  onBackButtonPress?: () => void;
  onBackdropPress?: () => void;
  backdropOpacity?: number;
  /** As long as the content's exit by default. */
  backdropTransitionOutTiming?: number;
  animationIn?: LayerAnimation;
  animationOut?: LayerAnimation;
  animationInTiming?: number;
  animationOutTiming?: number;
  /** While it moves, the content takes no touches and is not read out. */
  hideContentWhileAnimating?: boolean;
  /** How far the content slides; the window's height by default. */
  deviceHeight?: number;
  avoidKeyboard?: boolean;
  /** Accepted for its callers: scrolling content gets its swipes always. */
  propagateSwipe?: boolean;
  style?: StyleInput;
  styleName?: string;
  children?: ReactNode;
}

const connection = { styleName: 'trellik.ui.ModalLayer', startsAfresh: true };

/** A layer over the whole screen, with a backdrop; its content goes when the exit has ended. */
export function ModalLayer({
  isVisible,
  onBackButtonPress,
  onBackdropPress,
  backdropOpacity = 0.4,
  backdropTransitionOutTiming,
  animationIn = 'slideInUp',
  animationOut = 'slideOutDown',
  animationInTiming = 300,
  animationOutTiming = 300,
  hideContentWhileAnimating = false,
  deviceHeight,
  avoidKeyboard = false,
  propagateSwipe: _propagateSwipe,
  style,
  styleName,
  children,
  ...props
}: ModalLayerProps) {
  const window = useWindowDimensions();
  const resolved = useResolvedStyle(connection, styleName, style);
  const systemBars = useSystemBars();
  const { backdrop, content, isDrawn, isMoving } = usePresence({
    isVisible,
    inTiming: animationInTiming,
    outTiming: animationOutTiming,
    backdropOutTiming: backdropTransitionOutTiming ?? animationOutTiming,
  });
  if (!isDrawn) return null;

  const opacity = backdrop.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] });
  const movement = animate(
    isVisible ? animationIn : animationOut,
    content,
    deviceHeight ?? window.height,
  );
  const isHidden = hideContentWhileAnimating && isMoving;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      {...props}
      visible
      onRequestClose={() => onBackButtonPress?.()}
    >
      <GestureHandlerRootView style={styles.fill}>
        <Animated.View style={[styles.backdrop, { opacity }]} />
        {/* Not on the moving view: browsers would keep what it had while it moved. */}
        <View
          aria-hidden={isHidden}
          style={[styles.fill, systemBars, isHidden && { pointerEvents: 'none' }]}
        >
          <KeyboardAvoidingView enabled={avoidKeyboard} behavior="padding" style={styles.fill}>
            <Animated.View style={[resolved.native as ViewStyle, movement]}>
              {onBackdropPress ? (
                <Pressable
                  style={styles.around}
                  accessible={false}
                  tabIndex={-1}
                  onPress={onBackdropPress}
                />
              ) : null}
              {children}
            </Animated.View>
          </KeyboardAvoidingView>
        </View>
      </GestureHandlerRootView>
    </Modal>
  );
}

/** Android puts modals below its bars as well; only the backdrop may lie there. */
function useSystemBars() {
  const { top, bottom } = useSafeInsets();
  return os() === 'android' && { paddingTop: top, paddingBottom: bottom };
}

interface Presence {
  isVisible: boolean;
  inTiming: number;
  outTiming: number;
  backdropOutTiming: number;
}

/** Keeps the layer drawn until it has left, and moves both its parts between 0 (away) and 1. */
function usePresence({ isVisible, inTiming, outTiming, backdropOutTiming }: Presence) {
  const [isDrawn, setIsDrawn] = useState(isVisible);
  const [isMoving, setIsMoving] = useState(isVisible);
  const [backdrop] = useState(() => new Animated.Value(0));
  const [content] = useState(() => new Animated.Value(0));
  if (isVisible && !isDrawn) setIsDrawn(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a timing that changes on the way must not start the movement again
  useEffect(() => {
    if (!isDrawn) return;
    const move = (value: Animated.Value, duration: number) =>
      Animated.timing(value, {
        toValue: isVisible ? 1 : 0,
        duration,
        useNativeDriver: usesNativeDriver,
      });
    const movement = Animated.parallel([
      move(backdrop, isVisible ? inTiming : backdropOutTiming),
      move(content, isVisible ? inTiming : outTiming),
    ]);
    setIsMoving(true);
    movement.start(({ finished }) => {
      if (!finished) return;
      setIsMoving(false);
      if (!isVisible) setIsDrawn(false);
    });
    return () => movement.stop();
  }, [isVisible, isDrawn]);

  return { backdrop, content, isDrawn, isMoving };
}

function animate(animation: LayerAnimation, progress: Animated.Value, height: number) {
  if (animation.startsWith('fade')) return { opacity: progress };
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return { transform: [{ translateY }] };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  around: { position: 'absolute', inset: 0 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'black' },
});

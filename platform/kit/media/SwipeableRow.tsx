import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useDragGuard } from '../paging/useDragGuard';

export interface SwipeableRowProps {
  /** Revealed at the right when the row is drawn to the left. */
  rightActions: ReactElement;
  actionsWidth?: number;
  /** How many points the finger moves for each point of the row. */
  friction?: number;
  /** Let go beyond this distance, the row stays open. */
  threshold?: number;
  /** The share of the way over which the actions appear. */
  fadeRange?: readonly [number, number];
  testID?: string;
  children?: ReactNode;
}

/** A row with actions behind its right end. */
export function SwipeableRow({
  rightActions,
  actionsWidth = 80,
  friction = 2,
  threshold = 30,
  fadeRange = [0.1, 1],
  children,
  ...props
}: SwipeableRowProps) {
  const [isOpen, setIsOpen] = useState(false);
  const row = useRef<SwipeableMethods>(null);
  return (
    <View ref={useDragGuard()}>
      <Swipeable
        {...props}
        ref={row}
        friction={friction}
        rightThreshold={threshold}
        overshootRight={false}
        renderRightActions={(progress) => (
          <Actions progress={progress} width={actionsWidth} fadeRange={fadeRange}>
            {/* Who comes by the keyboard sees what it would press. */}
            <View
              style={{ flex: 1 }}
              onFocus={() => row.current?.openRight()}
              onBlur={() => row.current?.close()}
            >
              {rightActions}
            </View>
          </Actions>
        )}
        onSwipeableWillOpen={() => setIsOpen(true)}
        onSwipeableClose={() => setIsOpen(false)}
      >
        {/* A press on an open row closes it, and does nothing else. */}
        <View pointerEvents={isOpen ? 'none' : 'auto'}>{children}</View>
      </Swipeable>
    </View>
  );
}

interface ActionsProps {
  progress: SharedValue<number>;
  width: number;
  fadeRange: readonly [number, number];
  children: ReactNode;
}

function Actions({ progress, width, fadeRange, children }: ActionsProps) {
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [...fadeRange], [0, 1], Extrapolation.CLAMP),
  }));
  return <Animated.View style={[{ width }, fading]}>{children}</Animated.View>;
}

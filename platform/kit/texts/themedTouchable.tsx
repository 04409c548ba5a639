/*
 * Makes press areas that take their looks from the theme. The props first pass through
 * `useInnerActions`, then the style is resolved, and one of three roots is drawn: a plain view
 * where there is no handler, native feedback where the theme gives it a background, or else an
 * area that dims. Each is handed to `drawInside` along with the resolved style.
 */
import type { ReactElement, Ref, RefAttributes } from 'react';
import {
  Animated,
  View as NativeView,
  TouchableNativeFeedback,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewProps,
} from 'react-native';
import {
  drawInside,
  growWithText,
  type StyleConnection,
  type Themed,
  useDrawnRoot,
  useResolvedStyle,
} from '../engine/kit';
import { getSpokenName } from './getSpokenName';
import { useInnerActions } from './useInnerActions';

export interface TouchableProps extends Themed<TouchableOpacityProps> {
  ref?: Ref<NativeView>;
}

type PlainProps = ViewProps & RefAttributes<NativeView>;
type DimmingProps = TouchableOpacityProps & RefAttributes<NativeView>;

/**
 * Made once at load: a new component type for each render would mount the area anew.
 */
const AnimatedTouchable = Animated.createAnimatedComponent(TouchableOpacity);
const ACTIVE_OPACITY = 0.8;

/**
 * `disabled` plays no part here: such an area with a handler is still drawn as a touchable, which
 * gets the flag with its props.
 */
const takesPresses = ({ onPress, onLongPress, onPressIn, onPressOut }: TouchableProps): boolean =>
  Boolean(onPress || onLongPress || onPressIn || onPressOut);

/** Makes a press area that draws itself with its own entry of the theme. */
export function themedTouchable(
  name: string,
  completeNames: StyleConnection['completeNames'],
  defaults: TouchableOpacityProps = {},
): (props: TouchableProps) => ReactElement {
  // `hitSlop` is a prop of the native views, not a style, so it is named here and handed over by
  // itself below.
  const connection: StyleConnection = {
    styleName: `trellik.ui.${name}`,
    completeNames,
    propKeys: ['hitSlop'],
    toNative: growWithText,
  };
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each press area, at load
  const ThemedTouchable = ({ style, styleName, ref, ...given }: TouchableProps) => {
    const props = useInnerActions(given);
    const resolved = useResolvedStyle(connection, styleName, style);
    const { touchableOpacity, touchableNativeFeedback, hitSlop } = resolved.style;
    const Plain = useDrawnRoot<PlainProps>(NativeView, Animated.View, resolved.animated);
    const Dimming = useDrawnRoot<DimmingProps>(
      TouchableOpacity,
      AnimatedTouchable,
      resolved.animated,
    );

    // This return has to stay below the hooks, as an area may gain or lose its handlers between
    // renders.
    if (!takesPresses(props)) {
      return drawInside(resolved, <Plain {...props} ref={ref} style={resolved.native} />);
    }
    // Read from `given`, whose children aren't wrapped in a context yet.
    const accessibilityLabel = getSpokenName(given);
    if (touchableNativeFeedback?.background) {
      // The feedback component draws no view of its own and takes a single child, so style, ref
      // and children go to the view inside.
      const { children, ...touch } = props;
      return drawInside(
        resolved,
        <TouchableNativeFeedback
          {...defaults}
          hitSlop={hitSlop}
          {...touch}
          accessibilityLabel={accessibilityLabel}
          background={touchableNativeFeedback.background}
        >
          <Plain ref={ref} style={resolved.native}>
            {children}
          </Plain>
        </TouchableNativeFeedback>,
      );
    }
    // Order matters: a `hitSlop` or opacity among the props wins over the theme's, while the
    // spoken name comes later and replaces a label even with undefined.
    return drawInside(
      resolved,
      <Dimming
        activeOpacity={touchableOpacity?.activeOpacity ?? ACTIVE_OPACITY}
        {...defaults}
        hitSlop={hitSlop}
        {...props}
        accessibilityLabel={accessibilityLabel}
        ref={ref}
        style={resolved.native}
      />,
    );
  };
  ThemedTouchable.displayName = name;
  return ThemedTouchable;
}

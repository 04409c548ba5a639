import {
  LinearGradient as Gradient,
  type LinearGradientProps as GradientProps,
} from 'expo-linear-gradient';
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';
import { type StyleConnection, type Themed, useDrawnRoot, useResolvedStyle } from '../engine/kit';

export interface LinearGradientProps extends Themed<ViewProps> {
  /** Two or more, from top to bottom. */
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread without them. */
  locations?: readonly number[] | null;
}

const connection: StyleConnection = { styleName: 'trellik.ui.LinearGradient' };

/** A change from colour to colour; touches go through it. */
export function LinearGradient({
  style,
  styleName,
  colors,
  locations,
  children,
  ...props
}: LinearGradientProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const Root = useDrawnRoot<ViewProps>(View, Animated.View, resolved.animated);
  return (
    <Root pointerEvents="none" {...props} style={resolved.native}>
      <Gradient
        colors={colors as GradientProps['colors']}
        locations={locations as GradientProps['locations']}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </Root>
  );
}

/*
 * Shows the system's activity indicator, with its colour and size taken from the theme unless the
 * caller gives them.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { type StyleConnection, type Themed, useResolvedStyle } from '../engine/kit';
import { describeIcon } from '../engine/kitDefaults';

export type SpinnerProps = Themed<ActivityIndicatorProps>;

/**
 * These two are props of the indicator and not styles, so they are read from resolved.style, while
 * resolved.native goes in as the style.
 */
const connection: StyleConnection = {
  styleName: 'trellik.ui.Spinner',
  propKeys: ['color', 'size'],
};

/** Says that something is on its way. */
export function Spinner({ style, styleName, color, size, ...props }: SpinnerProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  // Role and label stand before the spread, so a caller can replace them.
  return (
    <ActivityIndicator
      accessibilityRole="progressbar"
      accessibilityLabel={describeIcon('loading')}
      {...props}
      color={color ?? resolved.style.color}
      size={size ?? resolved.style.size}
      style={resolved.native}
    />
  );
}

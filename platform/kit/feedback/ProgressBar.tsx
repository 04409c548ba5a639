/*
 * Draws a track with a filled part inside it and reports the same share to screen readers as a
 * whole percentage. Colours given as props win over those of the resolved style, while the
 * resolved native style comes last on the track and so wins over the size and border props.
 */
import { type ColorValue, type DimensionValue, View } from 'react-native';
import { type KitProps, useResolvedStyle } from '../engine/kit';

export interface ProgressBarProps extends Omit<KitProps, 'children'> {
  /** From 0 to 1. */
  progress?: number | null;
  /** Null: as wide as the container. */
  width?: DimensionValue | null;
  height?: number;
  color?: ColorValue;
  unfilledColor?: ColorValue;
  /**
   * Rounds the track and the filled part alike.
   */
  borderRadius?: number;
  borderWidth?: number;
  borderColor?: ColorValue;
}

/**
 * The two colours are not properties of a view, so they are kept out of the native style and read
 * from `resolved.style` instead.
 */
const connection = {
  styleName: 'trellik.ui.ProgressBar',
  propKeys: ['color', 'unfilledColor'],
};

export function ProgressBar({
  progress,
  width,
  height = 8,
  color,
  unfilledColor,
  borderRadius = 0,
  borderWidth = 0,
  borderColor,
  style,
  styleName,
  testID,
}: ProgressBarProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  // Null, undefined and NaN become 0, and the rest is clamped: 1.4 gives 1. At 0.375 the fill is
  // 37.5% wide and is announced as 38 %.
  const filled = Math.min(Math.max(progress || 0, 0), 1);
  return (
    <View
      testID={testID}
      role="progressbar"
      aria-label={`${Math.round(filled * 100)} %`}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled * 100)}
      style={[
        { width: width ?? '100%', height, borderRadius, borderWidth, overflow: 'hidden' },
        borderColor != null && { borderColor },
        { backgroundColor: unfilledColor ?? resolved.style.unfilledColor },
        resolved.native,
      ]}
    >
      <View
        style={{
          width: `${filled * 100}%`,
          height: '100%',
          borderRadius,
          backgroundColor: color ?? resolved.style.color,
        }}
      />
    </View>
  );
}

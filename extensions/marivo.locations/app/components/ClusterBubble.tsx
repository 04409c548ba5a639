/*
 * Draws a map marker with a round bubble whose label and size follow from the number of places it
 * stands for. Two pure functions turn the count into text and measures, and the component puts
 * them together.
 */
import type { Coordinate } from '~/platform/kit';
import { PlatformMarker, Text, View } from '~/platform/kit';

interface Props {
  count: number;
  coordinate: Coordinate;
  /** The counts at which the label stops being exact. */
  steps: readonly number[];
  onPress?: () => void;
  color?: string;
  backgroundColor?: string;
}

/**
 * Takes the last step strictly below the count, so steps must ascend. With steps 10 and 50, a
 * count of 10 gives "10", 12 gives "10+" and 60 gives "50+".
 */
export function getClusterLabel(count: number, steps: readonly number[]): string {
  if (count < 2) return '1';
  const passed = steps.findLast((step) => step < count);
  return passed ? `${passed}+` : String(count);
}

/**
 * Grows by one percent per place until the caps hold: 50 places give side 45 and font 18, 100 give
 * side 60.
 */
export function getClusterSize(count: number) {
  const factor = 1 + Math.min(count, 999) / 100;
  const side = Math.floor(30 * factor);
  return {
    side: Math.min(side, 60),
    borderRadius: Math.floor(side / 2),
    fontSize: Math.min(Math.floor(12 * factor), 18),
  };
}

/** The places that stand too close together for markers of their own. */
export function ClusterBubble({
  count,
  coordinate,
  steps,
  onPress,
  color,
  backgroundColor,
}: Props) {
  const { side, borderRadius, fontSize } = getClusterSize(count);
  const circle = { width: side, height: side, borderRadius, borderWidth: 1, borderColor: color };
  return (
    <PlatformMarker coordinate={coordinate} onPress={onPress} tracksViewChanges={false}>
      <View styleName="center" style={{ ...circle, backgroundColor }}>
        <Text style={{ color, fontSize, lineHeight: fontSize + 4, fontWeight: '400' }}>
          {getClusterLabel(count, steps)}
        </Text>
      </View>
    </PlatformMarker>
  );
}

import { type Coordinate, PlatformMarker, Text, View } from '~/platform/kit';
import { getClusterLabel, getClusterSize } from '../../services/clusterBubbles';

interface Props {
  count: number;
  coordinate: Coordinate;
  /** The counts at which the label stops being exact. */
  steps: readonly number[];
  onPress?: () => void;
  color?: string;
  backgroundColor?: string;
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
    <PlatformMarker coordinate={coordinate} onPress={onPress} zIndex={1} tracksViewChanges={false}>
      <View styleName="center" style={{ ...circle, backgroundColor }}>
        <Text style={{ color, fontSize, lineHeight: fontSize + 4, fontWeight: '400' }}>
          {getClusterLabel(count, steps)}
        </Text>
      </View>
    </PlatformMarker>
  );
}

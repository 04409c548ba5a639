/*
 * Draws a map around one marker with up to two texts below it, all inside one touchable. The same
 * marker serves as the start of the region, as the only pin and as the selected one.
 */
import { InlineMap } from '~/extensions/trellik.application/app/components/InlineMap';
import type { MapMarker } from '~/extensions/trellik.application/app/components/MapViewBase';
import { Caption, connectStyle, type Style, Subtitle, Touchable, View } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  /**
   * Its fields are spread into the region first and `span` is laid over both deltas: a span of
   * 0.02 gives 0.02 degrees in each direction.
   */
  marker: MapMarker;
  /** How much of the surroundings shows, in degrees. */
  span: number;
  title?: string | null;
  address?: string | null;
  onPress: () => void;
  style: Style;
}

/** A still map of one place, which a press makes a large one. */
export const MapSection = connectStyle(ext('MapSection'))(
  ({ marker, span, title, address, onPress, style }: Props) => (
    <Touchable onPress={onPress} testID="mapSection">
      <InlineMap
        styleName="medium-tall"
        initialRegion={{ ...marker, latitudeDelta: span, longitudeDelta: span }}
        markers={[marker]}
        selectedMarker={marker}
      />
      {title || address ? (
        <View style={style.texts}>
          {title ? <Subtitle numberOfLines={1}>{title}</Subtitle> : null}
          {address ? <Caption numberOfLines={2}>{address}</Caption> : null}
        </View>
      ) : null}
    </Touchable>
  ),
);

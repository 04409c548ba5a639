/*
 * Draws a place as a row with logo, name, address and distance, and leaves the press to its
 * caller.
 */
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import {
  Caption,
  Divider,
  hasLargeText,
  Row,
  SoftHyphens,
  Subtitle,
  Touchable,
  View,
} from '~/platform/kit';
import { formatDistance } from '../services/formatDistance';
import type { Place } from '../state/types';
import { PlaceLogo } from './PlaceLogo';

interface Props {
  place: Place;
  onPress: () => void;
}

/** A place in the list that belongs to a map. */
export const PlaceListItem = ({ place, onPress }: Props) => {
  // Built once and placed in one of two spots: beside the text as a rule, below the address when
  // the text is large.
  const distance = <Caption>{formatDistance(place.distance)}</Caption>;
  const isDistanceBelow = hasLargeText();
  // With accessible={false} the touchable doesn't merge its children into one accessibility
  // element, so the texts and the view with the testID can be reached by themselves.
  return (
    <Touchable onPress={onPress} accessible={false}>
      <Row>
        <PlaceLogo logo={place.logo} size={50} />
        <View styleName="vertical" testID={`locations.listItem${place.id}`}>
          <Subtitle>
            <SoftHyphens>{place.name ?? ''}</SoftHyphens>
          </Subtitle>
          <Caption>{getFormattedAddress(place.address)}</Caption>
          {isDistanceBelow ? distance : null}
        </View>
        {isDistanceBelow ? null : distance}
      </Row>
      <Divider styleName="line" />
    </Touchable>
  );
};

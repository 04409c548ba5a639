/*
 * Swaps the photo view of each place for an icon view and leaves search, map, featured places and
 * navigation bar to the parent list.
 */
import type { ReactNode } from 'react';
import { PlaceIconView } from '../components/PlaceIconView';
import { ext } from '../const';
import type { Place } from '../state/types';
import { connectPlacesList, PlacesList } from './PlacesList';

class PlacesListOfIcons extends PlacesList {
  /**
   * Passes `authenticated` on as well, so the view can tell whether a member is logged in.
   */
  override renderPlace(place: Place): ReactNode {
    const { authenticated, navigation, style } = this.props;
    return (
      <PlaceIconView
        badgeStyle={style.badge}
        place={place}
        authenticated={authenticated}
        renderSelectedMarkerView={this.renderSelectedMarkerView}
        navigation={navigation}
      />
    );
  }
}

/** The client's places with the member's points and the rewards of each. */
export const PlacesListWithIcons = connectPlacesList(PlacesListOfIcons, ext('PlacesListWithIcons'));

/*
 * Lists the favourite places and lets the member switch to a map of them. The mapView state
 * decides both what renderList draws and which way the header button points, so the header is set
 * again after each update. The two exported lists differ only in their row.
 */
import type { ComponentType } from 'react';
import { drawMapToggle } from '~/extensions/trellik.cms/app/components/drawMapToggle';
import {
  FavoritesListScreen,
  type FavoritesListScreenProps,
  type FavoritesListScreenState,
} from '~/extensions/trellik.favorites/app/screens/FavoritesListScreen';
import { animateLayout } from '~/extensions/trellik.layouts/app/services/animateLayout';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import { MapList } from '../components/MapList';
import { PlaceIconView, PlacePhotoView, type PlaceViewProps } from '../components/placeViews';
import { PLACES_SCHEMA } from '../const';
import type { PlaceItem } from '../state/types';

interface State extends FavoritesListScreenState {
  mapView: boolean;
}

const createFavoritesList = (PlaceView: ComponentType<PlaceViewProps>) =>
  class extends FavoritesListScreen<FavoritesListScreenProps, State> {
    constructor(props: FavoritesListScreenProps) {
      super(props);
      this.state = { schema: PLACES_SCHEMA, mapView: false };
    }

    override componentDidMount() {
      super.componentDidMount();
      this.updateHeader();
    }

    override componentDidUpdate() {
      this.updateHeader();
      // The last place has gone while the map was shown.
      if (this.state.mapView && this.props.favorites.length === 0) {
        // Without this the map would come back by itself with the next favourite. The update that
        // follows finds mapView false, so it doesn't repeat.
        this.setState({ mapView: false });
      }
    }

    updateHeader() {
      const { title } = getRouteParams(this.props);
      const hasFavorites = this.props.favorites.length > 0;
      // The title is set only if the route brings one. headerRight is passed even when undefined,
      // which takes the button away once the list is empty.
      this.props.navigation.setOptions({
        ...(title && { title }),
        headerRight: hasFavorites
          ? drawMapToggle(this.state.mapView, this.toggleMapView)
          : undefined,
      });
    }

    toggleMapView() {
      // Comes before the state change, so that the layout it leads to is animated.
      animateLayout();
      this.setState(({ mapView }) => ({ mapView: !mapView }));
    }

    override renderFavorite(place: PlaceItem) {
      return <PlaceView place={place} />;
    }

    override renderList(favorites: PlaceItem[]) {
      // An empty list goes to the parent class even while mapView is still true, as the state is
      // reset only after this render.
      const isMap = this.state.mapView && favorites.length > 0;
      return isMap ? <MapList places={favorites} /> : super.renderList(favorites);
    }
  };

export const FavoritesList = createFavoritesList(PlacePhotoView);
export const FavoritesListWithIcons = createFavoritesList(PlaceIconView);

/*
 * Adds a map view to the CMS list: one flag in the state decides both the header button's look and
 * whether the places go to the map or to the inherited list.
 */
import { drawMapToggle } from '~/extensions/trellik.cms/app/components/drawMapToggle';
import {
  CmsListScreen,
  type CmsListScreenProps,
  type CmsListScreenState,
} from '~/extensions/trellik.cms/app/screens/CmsListScreen';
import { MapList } from '../components/MapList';
import { PLACES_SCHEMA } from '../const';
import type { PlaceItem } from '../state/types';

interface Props extends CmsListScreenProps {
  data: PlaceItem[];
}

interface State extends CmsListScreenState {
  mapView: boolean;
}

/** Base of the lists of places, which also stand on a map. */
export class PlacesBaseScreen extends CmsListScreen<Props, State> {
  constructor(props: Props) {
    super(props);
    // Spreading keeps what the base constructor put into the state.
    this.state = { ...this.state, schema: PLACES_SCHEMA, mapView: false };
  }

  toggleMapView() {
    // Works on the latest state, so two quick presses cancel out.
    this.setState(({ mapView }) => ({ mapView: !mapView }));
  }

  override getNavBarProps() {
    return {
      ...super.getNavBarProps(),
      headerRight: drawMapToggle(this.state.mapView, this.toggleMapView),
    };
  }

  override renderList(data: PlaceItem[]) {
    return this.state.mapView ? <MapList places={data} /> : super.renderList(data);
  }
}

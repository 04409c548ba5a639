import { ext as cms } from '~/extensions/trellik.cms/app/const';
import {
  CmsListScreen,
  type CmsListScreenProps,
  type CmsListScreenState,
} from '~/extensions/trellik.cms/app/screens/CmsListScreen';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { HeaderButtonProps } from '~/extensions/trellik.navigation/app/components/HeaderIconButton';
import { HeaderTextButton } from '~/extensions/trellik.navigation/app/components/HeaderTextButton';
import { MapList } from '../components/MapList';
import { PLACES_SCHEMA } from '../const';
import type { PlaceItem } from '../state/types';

/** Draws the header's button that changes between the list and the map. */
export const drawMapToggle = (isMap: boolean, toggle: () => void) => (props: HeaderButtonProps) => (
  <HeaderTextButton
    {...props}
    title={I18n.t(cms(isMap ? 'navBarListViewButton' : 'navBarMapViewButton'))}
    onPress={toggle}
  />
);

interface State extends CmsListScreenState {
  mapView: boolean;
}

/** Base of the lists of places, which also stand on a map. */
export class PlacesBaseScreen extends CmsListScreen<CmsListScreenProps, State> {
  constructor(props: CmsListScreenProps) {
    super(props);
    this.state = { ...this.state, schema: PLACES_SCHEMA, mapView: false };
  }

  toggleMapView() {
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

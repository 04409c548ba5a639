/*
 * Puts a map button in a header and opens the places in a full-screen modal, as a map or as a
 * list. The state that the modal's screen works on is kept here: map or list, the selected place,
 * the search, and whether the list was reached through the map's search box. The screen asks for
 * changes through toggleMapView and onSearch. As the state sits with the button, closing the modal
 * doesn't reset it.
 */
import { useState } from 'react';
import { FullScreenModalWrapper } from '~/extensions/marivo.pelnova/app/components/FullScreenModalWrapper';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import { Button, connectStyle, type Style, Text } from '~/platform/kit';
import { ext } from '../../const';
import { MaterialPlacesListScreen } from '../../screens/MaterialPlacesListScreen';
import type { ToggleMapView } from '../../screens/PlacesRequests';
import type { Place } from '../../state/types';
import { MapToggle } from './MapToggle';

interface Props {
  /** Its title and settings are the list's. */
  shortcut: Partial<Shortcut>;
  styleName?: string;
  /** Of the screen whose header holds the button. */
  navigation?: Navigation;
  style: Style;
}

function MapButton({ shortcut, styleName = 'tight', navigation, style }: Props) {
  const [isModalVisible, setModalVisible] = useState(false);
  const [mapView, setMapView] = useState(true);
  const [navigationFromMapSearch, setFromMapSearch] = useState(false);
  const [selectedPlace, setSelectedPlace] = useState<Place>();
  // The same list may be open in another layer, with another search.
  const [search, setSearch] = useState('');
  // Kept in state so that the screen gets the same route object at every render; it holds the
  // shortcut of the first one.
  const [route] = useState(() => ({ params: { shortcut, screenId: 'map_navbar' } }));

  // A change that comes from the search box keeps the selected place. Any other replaces it, or
  // clears it if no place is given.
  const toggleMapView: ToggleMapView = ({ source, place } = {}) => {
    setMapView(!mapView);
    setFromMapSearch(source === 'mapSearch');
    if (source !== 'mapSearch') setSelectedPlace(place);
  };
  // Steps back before it closes. After a focus on the map's search box, mapView is false and
  // navigationFromMapSearch is true, so the first close returns to the map and resets the flag;
  // the next one hides the modal.
  const close = () => {
    if (navigationFromMapSearch) toggleMapView();
    else setModalVisible(false);
  };
  // The arrow function drops the press event, which toggleMapView would otherwise take for a
  // change with a source and a place.
  const switchButton = (
    <MapToggle
      isMap={mapView}
      onPress={() => toggleMapView()}
      testID="mapModal.toggle"
      style={style.buttonText}
    />
  );
  // While the list serves the map's search, the modal shows a back icon and no switch, so its
  // header offers just the one way back to the map.
  return (
    <>
      <Button
        styleName={`clear stacked ${styleName}`}
        onPress={() => setModalVisible(true)}
        testID="header.map"
      >
        <PelnaIcon iconName="map_navbar" defaultIcon="pin" color={style.navButtonText?.color} />
        <Text style={style.navButtonText}>{I18n.t(ext('navigationBarItem.label'))}</Text>
      </Button>
      <FullScreenModalWrapper
        isModalVisible={isModalVisible}
        closeModal={close}
        navBarTitle={I18n.t(ext('mapNavigationBarItem.navBarTitle'))}
        closeIcon={navigationFromMapSearch ? 'back' : 'close'}
        rightComponent={navigationFromMapSearch ? null : switchButton}
      >
        <MaterialPlacesListScreen
          isVisible={isModalVisible}
          mapView={mapView}
          route={route}
          navigationFromMapSearch={navigationFromMapSearch}
          selectedPlace={selectedPlace}
          search={search}
          onSearch={setSearch}
          title={shortcut.title}
          toggleMapView={toggleMapView}
          navigation={navigation}
        />
      </FullScreenModalWrapper>
    </>
  );
}

/** Opens the client's shops over any screen. */
export const MapNavigationBarItem = connectStyle(ext('MapNavigationBarItem'))(MapButton);

/*
 * Shows places through the inherited content renderer, as a map or a list depending on the
 * `mapView` prop, with a search box above the list. A tap on a row either goes back to the
 * surrounding map with that place or stores it as `selectedPlace`, which feeds the sheet over the
 * list. Closing the sheet clears that state and so allows the next one to open. The exported
 * screen gets its list props and the stored places from Redux, and the latter serve the cards for
 * map markers.
 */
import type { ReactNode } from 'react';
import { connect } from 'react-redux';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { connectStyle, Divider, Icon, Row, Screen, Subtitle, Text, View } from '~/platform/kit';
import type { StoredRecord } from '~/platform/resource-store';
import { CurrentLocation } from '../components/CurrentLocation';
import { MaterialPlaceDetailsView } from '../components/MaterialPlaceDetailsView';
import { PlaceListItem } from '../components/PlaceListItem';
import { SearchBox } from '../components/SearchBox';
import { ext } from '../const';
import { getPlacesCollections, getStoredPlaces } from '../state/selectors';
import type { Place } from '../state/types';
import { CmsListScreen } from './CmsListScreen';
import type { PlacesProps, PlacesState } from './PlacesRequests';

interface Props extends PlacesProps {
  /** Of the modal around it; without one, it is a screen. */
  isVisible?: boolean;
  mapView?: boolean;
  /** The list stands in for the map while the member searches there. */
  navigationFromMapSearch?: boolean;
  /** The stored places by id. */
  places: Record<string, StoredRecord>;
}

interface State extends PlacesState {
  /** The place whose sheet lies over the list. */
  selectedPlace: Place | null;
}

const UNDER_SEARCH_BOX = { marginTop: 75 };

/** The client's places on a map or in a list, with a sheet for one of them. */
class MaterialPlacesList extends CmsListScreen<Props, State> {
  constructor(props: Props) {
    super(props);
    // Spreads the state set by the parent constructor, because a plain assignment would drop
    // `searchText` and `showSearchField`.
    this.state = { ...this.state, selectedPlace: null };
  }

  override componentDidUpdate(previous: Props, previousState: State) {
    super.componentDidUpdate(previous, previousState);
    // True just on the change from visible to hidden. Outside a modal `isVisible` is undefined
    // both before and after, so the search is left alone.
    const isHidden = previous.isVisible && !this.props.isVisible;
    if (isHidden && this.state.searchText) this.onHandleText('');
  }

  openPlaceDetailsView(place: Place) {
    const { navigationFromMapSearch, toggleMapView } = this.props;
    // Coming from the map search, the place is handed to the map and no sheet opens. Otherwise a
    // tap counts only while no sheet is open, so a quick second tap can't swap the place under it.
    if (navigationFromMapSearch) toggleMapView?.({ place });
    else if (!this.state.selectedPlace) this.setState({ selectedPlace: place });
  }

  handlePlaceDetailsViewClosing = () => this.setState({ selectedPlace: null });

  renderRow(place: Place): ReactNode {
    return <PlaceListItem place={place} onPress={() => this.openPlaceDetailsView(place)} />;
  }

  renderSearchBox(): ReactNode {
    return (
      <SearchBox
        value={this.state.searchText}
        onChangeText={this.onHandleText}
        onClear={() => this.onHandleText('')}
        autoFocus={this.props.navigationFromMapSearch}
        style={this.props.style}
      />
    );
  }

  renderListPlaceholderView() {
    if (this.hasFailed()) return <View>{this.renderPlaceholderView()}</View>;
    const kind = this.state.searchText ? 'noResults' : 'noContent';
    // With "abc" in the field the texts are `preview.noResultsErrorTitle` and
    // `preview.noResultsFoundMessage`; with nothing typed they are `preview.noContentErrorTitle`
    // and `preview.noContentErrorMessage`. A failed load has already returned above, so it isn't
    // reported as an empty result.
    const message = this.state.searchText ? 'noResultsFoundMessage' : 'noContentErrorMessage';
    return (
      <Row>
        <Icon name="about" />
        <View styleName="vertical">
          <Subtitle>{I18n.t(ext(`preview.${kind}ErrorTitle`))}</Subtitle>
          <Text>{I18n.t(ext(`preview.${message}`))}</Text>
        </View>
      </Row>
    );
  }

  renderData(): ReactNode {
    return (
      <>
        {this.renderSearchBox()}
        {this.renderLocationsList({
          style: UNDER_SEARCH_BOX,
          ListHeaderComponent: <View style={{ height: 30 }} />,
          ListEmptyComponent: this.renderListPlaceholderView(),
        })}
        <MaterialPlaceDetailsView
          showInList
          place={this.state.selectedPlace}
          onClose={this.handlePlaceDetailsViewClosing}
        />
      </>
    );
  }

  renderSelectedMarkerView(placeId: string): ReactNode {
    const record = this.props.places[placeId];
    // Stored records keep their fields under `attributes`, so the id is added to make a `Place`.
    // An unknown id passes undefined on as the place.
    return <MaterialPlaceDetailsView place={record && { ...record.attributes, id: placeId }} />;
  }

  override render() {
    return (
      <Screen testID="screen.materialPlacesList">
        <Divider styleName="line" />
        {this.renderContent({ mapView: this.props.mapView, renderSearchBox: true })}
      </Screen>
    );
  }
}

const mapPlacesToProps = CmsListScreen.createMapStateToProps(getPlacesCollections);

/**
 * `places` comes after the spread, so it wins over a key of that name from the shared mapping.
 */
export const MaterialPlacesListScreen = connect(
  (state: unknown, ownProps: object) => ({
    ...mapPlacesToProps(state, ownProps),
    places: getStoredPlaces(state),
  }),
  CmsListScreen.createMapDispatchToProps(),
)(connectStyle(ext('MaterialPlacesListScreen'))(CurrentLocation(MaterialPlacesList)));

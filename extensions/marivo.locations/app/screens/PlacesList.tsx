/*
 * Shows places as a list or on a map, with search, filter or category choice and a block of
 * featured places inside the list. Whether the map or the search field is open lives in this
 * component's state, while the buttons that switch them are drawn in the navigation bar. The bar
 * therefore has to be given new options when that state changes. Rows pass through `renderRow`,
 * which adds the featured block where it belongs, and `renderPlace`, which subclasses replace to
 * change the look of a place. `connectPlacesList` turns the class or a subclass into a screen with
 * store data, theme and position.
 */
import type { ReactNode } from 'react';
import { connect } from 'react-redux';
import { getPelnaSettings, isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { GenericNavigationBarItem } from '~/extensions/marivo.pelnova/app/components/GenericNavigationBarItem';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { animateLayout } from '~/extensions/trellik.layouts/app/services/animateLayout';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { Caption, connectStyle, Divider, Screen, SearchField, View } from '~/platform/kit';
import type { StoredRecord } from '~/platform/resource-store';
import { CurrentLocation } from '../components/CurrentLocation';
import { FeaturedPlaces } from '../components/FeaturedPlaces';
import { MapToggle } from '../components/map/MapToggle';
import { PlaceIconView } from '../components/PlaceIconView';
import { PlacePhotoView } from '../components/PlacePhotoView';
import { ext } from '../const';
import { getPlacesCollections, getStoredPlaces } from '../state/selectors';
import type { Place } from '../state/types';
import { CmsListScreen } from './CmsListScreen';
import type { PlacesProps, PlacesState } from './PlacesRequests';

interface Props extends PlacesProps {
  authenticated: boolean;
  /** The stored places by id. */
  places: Record<string, StoredRecord>;
  /**
   * Typed as unknown because the value comes from settings; `renderExplanation` checks that it is
   * a string before use.
   */
  locationsExtensionSettings?: { places_list_screen_explanation?: unknown };
}

interface State extends PlacesState {
  mapView: boolean;
}

/** The client's places with their pictures, or on a map. */
export class PlacesList extends CmsListScreen<Props, State> {
  constructor(props: Props) {
    super(props);
    // Extends the parent's initial state; assigning `mapView` alone would lose the search fields.
    this.state = { ...this.state, mapView: false };
  }

  override componentDidMount() {
    super.componentDidMount();
    // The bar's buttons depend on props and state of this instance, so they can be set only once
    // it exists.
    this.props.navigation.setOptions(this.getNavBarProps());
  }

  override componentDidUpdate(previous: Props, previousState: State) {
    super.componentDidUpdate(previous, previousState);
    const { mapView, showSearchField } = this.state;
    // The bar is drawn outside this component's own render, so a change of state here doesn't
    // redraw it. The test limits new options to changes that the buttons show: the map, the search
    // field and the style.
    if (
      mapView !== previousState.mapView ||
      showSearchField !== previousState.showSearchField ||
      this.props.style !== previous.style
    ) {
      this.props.navigation.setOptions(this.getNavBarProps());
    }
  }

  toggleMapView = () => {
    animateLayout();
    // The updater form flips the value that is current when React applies it, so two quick taps
    // end where they began.
    this.setState(({ mapView }) => ({ mapView: !mapView }));
  };

  toggleSearchField = () =>
    this.setState(({ showSearchField }) => ({ showSearchField: !showSearchField }));

  getNavBarProps(): object {
    const { enableSearch, searchPosition } = this.props;
    // The left and right positions exclude each other, so the search button appears on one side at
    // most.
    const hasSearchLeft = enableSearch === 'yes' && searchPosition === 'left';
    return {
      headerRight: () => this.renderRightNavBarComponent(),
      ...(hasSearchLeft && {
        // Reads the state when the bar draws it, and gives null on the map, where the search
        // button has no place. For a search on the right this key is missing altogether, as
        // spreading false adds nothing.
        headerLeftAddition: () => (this.state.mapView ? null : this.renderSearchComponent()),
      }),
    };
  }

  renderSearchComponent(): ReactNode {
    // One button both opens and closes the field, so its icon shows what the next tap will do.
    const icon = this.state.showSearchField ? 'close' : 'search';
    return (
      <GenericNavigationBarItem
        nodeName="IconNode"
        styleName="tight"
        iconName={icon}
        iconRestProps={{ defaultIcon: icon }}
        action={{ handler: this.toggleSearchField }}
        testID="locations.search"
      />
    );
  }

  renderRightNavBarComponent(): ReactNode {
    const { enableSearch, searchPosition, showMapView, style } = this.props;
    const { mapView } = this.state;
    // With search enabled on the right and `showMapView` set to "yes", the list shows both
    // buttons; once the map is open only the toggle is left, which leads back.
    const hasSearch = enableSearch === 'yes' && searchPosition === 'right' && !mapView;
    return (
      <View styleName="container">
        {hasSearch ? this.renderSearchComponent() : null}
        {showMapView === 'yes' ? (
          <MapToggle
            isMap={mapView}
            onPress={this.toggleMapView}
            testID="locations.toggleMap"
            style={style.navBarText}
          />
        ) : null}
      </View>
    );
  }

  renderSearchField(): ReactNode {
    return (
      <SearchField
        autoFocus
        placeholder={I18n.t(ext('navBarSearchPlaceholder'))}
        value={this.state.searchText}
        onChangeText={this.onHandleText}
        onClear={this.onCancel}
        style={this.props.style.searchField}
        testID="locations.searchField"
      />
    );
  }

  /** The view of one place, without what may stand above it. */
  renderPlace(place: Place): ReactNode {
    // The marker renderer is passed on so that a map opened from this place can draw the same
    // card.
    return (
      <PlacePhotoView
        place={place}
        renderSelectedMarkerView={this.renderSelectedMarkerView}
        navigation={this.props.navigation}
      />
    );
  }

  renderRow(place: Place, index: number): ReactNode {
    const row = this.renderPlace(place);
    // The featured block is part of one row's content, so it scrolls with the list. The inherited
    // `isFeaturedPlacesRow` decides which index carries it.
    return this.isFeaturedPlacesRow(index) ? this.renderFeaturedPlaces(row) : row;
  }

  renderFeaturedPlaces(row: ReactNode): ReactNode {
    const { featuredData, swiperHeight, navigation } = this.props;
    // During a search the row stands alone, so featured places that don't match the text aren't
    // mixed into the results.
    if (featuredData.length === 0 || this.state.searchText) return row;
    return (
      <>
        <FeaturedPlaces
          places={featuredData}
          height={Number(swiperHeight)}
          navigation={navigation}
        />
        {row}
      </>
    );
  }

  renderData(): ReactNode {
    // The explanation is the list's header and scrolls away with the places.
    return this.renderLocationsList({ ListHeaderComponent: this.renderExplanation() });
  }

  renderExplanation() {
    const text = this.props.locationsExtensionSettings?.places_list_screen_explanation;
    if (typeof text !== 'string') return null;
    return (
      <View>
        <Caption styleName="bold md-gutter-horizontal md-gutter-top">
          {I18n.t(ext('placesList.placesCaption'))}
        </Caption>
        <View style={{ paddingHorizontal: 15, paddingBottom: 10 }}>
          <PelnaHtml styleName="no-gutter" html={text} />
        </View>
        <Divider styleName="line" />
      </View>
    );
  }

  renderSelectedMarkerView(placeId: string): ReactNode {
    const { places, navigation, style } = this.props;
    const record = places[placeId];
    // A marker's id may have no stored record, and then no card is drawn. Otherwise the id is
    // joined to the record's attributes, after them, so that it wins over an `id` there.
    if (!record) return null;
    return (
      <PlaceIconView
        badgeStyle={style.badge}
        place={{ ...record.attributes, id: placeId }}
        renderSelectedMarkerView={this.renderSelectedMarkerView}
        navigation={navigation}
      />
    );
  }

  override render() {
    return (
      <Screen style={this.props.style.screen} testID="screen.placesList">
        {this.state.showSearchField ? this.renderSearchField() : null}
        {this.isFilterEnabled()
          ? this.renderGenericFilter()
          : this.renderCategoriesDropDown('horizontal')}
        {this.renderContent({ mapView: this.state.mapView })}
      </Screen>
    );
  }
}

/**
 * Built once for the module and shared by every screen that `connectPlacesList` makes.
 */
const mapPlacesToProps = CmsListScreen.createMapStateToProps(getPlacesCollections);

/**
 * The list's own mapping is spread first, so the keys below replace any of the same name.
 */
const mapStateToProps = (state: unknown, ownProps: object) => ({
  ...mapPlacesToProps(state, ownProps),
  authenticated: isAuthenticated(state),
  places: getStoredPlaces(state),
  locationsExtensionSettings: getPelnaSettings(state, 'locations'),
});

/** Makes a screen of a list of places. */
export const connectPlacesList = (List: ScreenComponent, styleName: string): ScreenComponent =>
  connect(
    mapStateToProps,
    CmsListScreen.createMapDispatchToProps(),
  )(connectStyle(styleName)(CurrentLocation(List)));

/**
 * The plain version with photos; other looks pass a subclass and their own style name to the same
 * function.
 */
export const PlacesListScreen = connectPlacesList(PlacesList, ext('PlacesList'));

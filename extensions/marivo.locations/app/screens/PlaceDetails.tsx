/*
 * Draws the details of one place and connects such layouts to the store. The inherited loader
 * keeps the place and the load status in state; `render` picks a message, the details, a loading
 * screen or a retry view from them. `renderPlaceDetails` puts the page together from small render
 * methods that take the place as an argument, so a derived layout can reorder or replace them one
 * by one. Pieces whose data is missing, such as the picture, the RSVP button or the description,
 * give null, and callers needn't check first.
 */
import type { ReactNode } from 'react';
import { connect, useSelector } from 'react-redux';
import {
  getPelnaSettings,
  getUser,
  isAuthenticated,
} from '~/extensions/marivo.auth/app/state/selectors';
import { BountyList } from '~/extensions/marivo.loyalty/app/rewards/lists/BountyList';
import { useReloadAfterLogin } from '~/extensions/marivo.loyalty/app/rewards/lists/useReloadAfterLogin';
import { fetchShopBounties } from '~/extensions/marivo.loyalty/app/state/actions';
import { getFetchedShopBounties } from '~/extensions/marivo.loyalty/app/state/selectors';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { SectionHeader } from '~/extensions/trellik.layouts/app/components/SectionHeader';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import { openURL as openLink } from '~/platform/device/links';
import {
  Button,
  Caption,
  connectStyle,
  Divider,
  EmptyStateView,
  Image,
  Screen,
  ScrollView,
  Text,
  Tile,
  Title,
  View,
} from '~/platform/kit';
import { ContactRow } from '../components/ContactRow';
import { PlaceMap } from '../components/map/PlaceMap';
import { OpeningHours } from '../components/OpeningHours';
import { ext } from '../const';
import { openMapLink } from '../services/openMapLink';
import type { Place } from '../state/types';
import { type PlaceDetailsProps, PlaceLoader } from './PlaceLoader';

/** One place with everything the directory knows about it. Layouts derive from it. */
export class PlaceDetails<
  Props extends PlaceDetailsProps = PlaceDetailsProps,
> extends PlaceLoader<Props> {
  openMapScreen = (place: Place) => {
    const { renderSelectedMarkerView } = this.props;
    // The card renderer travels along in the route parameters, so the map screen can draw the same
    // card as the screen that led here.
    navigateTo(ext('SinglePlaceMap'), { place, renderSelectedMarkerView });
  };

  renderLeadImage({ image }: Place, size = 'large-square'): ReactNode {
    return image ? (
      <Image source={{ uri: image }} styleName={`${size} placeholder`} animationName="hero" />
    ) : null;
  }

  /**
   * The place's name goes to `openURL` as second argument, next to the link.
   */
  renderButtons({ rsvpLink, name }: Place): ReactNode {
    return rsvpLink ? (
      <View styleName="horizontal h-center md-gutter">
        <Button onPress={() => openURL(rsvpLink, name)}>
          <Text>{I18n.t(ext('rsvpButton'))}</Text>
        </Button>
      </View>
    ) : null;
  }

  renderTitle({ name = '', address }: Place): ReactNode {
    return (
      <>
        <Tile styleName="md-gutter">
          <Title>{name.toUpperCase()}</Title>
          <Caption>{getFormattedAddress(address)}</Caption>
        </Tile>
        <Divider styleName="line" />
      </>
    );
  }

  renderDescription({ description }: Place): ReactNode {
    return description ? (
      <View style={{ backgroundColor: this.props.style.backgroundColor }}>
        <PelnaHtml html={description} />
        <Divider styleName="line" />
      </View>
    ) : null;
  }

  renderBounties({ id }: Place): ReactNode {
    // Both the extension setting and an id are needed, since the id keys the request as well as
    // the selector below.
    if (!this.showsBounties || !id) return null;
    return (
      <BountyList
        shopId={id}
        fetchBounties={() => fetchShopBounties(id)}
        getBounties={(state) => getFetchedShopBounties(state, id)}
        renderListHeaderComponent={<BountiesHeader shopId={id} />}
      />
    );
  }

  renderOpeningHours({ opening_hours }: Place): ReactNode {
    // Spreading undefined is allowed in JSX, so a place without hours gives the component no props
    // and doesn't throw.
    return <OpeningHours {...opening_hours} />;
  }

  renderInlineMap(place: Place): ReactNode {
    return <PlaceMap place={place} onPress={() => this.openMapScreen(place)} />;
  }

  renderDisclosureButtons(place: Place): ReactNode {
    // The contact fields are optional; each row gets its raw value next to a handler that builds
    // the link from it when pressed. A phone value of 555 opens `tel:555`, for instance.
    const { homepage, address, email, phone_number: phone } = place;
    const valueStyle = this.props.style.disclosureButtonText;
    return (
      <>
        <ContactRow
          icon="web"
          label={I18n.t(ext('websiteButton'))}
          value={homepage}
          onPress={() => openURL(homepage!)}
          valueStyle={valueStyle}
          testID="item.website"
        />
        <ContactRow
          icon="pin"
          label={I18n.t(ext('directionsButton'))}
          value={getFormattedAddress(address)}
          onPress={() => openMapLink(place)}
          valueStyle={valueStyle}
          testID="item.location"
        />
        <ContactRow
          icon="email"
          label={I18n.t(ext('emailButton'))}
          value={email}
          onPress={() => openLink(`mailto:${email}`)}
          valueStyle={valueStyle}
          testID="item.email"
        />
        <ContactRow
          icon="call"
          label={I18n.t(ext('phoneButton'))}
          value={phone}
          onPress={() => openLink(`tel:${phone}`)}
          valueStyle={valueStyle}
          testID="item.phone"
        />
      </>
    );
  }

  /**
   * The default order of the page. Derived layouts override this method and call the same pieces,
   * so a change to one piece shows in each layout that hasn't replaced it.
   */
  renderPlaceDetails(place: Place): ReactNode {
    return (
      <Screen styleName="paper">
        <ScrollView>
          {this.renderLeadImage(place)}
          {this.renderButtons(place)}
          {this.renderTitle(place)}
          {this.renderDescription(place)}
          {this.renderBounties(place)}
          {this.renderOpeningHours(place)}
          {this.renderInlineMap(place)}
          {this.renderDisclosureButtons(place)}
        </ScrollView>
      </Screen>
    );
  }

  override render(): ReactNode {
    const { errorMessage, problem, isLoading, place } = this.state;
    // The order of these checks matters. A configuration message comes first, and a place shows
    // only once loading has ended. On the first render there is no place, no problem and
    // `isLoading` is still false, so the loading screen appears and not the retry view.
    if (errorMessage) return <EmptyStateView icon="error" message={errorMessage} />;
    if (place && !isLoading) return this.renderPlaceDetails(place);
    if (!problem) return <LoadingScreen />;
    // After an error the message stays undefined, which leaves the wording to the view; an answer
    // without a place gets the "no content" text.
    const message = problem === 'error' ? undefined : I18n.t(ext('preview.noContentErrorMessage'));
    return <LoadFailedView message={message} onRetry={this.loadPlace} />;
  }
}

function BountiesHeader({ shopId }: { shopId: string }) {
  // Hooks must run on every render, so this stands before the early null. The header therefore
  // stays mounted with an empty list and can still reload the rewards after a login.
  useReloadAfterLogin(() => fetchShopBounties(shopId));
  // Selects a boolean and not the list, so the header renders again for a store change only when
  // the list turns empty or stops being so.
  const isEmpty = useSelector((state) => getFetchedShopBounties(state, shopId).length === 0);
  return isEmpty ? null : <SectionHeader title={I18n.t(ext('placeDetails.bountyCaption'))} />;
}

/**
 * Route parameters are spread last and win over the store values above if they share a name. They
 * can bring `place`, `placeId` or `shortcut` to the loader.
 */
const mapStateToProps = (state: unknown, ownProps: object) => ({
  user: getUser(state),
  authenticated: isAuthenticated(state),
  locationsExtensionSettings: getPelnaSettings(state, 'locations'),
  ...getRouteParams(ownProps),
});

/** Makes a screen of a layout of the details. */
export const connectPlaceDetails = (Details: ScreenComponent, styleName: string): ScreenComponent =>
  connect(mapStateToProps, { fetchShopBounties })(connectStyle(styleName)(Details));

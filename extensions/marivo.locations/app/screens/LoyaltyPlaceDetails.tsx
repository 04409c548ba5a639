/*
 * Lays out one shop's details inside a loyalty view, reusing the map, hours and description pieces
 * of the general details screen. Loading is inherited too, but the update step is replaced, so a
 * place is looked for again for as long as none has been found. Contact details become plain icon
 * rows.
 */
import type { ReactNode } from 'react';
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import { openURL as openLink } from '~/platform/device/links';
import { Divider } from '~/platform/kit';
import { InfoRow } from '../components/InfoRow';
import { ShopLoyaltyView } from '../components/ShopLoyaltyView';
import { openMapLink } from '../services/openMapLink';
import type { Place } from '../state/types';
import { PlaceDetails } from './PlaceDetails';

/** A shop with the member's points and the rewards there. */
export class LoyaltyPlaceDetails extends PlaceDetails {
  /** The member's record, which may name the shop, can arrive after the screen. */
  override componentDidUpdate() {
    const { place, isLoading, problem } = this.state;
    // A missing shop id sets only `errorMessage`, which is left out of this test so that a later
    // user record starts another try. Repeating the same message changes no state in a
    // PureComponent, so this can't loop.
    if (!this.props.place && !place && !isLoading && !problem) this.loadPlace();
  }

  override renderDisclosureButtons(place: Place): ReactNode {
    const { homepage, address, email, phone_number: phone } = place;
    const rows = [
      { icon: 'address', value: getFormattedAddress(address), onPress: () => openMapLink(place) },
      { icon: 'web', value: homepage, onPress: () => openURL(homepage!) },
      { icon: 'email', value: email, onPress: () => openLink(`mailto:${email}`) },
      { icon: 'call', value: phone, onPress: () => openLink(`tel:${phone}`) },
    ];
    const valueStyle = this.props.style.disclosureButtonText;
    // The icon doubles as the React key, so no two rows may share one.
    return rows.map((row) => <InfoRow key={row.icon} {...row} valueStyle={valueStyle} />);
  }

  override renderPlaceDetails(place: Place): ReactNode {
    return (
      <ShopLoyaltyView place={place} style={this.props.style}>
        {this.renderInlineMap(place)}
        {this.renderOpeningHours(place)}
        {this.renderDisclosureButtons(place)}
        {place.description ? <Divider styleName="line" /> : null}
        {this.renderDescription(place)}
      </ShopLoyaltyView>
    );
  }
}

/*
 * Arranges the inherited pieces of a place's details under a banner picture, with a centred title
 * and the opening hours and map below the rewards. Loading, errors and the pieces themselves come
 * from the parent class; just the title and the order differ.
 */
import type { ReactNode } from 'react';
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import { Caption, Screen, ScrollView, Title, View } from '~/platform/kit';
import type { Place } from '../state/types';
import { PlaceDetails } from './PlaceDetails';

/** The details under a picture of medium height. */
export class MediumPlaceDetails extends PlaceDetails {
  /**
   * Without an image nothing stands above the title, so it gets extra space at the top. The
   * caption is left out when the address formats to nothing.
   */
  override renderTitle({ name = '', address, image }: Place): ReactNode {
    const addressText = getFormattedAddress(address);
    return (
      <View styleName={`md-gutter ${image ? '' : 'lg-gutter-top'}`}>
        <Title styleName="h-center">{name.toUpperCase()}</Title>
        {addressText ? <Caption styleName="h-center">{addressText}</Caption> : null}
      </View>
    );
  }

  override renderPlaceDetails(place: Place): ReactNode {
    return (
      <Screen>
        <ScrollView>
          {this.renderLeadImage(place, 'large-banner')}
          <View style={this.props.style.container}>
            {this.renderTitle(place)}
            {this.renderButtons(place)}
            {this.renderDescription(place)}
            {this.renderBounties(place)}
            {this.renderOpeningHours(place)}
            {this.renderInlineMap(place)}
            {this.renderDisclosureButtons(place)}
          </View>
        </ScrollView>
      </Screen>
    );
  }
}

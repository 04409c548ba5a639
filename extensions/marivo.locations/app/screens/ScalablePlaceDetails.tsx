/*
 * Lays out the details of a place as one scrolling page by overriding three render methods of
 * `PlaceDetails`; the buttons, description, hours and map come from the inherited ones.
 */
import type { ReactNode } from 'react';
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import { Caption, Screen, ScrollView, Tile, Title } from '~/platform/kit';
import { WidePicture } from '../components/WidePicture';
import type { Place } from '../state/types';
import { PlaceDetails } from './PlaceDetails';

/** The details under a picture that keeps its proportions. */
export class ScalablePlaceDetails extends PlaceDetails {
  override renderLeadImage({ image }: Place): ReactNode {
    return image ? <WidePicture uri={image} /> : null;
  }

  /**
   * Without a picture the title is the topmost part, so it gets a gutter of its own. A place
   * without a name gives an empty title, as `toUpperCase` needs a string.
   */
  override renderTitle({ name = '', address, image }: Place): ReactNode {
    return (
      <Tile styleName={`text-centric ${image ? '' : 'xl-gutter-top'}`}>
        <Title numberOfLines={3} testID="placeDetails.title">
          {name.toUpperCase()}
        </Title>
        <Caption>{getFormattedAddress(address)}</Caption>
      </Tile>
    );
  }

  /**
   * The order of the calls is the order on the screen.
   */
  override renderPlaceDetails(place: Place): ReactNode {
    return (
      <Screen styleName="paper" testID="screen.placeDetails">
        <ScrollView>
          {this.renderLeadImage(place)}
          {this.renderTitle(place)}
          {this.renderButtons(place)}
          {this.renderDescription(place)}
          {this.renderOpeningHours(place)}
          {this.renderInlineMap(place)}
          {this.renderDisclosureButtons(place)}
        </ScrollView>
      </Screen>
    );
  }
}

/*
 * Makes the list screens for places by giving the shared base a way to draw a row. Two lists
 * differ only in their row view; the grid also pairs places up.
 */
import type { ComponentType } from 'react';
import { GridRow } from '~/platform/kit';
import {
  PlaceFullGridRowView,
  PlaceHalfGridRowView,
  PlaceIconView,
  PlacePhotoView,
  type PlaceViewProps,
} from '../components/placeViews';
import type { PlaceItem } from '../state/types';
import { PlacesBaseScreen } from './PlacesBaseScreen';

const createPlacesList = (PlaceView: ComponentType<PlaceViewProps>) =>
  class extends PlacesBaseScreen {
    override renderRow(place: PlaceItem) {
      return <PlaceView place={place} />;
    }
  };

export const PlacesList = createPlacesList(PlacePhotoView);
export const PlacesListWithIcons = createPlacesList(PlaceIconView);

/** Rows of one and of two places in turn. */
export class PlacesGridScreen extends PlacesBaseScreen {
  /**
   * Works in groups of five: one full row, then two pairs. A left place yields null and is drawn
   * by its right neighbour, unless it is the last. With seven places, index 0 is full, 2 draws 1
   * and 2, 4 draws 3 and 4, 5 is full and 6 stands alone.
   */
  override renderRow(place: PlaceItem, index: number) {
    const places = this.props.data;
    const position = index % 5;
    if (position === 0) return <PlaceFullGridRowView place={place} />;

    const isLeft = position % 2 === 1;
    if (isLeft && index < places.length - 1) return null;
    const pair = isLeft ? [place] : [places[index - 1], place];
    return (
      <GridRow columns={2} styleName="no-padding">
        {pair.map((item) => (
          <PlaceHalfGridRowView key={item.id} place={item} />
        ))}
      </GridRow>
    );
  }
}

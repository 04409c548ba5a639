import { type ComponentType, memo, type ReactNode } from 'react';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { openStack } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import type { AnyComponent } from '~/platform/app-builder';
import { ext } from '../const';
import type { Place } from '../state/types';

export interface OpenPlaceDetailsProps {
  place: Place;
  /** Of the screen that shows the place. */
  navigation: Navigation;
  /** Draws the card of a place on the map that the details lead to. */
  renderSelectedMarkerView?: (placeId: string) => ReactNode;
  /** Opens the details above everything else. */
  useGlobalStack?: boolean;
}

const drawNothing = () => null;

/** The details' own map shows places too, which must not open the details once more. */
const isAboveDetails = (navigation: Navigation) =>
  navigation
    .getState()
    .routes.some(({ name }: { name: string }) => name.toLowerCase().includes('placedetails'));

function openPlaceDetails({
  place,
  navigation,
  renderSelectedMarkerView = drawNothing,
  useGlobalStack = false,
}: OpenPlaceDetailsProps) {
  if (isAboveDetails(navigation)) return;
  const params = { title: place.name, place, renderSelectedMarkerView };
  if (useGlobalStack) openStack(NAV_APP_SCREENS_STACK, params, ext('PlaceDetails'));
  else navigateTo(ext('PlaceDetails'), params);
}

/** Gives a view of a place the press that opens its details. */
export function withOpenPlaceDetails<Props extends { place: Place }>(
  PlaceView: ComponentType<Props>,
  propertyName = 'onPress',
) {
  const View = PlaceView as AnyComponent;
  return memo((props: Omit<Props, 'onPress'> & OpenPlaceDetailsProps) => (
    <View {...props} {...{ [propertyName]: () => openPlaceDetails(props) }} />
  ));
}

/*
 * Builds a details screen around a given header, with the RSVP link, the description and a map
 * below it. The event comes whole from the route params, and the link and the map are left out if
 * it has no URL or no usable coordinates. The screen also sets its navigation bar, which depends
 * on the style setting and on the picture. A press on the map leads to SingleEventMapScreen with
 * the same marker.
 */
import { type ComponentType, useLayoutEffect } from 'react';
import { ext as cms } from '~/extensions/trellik.cms/app/const';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { DisclosureRow } from '~/extensions/trellik.layouts/app/components/DisclosureRow';
import { drawHeaderShareButton } from '~/extensions/trellik.layouts/app/components/drawHeaderShareButton';
import { HtmlSection } from '~/extensions/trellik.layouts/app/components/HtmlSection';
import { MapSection } from '~/extensions/trellik.layouts/app/components/MapSection';
import { readLocation } from '~/extensions/trellik.layouts/app/services/readLocation';
import { useBrightHeader } from '~/extensions/trellik.layouts/app/services/useBrightHeader';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { RouteParams, ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import { Divider, Screen, ScrollView } from '~/platform/kit';
import type { EventHeaderProps } from '../components/eventHeaders';
import { ext } from '../const';
import { hasEventLocation } from '../services/eventPlaces';
import type { EventItem } from '../state/types';

/**
 * A missing setting counts as not clear.
 */
const isNavigationBarClear = ({ screenSettings }: RouteParams) =>
  screenSettings?.navigationBarStyle === 'clear';

function getHeaderOptions(params: RouteParams & { event: EventItem }) {
  const { event, title = '' } = params;
  const { name, image, rsvpLink } = event;
  const share = drawHeaderShareButton({ title: name, url: rsvpLink });
  // Here the bar shows the event's name, and the share button is there even without an RSVP link.
  if (!isNavigationBarClear(params)) return { title: name, headerRight: share };
  // A clear bar is used only over a picture; without one the style is 'boxing'. Either way the
  // title is that of the route, empty if none was given, and sharing needs a link.
  return {
    ...composeNavigationStyles(image?.url ? ['clear', 'fade'] : ['boxing']),
    title,
    headerRight: rsvpLink ? share : undefined,
  };
}

/** Everything about an event below its header, which the variants draw. */
export const createEventDetailsScreen = (Header: ComponentType<EventHeaderProps>) =>
  function EventDetailsScreen(props: ScreenProps) {
    const { navigation } = props;
    const params = getRouteParams<{ event: EventItem }>(props);
    const { event } = params;
    const { name, rsvpLink, description, location } = event;
    // A layout effect applies the options before the screen is painted, so the header does not
    // visibly change. It runs again when navigation or params is another object.
    useLayoutEffect(() => navigation.setOptions(getHeaderOptions(params)), [navigation, params]);
    // Hooks must run on each render, so the condition goes in as an argument: true only for a
    // clear bar above a picture.
    const measurePicture = useBrightHeader(
      navigation,
      Boolean(event.image?.url) && isNavigationBarClear(params),
    );

    // May hold coordinates that are no numbers. It is used only by the map section and its press
    // handler, which exist only after hasEventLocation has checked the values.
    const marker = readLocation(location);
    // The deltas equal the span of the map section, and SingleEventMapScreen needs them to use the
    // marker as its region.
    const openMapScreen = () =>
      navigateTo(ext('SingleEventMapScreen'), {
        title: `Map View - ${name}`,
        event: { title: name, marker: { ...marker, latitudeDelta: 0.01, longitudeDelta: 0.01 } },
      });
    return (
      <Screen styleName="paper">
        <ScrollView>
          <Header event={event} onPictureLayout={measurePicture} />
          {rsvpLink ? (
            <>
              <Divider styleName="line" />
              <DisclosureRow
                icon="add-event"
                title={I18n.t(cms('rsvpButton'))}
                onPress={() => openURL(rsvpLink, name)}
              />
            </>
          ) : null}
          <HtmlSection title={I18n.t(cms('descriptionTitle'))} body={description} />
          {hasEventLocation(event) ? (
            <MapSection
              marker={marker}
              span={0.01}
              address={location?.formattedAddress}
              onPress={openMapScreen}
            />
          ) : null}
        </ScrollView>
      </Screen>
    );
  };

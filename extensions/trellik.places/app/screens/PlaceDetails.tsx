/*
 * Makes two detail screens for a place from one factory, which takes a style name and a layout. A
 * screen reads the place from its route parameters and not from the store, so it shows what the
 * caller handed over. A layout effect sets the title, the favourite button and the header look,
 * while the gallery reports its picture's layout to the handler that useBrightHeader returns. The
 * opening hours, the booking button and the map appear only where the place has data for them, and
 * the contact rows close the page.
 */
import { useLayoutEffect } from 'react';
import { openMaps } from '~/extensions/trellik.about/app/services/openMaps';
import { ext as cms } from '~/extensions/trellik.cms/app/const';
import { Favorite } from '~/extensions/trellik.favorites/app/components/Favorite';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { DisclosureRow } from '~/extensions/trellik.layouts/app/components/DisclosureRow';
import { HtmlSection } from '~/extensions/trellik.layouts/app/components/HtmlSection';
import { MapSection } from '~/extensions/trellik.layouts/app/components/MapSection';
import { SectionHeader } from '~/extensions/trellik.layouts/app/components/SectionHeader';
import {
  hasCoordinates,
  readLocation,
} from '~/extensions/trellik.layouts/app/services/readLocation';
import { useBrightHeader } from '~/extensions/trellik.layouts/app/services/useBrightHeader';
import type { HeaderButtonProps } from '~/extensions/trellik.navigation/app/components/header/HeaderIconButton';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import { openURL as openInSystem } from '~/platform/device/links';
import {
  Button,
  Caption,
  connectStyle,
  Divider,
  Screen,
  ScrollView,
  type Style,
  Text,
  Tile,
  Title,
  View,
} from '~/platform/kit';
import { PlaceImageGallery } from '../components/PlaceImageGallery';
import { ext, PLACES_SCHEMA } from '../const';
import { getPlaceImages } from '../services/placeImages';
import type { PlaceItem } from '../state/types';

/**
 * Fixed when a screen is made, so it stays the same through all renders of that screen.
 */
interface Layout {
  /**
   * Handed to the gallery, which also gets an overlay exactly when there is no name block.
   */
  imageStyleName: string;
  /** Puts the name and the address under the picture instead of on it. */
  hasNameBlock: boolean;
}

/**
 * The picture count covers all five image fields, while boxing looks at the main image alone. With
 * a name block and only image2 filled, the styles are boxing, clear and fade; with no pictures
 * they are boxing, noBorder and solidify. A solid bar skips them and gets just the title and the
 * button.
 */
function getHeaderOptions(place: PlaceItem, isSolid: boolean, { hasNameBlock }: Layout) {
  const hasImages = getPlaceImages(place).length > 0;
  const boxing = hasNameBlock && !place.image?.url ? ['boxing'] : [];
  const look = hasImages ? ['clear', 'fade'] : ['noBorder', 'solidify'];
  return {
    ...(isSolid ? {} : composeNavigationStyles([...boxing, ...look])),
    title: place.name ?? '',
    // The tint comes from the header at drawing time, so the icon follows the header's colour.
    headerRight: ({ tintColor }: HeaderButtonProps) => (
      <Favorite item={place} schema={PLACES_SCHEMA} navBarButton iconProps={{ style: tintColor }} />
    ),
  };
}

/**
 * Opening can fail, for instance where the device has no app for the scheme. The rejection is
 * swallowed, so a press then does nothing.
 */
const openOutside = (url: string) => {
  openInSystem(url).catch(() => undefined);
};

/**
 * The four rows are described first and filtered when drawn: one without a value becomes null. Its
 * open function exists all the same, but no press can reach it, so a missing mail never leads to
 * "mailto:undefined".
 */
function ContactRows({ place: { name, location, url, mail, phone } }: { place: PlaceItem }) {
  const address = location?.formattedAddress;
  const rows = [
    { icon: 'web', title: 'websiteButton', value: url, open: () => openURL(url ?? '') },
    {
      icon: 'pin',
      title: 'directionsButton',
      value: address,
      // Takes both the location and its address text, as the map button of the single place map
      // does.
      open: () => openMaps(location, address),
    },
    { icon: 'email', title: 'emailButton', value: mail, open: () => openOutside(`mailto:${mail}`) },
    { icon: 'call', title: 'phoneButton', value: phone, open: () => openOutside(`tel:${phone}`) },
  ];
  // The icons differ from row to row, which keeps the keys distinct even when the name is missing.
  return rows.map(({ icon, title, value, open }) =>
    value ? (
      <DisclosureRow
        key={`${name}-${icon}`}
        icon={icon}
        title={I18n.t(cms(title))}
        value={value}
        onPress={open}
      />
    ) : null,
  );
}

/** Everything about a place; the layouts differ in how its pictures and name are shown. */
const createPlaceDetails = (styleName: string, layout: Layout) =>
  connectStyle(ext(styleName))((props: ScreenProps & { style: Style }) => {
    const { navigation } = props;
    const params = getRouteParams<{ place: PlaceItem }>(props);
    const { place } = params;
    const { name, location, openingHours, rsvpLink, description } = place;
    // The map leads back to the details, in the layout that the list's menu entry names.
    const shortcut = params.shortcut ?? params.previousRoute?.params?.shortcut;
    // The solid variants are exported as the same components under other names, so this setting,
    // and not the component, decides about the bar.
    const isSolid = params.screenSettings?.navigationBarStyle === 'solid';
    // Runs before the screen is painted, so the header does not flash in its default look. The
    // layout is left out of the dependencies because it is a constant of the enclosing factory
    // call.
    useLayoutEffect(() => {
      navigation.setOptions(getHeaderOptions(place, isSolid, layout));
    }, [navigation, place, isSolid]);
    const images = getPlaceImages(place);
    // Hooks must run on each render, so the case without a bright header is passed as a flag
    // instead of skipping the call.
    const measurePicture = useBrightHeader(navigation, !isSolid && images.length > 0);

    return (
      <Screen styleName="paper">
        <ScrollView>
          <PlaceImageGallery
            place={place}
            images={images}
            imageStyleName={layout.imageStyleName}
            imageOverlay={!layout.hasNameBlock}
            onPictureLayout={measurePicture}
          />
          {layout.hasNameBlock ? (
            <Tile styleName={`text-centric ${place.image?.url ? '' : 'xl-gutter-top'}`}>
              <Title numberOfLines={3}>{name?.toUpperCase()}</Title>
              <Caption styleName="sm-gutter-top">{location?.formattedAddress}</Caption>
            </Tile>
          ) : null}
          {openingHours ? (
            <View>
              <SectionHeader title={I18n.t(cms('openHours'))} />
              <Text styleName="md-gutter">{openingHours}</Text>
            </View>
          ) : null}
          <View styleName="horizontal h-center md-gutter-vertical">
            {rsvpLink ? (
              <Button onPress={() => openURL(rsvpLink, name)}>
                <Text>{I18n.t(cms('rsvpButton'))}</Text>
              </Button>
            ) : null}
          </View>
          {hasCoordinates(location) ? (
            <MapSection
              marker={readLocation(location)}
              span={0.01}
              title={name}
              address={location?.formattedAddress}
              onPress={() => navigateTo(ext('SinglePlaceMap'), { place, title: name, shortcut })}
            />
          ) : null}
          <HtmlSection title={I18n.t(cms('descriptionTitle'))} body={description} />
          <Divider styleName="line" />
          <ContactRows place={place} />
        </ScrollView>
      </Screen>
    );
  });

/**
 * The name has no block of its own here; the gallery draws an overlay on the picture instead.
 */
export const PlaceDetails = needsRecord(
  'place',
  createPlaceDetails('PlaceDetails', {
    imageStyleName: 'large-portrait',
    hasNameBlock: false,
  }),
);
/**
 * Name and address stand in a tile under the picture, with extra space above when there is no main
 * image.
 */
export const MediumPlaceDetails = needsRecord(
  'place',
  createPlaceDetails('MediumPlaceDetails', {
    imageStyleName: 'large',
    hasNameBlock: true,
  }),
);

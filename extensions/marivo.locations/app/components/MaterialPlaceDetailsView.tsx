/*
 * Lays a sheet over a list or a map with a place's name, address, route button, opening hours and
 * phone number. usePlaceSheet measures the sheet through onLayout and supplies its offset,
 * greatest height and open state; pressing the header toggles it. The exported component adds the
 * theme's style and leaves the sheet out when there is no place.
 */
import { Animated, Dimensions } from 'react-native';
import { openURL } from '~/platform/device/links';
import { os } from '~/platform/device/system';
import {
  Button,
  Caption,
  connectStyle,
  Divider,
  Icon,
  Row,
  ScrollView,
  type Style,
  Subtitle,
  Text,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { openMapLink } from '../services/openMapLink';
import type { Place } from '../state/types';
import { usePlaceSheet } from './usePlaceSheet';

interface SheetProps {
  place: Place;
  /** Opens over a list; else under a map. */
  showInList?: boolean;
  onClose?: () => void;
}

const LARGEST_NAME = 28;

/** Long names shrink; iOS does that by itself. */
export function calculateFontSize(text: string, largest: number): number {
  // On iOS the title's adjustsFontSizeToFit does the shrinking, so the largest size is passed
  // through.
  if (os() === 'ios') return largest;
  const { width } = Dimensions.get('window');
  // Estimates a letter as 0.55 of the font size wide and keeps 74 points free. In a window 360
  // wide, 40 letters give 286 / 22 = 13, while 10 letters give 52 and are capped at 28. An empty
  // name divides by zero, and the cap turns that infinity into the largest size too.
  return Math.min(largest, (width - 74) / (0.55 * text.length));
}

/**
 * A missing text leaves the title standing above an empty line, so the sheet keeps its rows for
 * incomplete places.
 */
const TitledRow = ({
  icon,
  title,
  text,
}: {
  icon: string;
  title: string;
  text?: string | null;
}) => (
  <Row>
    <Icon name={icon} />
    <View styleName="vertical">
      <Subtitle>{title}</Subtitle>
      <Text>{text ?? ''}</Text>
    </View>
  </Row>
);

function PlaceSheet({ place, showInList = false, onClose, style }: SheetProps & { style: Style }) {
  const sheet = usePlaceSheet({ showInList, onClose });
  const { name = '', address, opening_hours, phone_number: phone } = place;
  const fontSize = calculateFontSize(name, LARGEST_NAME);
  // With box-none the layer itself takes no touches, so the map beneath stays usable around the
  // sheet. Over a list the overlay catches them instead, and a press on it toggles the sheet.
  // Missing address parts become empty strings, and pressing the phone row does nothing without a
  // number.
  return (
    <View style={style.layer} pointerEvents="box-none">
      {showInList ? (
        <Animated.View style={[style.overlay, { opacity: sheet.overlayOpacity }]}>
          <Touchable styleName="flexible" onPress={sheet.toggle} testID="placeDetailsOverlay" />
        </Animated.View>
      ) : null}
      <Animated.View
        onLayout={sheet.onLayout}
        style={[
          style.sheet,
          { maxHeight: sheet.maxHeight, transform: [{ translateY: sheet.translateY }] },
        ]}
      >
        <Touchable onPress={sheet.toggle} style={style.header} testID="placeDetailsView">
          <View styleName="flexible">
            <Title
              numberOfLines={1}
              adjustsFontSizeToFit
              // Large as it is: larger letters would push the address out of the header.
              maxFontSizeMultiplier={1}
              style={{ fontSize, lineHeight: Math.ceil(1.25 * fontSize) }}
            >
              {name}
            </Title>
            <Caption>
              {`${address?.street ?? ''}\n${address?.city_code ?? ''} ${address?.city ?? ''}`}
            </Caption>
          </View>
          <Icon name={sheet.isOpen ? 'down-arrow' : 'up-arrow'} style={style.arrow} />
        </Touchable>
        <Button onPress={() => openMapLink(place)} style={style.route} testID="placeDetails.route">
          <Text>Route</Text>
        </Button>
        <Divider styleName="line" />
        <ScrollView>
          <TitledRow icon="events" title="Öffnungszeiten" text={opening_hours?.text} />
          <Divider styleName="line" />
          <Touchable onPress={() => phone && openURL(`tel:${phone}`)}>
            <TitledRow icon="call" title="Telefonnummer" text={phone} />
          </Touchable>
        </ScrollView>
      </Animated.View>
    </View>
  );
}

/**
 * Rendered below with the place's id as key, so a different place mounts a new sheet and the
 * hook's open state and measurements start afresh.
 */
const StyledSheet = connectStyle(ext('MaterialPlaceDetailsView'))(PlaceSheet);

/** A sheet with the most important facts about a place; nothing without one. */
export const MaterialPlaceDetailsView = ({
  place,
  ...props
}: Omit<SheetProps, 'place'> & { place?: Place | null }) =>
  place ? <StyledSheet key={place.id} place={place} {...props} /> : null;

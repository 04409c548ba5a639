/*
 * Draws a place as a row with logo, name and distance, plus loyalty figures if the place takes
 * part in loyalty, or else its address. Both exports share one memoised row, so a change to
 * PlaceIconRow shows in either of them.
 */
import { memo } from 'react';
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  Badge,
  Caption,
  connectStyle,
  Divider,
  hasLargeText,
  Row,
  SoftHyphens,
  type Style,
  Subtitle,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { formatDistance } from '../services/formatDistance';
import type { Place } from '../state/types';
import { PlaceLogo } from './PlaceLogo';
import { withOpenPlaceDetails } from './withOpenPlaceDetails';

interface Props {
  place: Place;
  onPress: () => void;
  /** Shows the member's points in the shop. */
  authenticated?: boolean;
  /** Of the distance. */
  badgeStyle?: { containerStyle?: Style; textStyle?: Style };
  fallbackIcon?: string;
}

function LoyaltyFigures({
  place: { name: shopName = '', shop_cr_points, reward_count },
  authenticated,
  style,
}: Pick<Props, 'place' | 'authenticated'> & { style: Style }) {
  // Points come first and only for an authenticated member; rewards are counted for everyone. A
  // missing or unreadable value becomes 0: "12" gives 12, while undefined gives NaN and then 0.
  const figures = [
    ...(authenticated ? [{ key: 'currentPoints', count: Number(shop_cr_points) || 0 }] : []),
    { key: 'redeemableRewards', count: Number(reward_count) || 0 },
  ];
  // The aligned style applies only with authenticated set, which is when two figures stand one
  // above the other.
  return (
    <View>
      {figures.map(({ key, count }) => (
        <View key={key} style={style.figureRow}>
          <Text style={[style.figure, authenticated && style.alignedFigure]}>{String(count)}</Text>
          <Caption numberOfLines={2} style={style.figureText}>
            <SoftHyphens>{I18n.t(ext(`placeIconView.${key}`), { count, shopName })}</SoftHyphens>
          </Caption>
        </View>
      ))}
    </View>
  );
}

/**
 * The memo around this row compares props shallowly, so a caller that passes a new onPress or
 * badgeStyle each time also causes a new render each time.
 */
function PlaceIconRow({
  place,
  onPress,
  authenticated = false,
  badgeStyle,
  fallbackIcon,
  style,
}: Props & { style: Style }) {
  // The optional chaining here and below lets the row render even without a place; a press then
  // does nothing.
  const distance = formatDistance(place?.distance);
  // Without a distance text there is no badge at all, rather than an empty one.
  const badge = distance ? <Badge {...badgeStyle}>{distance}</Badge> : null;
  // With large text the badge moves under the figures or the address, so the name keeps the full
  // width.
  const isBadgeBelow = hasLargeText();
  return (
    <>
      <Touchable onPress={() => place && onPress()} testID={`place.item.${place?.id}`}>
        <Row>
          <PlaceLogo logo={place?.logo} fallbackIcon={fallbackIcon} />
          <View styleName="vertical stretch space-between">
            <View styleName="horizontal" style={style.title}>
              <Subtitle styleName="bold" numberOfLines={2} style={style.name}>
                <SoftHyphens>{place?.name ?? ''}</SoftHyphens>
              </Subtitle>
              {isBadgeBelow ? null : badge}
            </View>
            {place?.loyalty_enabled ? (
              <LoyaltyFigures place={place} authenticated={authenticated} style={style} />
            ) : (
              <Caption numberOfLines={2}>{getFormattedAddress(place?.address)}</Caption>
            )}
            {isBadgeBelow ? badge : null}
          </View>
        </Row>
      </Touchable>
      <Divider styleName="line" />
    </>
  );
}

/** A place in one row, for whoever decides what a press does. */
export const PlaceIconViewPickerItem = memo(connectStyle(ext('PlaceIconView'))(PlaceIconRow));

/** A place in one row; a press opens its details. */
export const PlaceIconView = withOpenPlaceDetails(PlaceIconViewPickerItem);

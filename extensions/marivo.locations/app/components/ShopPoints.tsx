/*
 * Shows the member's points in a shop and, if the app allows check-ins, the number of visits. Both
 * figures come from the relationship passed in; only the check-in setting is read from the store.
 */
import { useSelector } from 'react-redux';
import { getAppSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { ShopCustomerRelationship } from '~/extensions/marivo.loyalty/app/state/types';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { type Style, Text, Title, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import type { Place } from '../state/types';

interface Props {
  place: Place;
  /** Absent when the member has no account in this shop. */
  relationship?: ShopCustomerRelationship;
  style: Style;
}

/** What the member holds in a shop; a press opens the history of it. */
export function ShopPoints({ place: { id, name = '' }, relationship, style }: Props) {
  // The strict comparison hides the visits when the setting or all of the settings are missing. As
  // the selector yields a plain boolean, other changes in the store cause no render here.
  const showsVisits = useSelector((state) => getAppSettings(state)?.allow_checkins === true);
  // The history screen gets the shop as a pair of value and title, not as a place.
  const openActivities = () =>
    navigateTo(ext('ShopActivityFeedScreen'), { shop: { value: id, title: name } });
  // Without a relationship the figures are 0 and the press is disabled, as there is no account
  // whose history could open.
  return (
    <Touchable onPress={openActivities} disabled={!relationship} testID="place.points">
      <View styleName="vertical h-center md-gutter">
        <Text style={style.numberStyle}>{formatNumberWithLocale(relationship?.points ?? 0)}</Text>
        <Text style={style.textStyle}>
          {I18n.t(ext('loyaltyPlaceDetails.shopPoints'), { shopName: name })}
        </Text>
        {showsVisits ? (
          <Title styleName="h-center md-gutter-top">
            {`${relationship?.checkin_count ?? 0} Besuche`}
          </Title>
        ) : null}
      </View>
    </Touchable>
  );
}

/*
 * Lists the shops that the member has a points relationship with, each row leading to that shop's
 * screen. The rows are read from the store, and useLoadWhenDue gets the same selector along with
 * the action that loads them. Both expirePointsData and refreshOnReturn make this data due, so the
 * list needs no reload of its own after a points event.
 */
import { useSelector } from 'react-redux';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import {
  Badge,
  Caption,
  Divider,
  hasLargeText,
  Image,
  Row,
  SoftHyphens,
  Subtitle,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import FALLBACK from '../assets/shop-image-fallback.png';
import { ext } from '../const';
import { fetchShopCustomerRelationships } from '../state/actions';
import { getShopCustomerRelationships } from '../state/selectors';
import type { ShopCustomerRelationship } from '../state/types';

/**
 * Missing points count as 0, so the badge then reads "0 Punkte".
 */
const ShopRow = ({
  relationship: { shop, points = 0 },
}: {
  relationship: ShopCustomerRelationship;
}) => {
  const badge = (
    <Badge>
      <Text>{`${points} Punkte`}</Text>
    </Badge>
  );
  // With large text a badge beside the title would leave it little width, so the badge moves below
  // it.
  const isBadgeBelow = hasLargeText();
  return (
    <Touchable
      accessibilityRole="link"
      onPress={() => navigateTo(ext('ShopCustomerRelationshipScreen'), { shop })}
    >
      <Row>
        <Image
          source={shop.logo ? { uri: shop.logo } : FALLBACK}
          styleName="small rounded-corners"
        />
        <View styleName="vertical">
          <Subtitle numberOfLines={2}>
            <SoftHyphens>{shop.title}</SoftHyphens>
          </Subtitle>
          {isBadgeBelow ? badge : null}
        </View>
        {isBadgeBelow ? null : badge}
      </Row>
      <Divider styleName="line" />
    </Touchable>
  );
};

/** The member's points shop by shop; nothing without any. */
export function ShopCustomerRelationshipList() {
  const relationships = useSelector((state) => getShopCustomerRelationships(state));
  // Stays above the early return: hooks may not be skipped between renders, and an empty list has
  // to be able to load too.
  useLoadWhenDue(getShopCustomerRelationships, fetchShopCustomerRelationships);

  if (relationships.length === 0) return null;
  return (
    <>
      <Divider styleName="section-header">
        <Caption>{I18n.t(ext('shopCustomerRelationshipsSectionHeader'))}</Caption>
      </Divider>
      {relationships.map((relationship) => (
        <ShopRow key={relationship.id} relationship={relationship} />
      ))}
    </>
  );
}

/*
 * Shows a shop's page for the member: picture, name, points, scan button, rewards and whatever the
 * caller passes as children. useShopLoyalty supplies the member's relationship with the shop and
 * the state of the page, which is failed, loading or ready. Its refresh serves both the retry and
 * the pull gesture. Points, scanning and rewards depend on loyalty_enabled; the children don't.
 */
import type { ReactNode } from 'react';
import { BountyList } from '~/extensions/marivo.loyalty/app/rewards/lists/BountyList';
import { fetchShopBounties } from '~/extensions/marivo.loyalty/app/state/actions';
import { getFetchedShopBounties } from '~/extensions/marivo.loyalty/app/state/selectors';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  Caption,
  Divider,
  Image,
  RefreshControl,
  Screen,
  ScrollView,
  type Style,
  Title,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import type { Place } from '../state/types';
import { ScanReceiptButton } from './ScanReceiptButton';
import { ShopPoints } from './ShopPoints';
import { useShopLoyalty } from './useShopLoyalty';

interface Props {
  place: Place;
  /** What the directory knows about the shop. */
  children: ReactNode;
  style: Style;
}

/**
 * Heads the reward list; its props are the place's own fields, spread by ShopLoyaltyView.
 */
function RewardsCaption({ name = '' }: Place) {
  const shopName = name.toUpperCase();
  return (
    <>
      <Divider styleName="line" />
      <Caption styleName="bold md-gutter">
        {I18n.t(ext('loyaltyPlaceDetails.bountyCaption'), { shopName })}
      </Caption>
    </>
  );
}

/** A shop as the member's account sees it. */
export function ShopLoyaltyView({ place, children, style }: Props) {
  // The relationship may be undefined, in which case ShopPoints shows zero and can't be pressed.
  const { relationship, isReady, isRefreshing, hasFailed, refresh } = useShopLoyalty(place.id);
  // Failure is checked before readiness, so a load that failed before anything was ready offers a
  // retry and not the loading screen.
  if (hasFailed) return <LoadFailedView onRetry={refresh} />;
  if (!isReady) return <LoadingScreen />;
  // The fetch and the selector given to BountyList must name the same shop, or the list would read
  // bounties that it hasn't fetched.
  return (
    <Screen testID="screen.loyaltyPlaceDetails">
      <ScrollView
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            style={style.refreshControl}
          />
        }
      >
        {place.image ? (
          <Image source={{ uri: place.image }} styleName="large-banner placeholder" />
        ) : null}
        <Title styleName="h-center md-gutter">{(place.name ?? '').toUpperCase()}</Title>
        {place.loyalty_enabled ? (
          <View>
            <ShopPoints place={place} relationship={relationship} style={style} />
            <ScanReceiptButton />
            <BountyList
              fetchBounties={() => fetchShopBounties(place.id)}
              getBounties={(state) => getFetchedShopBounties(state, place.id)}
              showBountyShopInList={false}
              renderListHeaderComponent={<RewardsCaption {...place} />}
            />
          </View>
        ) : null}
        {children}
      </ScrollView>
    </Screen>
  );
}

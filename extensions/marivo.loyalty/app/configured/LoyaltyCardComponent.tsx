/*
 * Offers a button that opens the customer card, and mounts the card beside it. Both parts of the
 * card come from an optional extension, and its definition from the settings; if one of them or
 * the customer id is missing, nothing is drawn. The button and the card meet in a ref: the card
 * hands over its handle through `onRef`, and a press calls `onCardPress` on it.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { fetchUserProfile } from '~/extensions/marivo.auth/app/services/loads';
import { getPelnaSettings, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import type { AnyComponent } from '~/platform/app-builder';
import { Text } from '~/platform/kit';
import { ext } from '../const';
import { fetchCustomerRelationship } from '../state/actions';
import { type TreeComponentProps, useTreeLoads } from './treeComponents';

interface Props extends TreeComponentProps {
  /** For the card: whether its screen is in front. */
  isScreenActive?: boolean;
}

/** What the overlay of the card offers. */
interface CardHandle {
  onCardPress: () => void;
}

/** Shows the customer card of the optional extension `marivo.loyalty-card`. */
export function LoyaltyCardComponent({
  isScreenActive,
  componentMounted,
  testID = 'loyaltyCardComponent',
}: Props) {
  const dispatch = useAppDispatch();
  const user = useSelector(getUser);
  const definition = useSelector((state) => getPelnaSettings(state, 'loyalty-card')?.definition);
  const [{ LoyaltyCard, PelnovaCustomerCard }] = useState(
    () => (getExtension('marivo.loyalty-card') ?? {}) as Record<string, AnyComponent>,
  );
  // A ref, because the arrival of the handle changes nothing on the screen. Until then a press
  // does nothing.
  const card = useRef<CardHandle>(null);

  // The extension is looked up once, at mounting; without it both components are undefined and
  // this stays false.
  const canShow = Boolean(user?.customer_id && LoyaltyCard && PelnovaCustomerCard && definition);
  // Only a card front with this background also loads the customer relationship.
  const showsStatus = definition?.front?.background_images?.key === 'user_status';
  useTreeLoads(
    componentMounted,
    [
      { name: 'fetchUserProfile', func: () => dispatch(fetchUserProfile()) },
      ...(showsStatus
        ? [
            {
              name: 'fetchCustomerRelationship',
              // `GenericProfileComponent` uses this name too, so the tree runs the load once for
              // both.
              func: () => dispatch(fetchCustomerRelationship()),
            },
          ]
        : []),
    ],
    canShow,
  );
  // Stands below `useTreeLoads`, since hooks have to run on each draw, also when nothing shows.
  if (!canShow) return null;
  return (
    <>
      <PelnaButton
        testID={testID}
        iconName="show_loyalty_card"
        defaultIcon="loyalty-card"
        onPress={() => card.current?.onCardPress()}
      >
        <Text>{I18n.t(ext('showLoyaltyCardButtonText'))}</Text>
      </PelnaButton>
      <LoyaltyCard
        CustomerCard={PelnovaCustomerCard}
        customerId={user?.customer_id}
        onRef={(handle: CardHandle) => {
          card.current = handle;
        }}
        user={user}
        isScreenActive={isScreenActive}
      />
    </>
  );
}

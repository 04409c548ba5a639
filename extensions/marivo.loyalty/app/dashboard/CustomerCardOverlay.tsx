/*
 * Decides whether the optional card can be shown and links a button on the dashboard to the card
 * drawn over it. `useCustomerCard` creates the handle and `show`, and `CustomerCardOverlay` mounts
 * the card, which reports itself through `onRef`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { isScreenActive } from '~/extensions/marivo.pelnova/app/services/navigation/screens';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import type { AnyComponent } from '~/platform/app-builder';
import type { DashboardData } from './dashboardData';
import { getLoyaltyCard } from './slots';

interface CardHandle {
  onCardPress(): void;
}

/** The customer card of an optional extension: drawn over the dashboard, shown on a press. */
export function useCustomerCard({ user, loyaltyCardExtensionSettings }: DashboardData) {
  const handle = useRef<CardHandle>(null);
  const LoyaltyCard = getExtension('marivo.loyalty-card')?.LoyaltyCard as AnyComponent | undefined;
  // All of these must hold: a customer id, a card from `getLoyaltyCard`, the extension's component
  // and a `definition` key in the settings. A member with an id but settings of {} gets no card
  // and no button.
  const canShow =
    Boolean(user?.customer_id && getLoyaltyCard() && LoyaltyCard) &&
    'definition' in loyaltyCardExtensionSettings;
  // Created once, so both functions stay the same between renders. `show` looks up the handle at
  // the press and does nothing while no card has reported itself.
  const [{ show, onRef }] = useState(() => ({
    show: () => handle.current?.onCardPress(),
    onRef(card: CardHandle) {
      handle.current = card;
    },
  }));
  return {
    LoyaltyCard: canShow ? LoyaltyCard : undefined,
    show: canShow ? show : undefined,
    onRef,
  };
}

interface Props {
  card: ReturnType<typeof useCustomerCard>;
  user?: UserRecord;
  route: Route;
}

export function CustomerCardOverlay({ card: { LoyaltyCard, onRef }, user, route }: Props) {
  // The card hears of the screen in front at each change.
  useIsFocused();
  return LoyaltyCard ? (
    <LoyaltyCard
      CustomerCard={getLoyaltyCard()}
      customerId={user?.customer_id}
      onRef={onRef}
      user={user}
      isScreenActive={isScreenActive(route)}
    />
  ) : null;
}

import type { ComponentType } from 'react';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import type { AnyComponent } from '~/platform/app-builder';
import type { PointsEventResponse } from '../collecting/modals';

/** What the dashboard hands to a component of another extension. */
export interface CustomLoyaltyComponentProps {
  /** Congratulates on a points event; done when the member has seen it. */
  openCongratsModal(
    response: PointsEventResponse,
    locationIdentifier: LocationIdentifier,
  ): Promise<void>;
  /** Loads rewards and points again. */
  refreshLoyaltyContent(): void;
}

let LoyaltyComponent: ComponentType<CustomLoyaltyComponentProps> | undefined;
let CustomerCard: AnyComponent | undefined;

/** Puts a component of another extension on the dashboard. */
export function setLoyaltyComponent(component: ComponentType<CustomLoyaltyComponentProps>) {
  LoyaltyComponent = component;
}

export const getLoyaltyComponent = () => LoyaltyComponent;

/** What the customer card of the optional extension `marivo.loyalty-card` shows. */
export function setLoyaltyCard(component: AnyComponent) {
  CustomerCard = component;
}

export const getLoyaltyCard = () => CustomerCard;
